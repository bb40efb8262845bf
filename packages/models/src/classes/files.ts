import type { FeatureEnum } from '../enums/mastering';
import type {
  StateMasteringEnum,
  StatePendingEnum,
  StateSamplingEnum,
  StateTranscodingEnum,
  StateUploadingAndPreparingEnum,
  StateUploadingAndSamplingEnum,
} from '../enums/processing';

type StateName =
  | StateUploadingAndSamplingEnum
  | StateUploadingAndPreparingEnum
  | StateSamplingEnum
  | StateMasteringEnum
  | StateTranscodingEnum
  | StatePendingEnum;

/** How far the work on a file has come. `progress` is in per cent. */
export class State {
  constructor(
    public name: StateName,
    public progress = 0,
    public message = '',
  ) {}
}

export class CloudFile {
  uri: string | null = null;
}

export class StreamFile {
  mp3Uri: string | null = null;
  oggUri: string | null = null;
  mp4Uri: string | undefined | null = null;
}

export class AssetFormat {
  canDownload = false;
  creationDate: string | null = null;
  externalId: string | null = null;
  externalState: State | null = null;
  feature: FeatureEnum | null = null;
  id: string | null = null;
  state: State | null = null;
  isPreparingDownload = false;
}
