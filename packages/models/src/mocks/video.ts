import { VideoTrack, VideoTrackFormat, VideoTrackVersion } from '../classes/video';
import { FeatureEnum, IntensityEnum, NoiseReductionLevelEnum } from '../enums/mastering';
import { sample } from './sample';
import { untouchedAsset } from './sampleAsset';
import { SampleCreationDate } from './sampleValues';
import { anAvailableState } from './states';

export const aVideoTrack = () =>
  sample(new VideoTrack(), { id: 'videotrack_id_1', name: 'videotrack_name_1', ...untouchedAsset() });

const finishedVersion = () => ({
  id: 'videotrack_version_id_1',
  creationDate: SampleCreationDate,
  state: anAvailableState(),
});

export const aVideoTrackFormat = () =>
  sample(new VideoTrackFormat(), { ...finishedVersion(), feature: FeatureEnum.HdWav, canDownload: true });

export const aVideoTrackVersion = () =>
  sample(new VideoTrackVersion(), {
    ...finishedVersion(),
    engineVersion: 'engineVersion',
    intensity: IntensityEnum.Medium,
    noiseReductionLevel: NoiseReductionLevelEnum.Medium,
  });
