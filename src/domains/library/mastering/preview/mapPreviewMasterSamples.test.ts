import { audibleSoundOf, PreviewABPlayerSoundTypeEnum, waveformsMaxValue } from '../comparison/previewSounds';
import { mapPreviewMasterSamples } from './mapPreviewMasterSamples';

jest.mock('#/foundation/logging', () => ({ EventIds: {}, log: { warn: jest.fn() } }));

const originalSample = { mp3Url: 'original', waveform: { data: [99] }, trackNames: [] };
const nine = (['PS1', 'PS2', 'PS3'] as const).flatMap((style, row) =>
  (['Low', 'Medium', 'High'] as const).map((intensity, column) => ({
    style,
    intensity,
    mp3Url: `${style} ${intensity}`,
    volumeRatio: 0.9 - column / 4,
    waveform: row === 0 ? null : { data: [0, row + column] },
    versionWithRecipeSettingsExists: false,
  })),
);
const [first, ...eight] = nine;
const previews = mapPreviewMasterSamples({ originalSample, masterSamples: nine })!;

test('the ten samples get the ten keys, on the scale of the largest master', () => {
  expect(Object.keys(previews)).toEqual(Object.values(PreviewABPlayerSoundTypeEnum));
  expect(waveformsMaxValue({ previews, asset: { id: 'id', assetMastersInfo: [] } })).toBe(4);
});

test.each([
  ['no samples', { originalSample }],
  ['eight masters', { originalSample, masterSamples: eight }],
  [
    'ten masters, one of them broken',
    { originalSample, masterSamples: [...nine, { ...first!, mp3Url: null }] },
  ],
  ['a ratio of 0', { originalSample, masterSamples: [...eight, { ...first!, volumeRatio: 0 }] }],
  [
    'an original without an address',
    { originalSample: { ...originalSample, mp3Url: null }, masterSamples: nine },
  ],
])('%s is not enough', (_, samples) => expect(mapPreviewMasterSamples(samples)).toBeUndefined());

test.each([
  ['Master', 'High', false, { key: 'PS2_High', volume: 1 }],
  ['Master', 'High', true, { key: 'PS2_High', volume: 0.4 }],
  ['Original', 'High', true, { key: 'Original', volume: 1 }],
  ['Master', 'Loud', true, undefined],
] as const)(
  '%s, %s, volume match %s makes audible: %j',
  (selectedType, selectedLoudness, isMatched, audible) => {
    expect(
      audibleSoundOf(previews, { selectedType, selectedStyle: 'PS2', selectedLoudness }, isMatched),
    ).toEqual(audible);
  },
);
