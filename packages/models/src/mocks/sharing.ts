import { AssetComment, Collaborator, Permissions } from '../classes/sharing';
import { generateId } from './generateId';
import { mockBuilder } from './mockBuilder';
import { sample } from './sample';
import { aUser } from './user';

export const aPermissions = () => sample(new Permissions(), { write: true });

export const aCollaborator = () =>
  mockBuilder(
    new Collaborator(
      generateId('collaborator', 0),
      generateId('user', 0),
      'collaborator@example.com',
      aUser(),
      false,
      '2018-01-01T12:00:00.0000Z',
    ),
  );

export const anAssetComment = () =>
  mockBuilder(
    new AssetComment(
      'comment-id-c81e5d07-94b3-4a6f-b2d0-3f7a18e6c549',
      'My message',
      aUser(),
      '2017-10-17T13:56:29+00:00',
      '2017-10-17T13:56:29+00:00',
      20000,
    ),
  );
