import type { LibraryItemTypeEnum, TrackTypeEnum } from '../enums/library';
import type { IntensityEnum, MasteringStyleEnum } from '../enums/mastering';
import type { State } from './files';
import { keysOf } from './keyList';
import type { Permissions } from './sharing';

export class LibraryAsset {
  creationDate: string | null = null;
  creationState: State | null = null;
  duration: number | null = null;
  fileSize: number | null = null;
  id: string | null = null;
  isAlreadyReleased: boolean | null = null;
  isAtLeastCdAudioQuality: boolean | null = null;
  hasArtwork = false;
  hasAutomaticMastering = false;
  hasOneMasterFailed: boolean | null = null;
  hasOneMasterInProgress: boolean | null = null;
  hasPreview: boolean | null = null;
  modificationDate: string | null = null;
  name: string | null = null;
  originalFormat: unknown = null;
  ownerId: string | null = null;
  permissions: Permissions | null = null;
  project: unknown = null;
  read: boolean | null = null;
  sharesCount = 0;
  soundCloudMasterState: unknown = null;
  transferred: unknown = null;
  versionsCount: number | null = null;
  trackType: TrackTypeEnum | null = null;
  collaboratorsCount: number | null = null;
  countOfFiles = 1;
}

export class AudioVersion {
  albumId: string | null = null;
  albumName: string | null = null;
  canAddFormats = false;
  countOfFiles = 0;
  creationDate: string | null = null;
  engineMarketingVersion: string | null = null;
  engineVersion: string | null = null;
  id: string | null = null;
  intensity: IntensityEnum | null = null;
  isAtLeastCdAudioQuality = false;
  parentId: string | null = null;
  permissions: Permissions | null = null;
  referenceId: string | null = null;
  referenceName: string | null = null;
  sharesCount = 0;
  state: State | null = null;
  style: MasteringStyleEnum | null = null;
}

export class LibraryItem {
  id: string | null = null;
  type: LibraryItemTypeEnum | null = null;
  name: string | null = null;
  productCode: string | null = null;
  intensity: IntensityEnum | null = null;
  productionStyle: MasteringStyleEnum | null = null;
  referenceTrackName: string | null = null;
  isAtLeastCdAudioQuality: boolean | null = null;
  alreadyReleased: boolean | null = null;
  originalId: string | null = null;
  versionId: string | null = null;
}

export const keysOfLibraryItem = keysOf(new LibraryItem());

export class LibraryStats {
  sharesCount: number | null = null;
  commentsCount: number | null = null;
  mastersCount: number | null = null;
  uploadsCount: number | null = null;
  originalAlbumsCount: number | null = null;
  masteredAlbumsCount: number | null = null;
  referenceTracksCount: number | null = null;
}
