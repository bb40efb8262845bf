import { Release, ReleaseError, type ReleaseListItem } from '../classes/release';
import { ReleaseLanguagesEnum } from '../enums/releaseMetadata';
import {
  MonetizationEligibilityStateEnum,
  ReleaseGlobalStateEnum,
  ReleaseStateEnum,
} from '../enums/releaseStates';
import { ReleaseStoreEnum } from '../enums/stores';
import { createMock } from './createMock';
import { mockBuilder } from './mockBuilder';
import { sample } from './sample';
import { SampleUserId } from './sampleValues';
import { aServiceProvider } from './stores';

const name = 'Default release name';
const upcCode = '123456007413';
const lastUpdateTime = '2017-06-02T14:21:20.958098+00:00';
const originalReleaseDate = '2005-01-01T00:00:00.000Z';
const releaseDate = '2017-06-01T00:00:00.000000+00:00';

export const aRelease = () =>
  sample(new Release('b3d9e6a2-1c57-4f08-a4be-62f81d0c97e5', name, lastUpdateTime), {
    globalState: ReleaseGlobalStateEnum.Draft,
    state: ReleaseStateEnum.Draft,
    userId: SampleUserId,
    lastUpdateTime,
    mainGenre: 'Alternative',
    mainSubGenre: 'Holiday',
    upcCode,
    catalogNumber: 'TV-0000741',
    releaseFormat: 'Single',
    compositionOwner: 'Sir Default Composition Owner',
    compositionYear: 2017,
    masterRecordingOwner: 'Sir Default Recording Owner',
    masterRecordingYear: 2017,
    supplier: 'TAVRO Audio Inc.',
    autoGenerateLabel: true,
    label: 'TAVRO',
    language: ReleaseLanguagesEnum.en,
    hasOriginalReleaseDate: true,
    originalReleaseDate,
    releaseDate,
    serviceProviders: [aServiceProvider(), aServiceProvider().withName(ReleaseStoreEnum.Spotify)],
    monetizationEligibilityState: MonetizationEligibilityStateEnum.Requested,
  });

export const aReleaseListItem = createMock<ReleaseListItem>({
  id: 'release-id-1',
  name,
  upcCode,
  state: ReleaseStateEnum.Draft,
  globalState: ReleaseGlobalStateEnum.Draft,
  creationTime: originalReleaseDate,
  lastUpdateTime,
  releaseTargetDate: releaseDate,
  releaseDate,
  hasCoverArt: true,
  hasCoverSong: true,
  countOfTracks: 5,
  isPublic: false,
});

export const aReleaseError = () => mockBuilder(new ReleaseError('anErrorCode', 'An error message'));
