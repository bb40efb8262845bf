/*
 * Describes who an asset is shared with, what they may do and what they comment on it.
 */
import type { User } from './user';

export class Permissions {
  write: boolean | null = null;
}

/**
 * joinedTime stands last because it alone has a default: a call that leaves it out gets null.
 */
export class Collaborator {
  constructor(
    public id: string,
    public userId: string,
    public email: string,
    public userInfos: User,
    public isInherited: boolean,
    public joinedTime: string | null = null,
  ) {}
}

/**
 * annotationTime is a number, while the creation and modification times are strings, so they
 * cannot be compared directly.
 */
export class AssetComment {
  constructor(
    public id: string,
    public message: string,
    public owner: User,
    public creationTime: string,
    public modificationTime: string,
    public annotationTime: number,
  ) {}
}
