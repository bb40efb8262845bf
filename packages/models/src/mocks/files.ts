import { AssetFormat, CloudFile, StreamFile } from '../classes/files';
import { FeatureEnum } from '../enums/mastering';
import { DownloadBinStatusEnum } from '../enums/processing';
import { mockBuilder } from './mockBuilder';
import { sample } from './sample';
import { SampleCreationDate } from './sampleValues';
import { anAvailableState } from './states';

export const aCloudFile = () => sample(new CloudFile(), { uri: 'downloadLink' });

export const anAudioStreamFile = () =>
  sample(new StreamFile(), { mp3Uri: 'audio_mp3_url', oggUri: 'audioOggUrl' });

export const aVideoStreamFile = () => sample(new StreamFile(), { mp4Uri: 'videoMp4Url' });

export const anAssetFormat = () =>
  sample(new AssetFormat(), {
    id: 'asset_format_1',
    canDownload: true,
    creationDate: SampleCreationDate,
    feature: FeatureEnum.HiResMp3,
    state: anAvailableState(),
  });

export const anExternalAssetFormat = () =>
  anAssetFormat().withExternalId('asset_format_1_soundcloud_1').withExternalState(anAvailableState());

export const aDownloadBinResponse = () =>
  mockBuilder({
    creationTime: '2019-08-07T15:34:05.357Z',
    downloadUri: 'mock-DownloadBinResponse-downloadUri',
    id: '2e97b4d1-6f03-4c58-8a2e-d15c70b9f386',
    lastUpdateTime: '2019-08-07T15:34:10.429Z',
    progress: 100,
    status: DownloadBinStatusEnum.Succeeded,
    tenantId: '9d42f8a6-b071-4e93-bc64-08a5e3d7129f',
    userId: '41b6a0e8-d5c2-4937-96f1-ab28c4e05d73',
  });
