/*
 * Describes a video track, its mastered versions and the formats made from it. The enums used for
 * starting values are imported as values, since types alone would not exist at run time. Fields
 * that start as null have not been filled in yet.
 */
import { TrackTypeEnum } from '../enums/library';
import { type FeatureEnum, IntensityEnum, NoiseReductionLevelEnum } from '../enums/mastering';
import type { State } from './files';
import type { Collaborator, Permissions } from './sharing';

export class VideoTrack {
  id: string | null = null;
  name: string | null = null;
  creationDate: string | null = null;
  read: boolean | null = null;
  hasPreview: boolean | null = null;
  hasOneMasterInProgress: boolean | null = null;
  hasOneMasterFailed: boolean | null = null;
  isAtLeastCdAudioQuality: boolean | null = null;
  versionsCount: number | null = null;
  permissions: Permissions | null = null;
  /**
   * Typed as unknown, so a reader has to narrow it before using anything inside.
   */
  project: unknown = null;
  /**
   * Without an annotation the field gets the whole enum as its type, so another member may be
   * assigned later.
   */
  trackType = TrackTypeEnum.VideoTrack;
  collaborators: Collaborator[] = [];
  /**
   * Separate from the collaborators list: at the start the list is empty while this is null, not
   * 0.
   */
  collaboratorsCount: number | null = null;
  ownerId: string | null = null;
  /**
   * Starts as false here, but as true on a version.
   */
  canAddFormats = false;
  duration: number | null = null;
  creationState: State | null = null;
}

export class VideoTrackFormat {
  id: string | null = null;
  creationDate: string | null = null;
  state: State | null = null;
  feature: FeatureEnum | null = null;
  canDownload = true;
}

export class VideoTrackVersion {
  id: string | null = null;
  creationDate: string | null = null;
  state: State | null = null;
  engineVersion: string | null = null;
  canAddFormats = true;
  /**
   * A new version begins at Medium for both intensity and noise reduction.
   */
  intensity = IntensityEnum.Medium;
  noiseReductionLevel = NoiseReductionLevelEnum.Medium;
}
