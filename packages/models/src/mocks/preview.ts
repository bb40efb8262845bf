import { Preview, PreviewIntensity, PreviewReference } from '../classes/preview';
import { IntensityEnum, MasteringStyleEnum } from '../enums/mastering';
import { anAudioStreamFile } from './files';
import { sample } from './sample';
import { anAvailableState } from './states';

const { Low, Medium, High } = IntensityEnum;
const { Warm, Balanced, Open } = MasteringStyleEnum;

function albumStream(rendering: 'mastered' | 'unmastered') {
  const address = `https://storage.example.com/sample-album/${rendering}`;
  return anAudioStreamFile().withMp3Uri(`${address}.mp3`).withMp4Uri(undefined).withOggUri(`${address}.ogg`);
}

export const aPreviewIntensity = () =>
  sample(new PreviewIntensity(), {
    intensity: High,
    style: Balanced,
    stream: albumStream('mastered'),
    volumeRatio: 0.5,
  });

const renderingsIn = (styles: MasteringStyleEnum[]) =>
  [Low, Medium, High].flatMap((intensity) =>
    styles.map((style) => aPreviewIntensity().withIntensity(intensity).withStyle(style)),
  );

export const aPreview = () =>
  sample(new Preview(), {
    creationState: anAvailableState(),
    defaultIntensity: Medium,
    defaultStyle: Balanced,
    estimatedTimeToCompletionInMS: 120000,
    originalStream: albumStream('unmastered'),
    intensities: renderingsIn([Balanced]),
    engineVersion: 'mock_engine_version',
  });

export const aPreviewWithAdvancedMasteringPresets = () =>
  aPreview()
    .withDefaultIntensity(High)
    .withDefaultStyle(Warm)
    .withIntensities(renderingsIn([Warm, Balanced, Open]));

export const aPreviewReference = () =>
  sample(new PreviewReference(), {
    id: 'aValidPreviewReferenceId',
    creationState: anAvailableState(),
    creationTime: '2020-05-01T15:07:49.8128125+00:00',
    isTooLoud: false,
    name: 'aValidPreviewReferenceName',
    originalStream: albumStream('unmastered'),
    volumeRatio: 1,
  });
