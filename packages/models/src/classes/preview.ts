import type { IntensityEnum, MasteringStyleEnum } from '../enums/mastering';
import type { State, StreamFile } from './files';
import { keysOf } from './keyList';

/** One mastered rendering of a preview. */
export class PreviewIntensity {
  intensity: IntensityEnum | null = null;
  stream: StreamFile | null = null;
  style: MasteringStyleEnum | null = null;
  volumeRatio: number | null = null;
}

export class Preview {
  creationState: State | null = null;
  defaultIntensity: IntensityEnum | null = null;
  defaultStyle: MasteringStyleEnum | null = null;
  engineVersion: string | null = null;
  estimatedTimeToCompletionInMS: number | null = null;
  intensities: PreviewIntensity[] = [];
  isTooLoud = false;
  originalStream: StreamFile | null = null;
}

export const keysOfPreview = keysOf(new Preview());

export class PreviewReference {
  creationState: State | null = null;
  creationTime: string | null = null;
  id: string | null = null;
  isTooLoud = false;
  name: string | null = null;
  originalStream: StreamFile | null = null;
  volumeRatio: number | null = null;
}

export const keysOfPreviewReference = keysOf(new PreviewReference());
