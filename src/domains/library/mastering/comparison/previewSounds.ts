import { largestOf, type WaveformData } from '#/core/components/waveform/geometry';
import type { LibraryItemMasterInfoFragment } from '#/identity/graphql/libraryItem.generated';
import type { MasteringIntensity, MasteringStyle } from '#/identity/schema.generated';

export const PreviewABPlayerSoundTypeEnum = {
  Original: 'Original',
  PS1_Low: 'PS1_Low',
  PS1_Medium: 'PS1_Medium',
  PS1_High: 'PS1_High',
  PS2_Low: 'PS2_Low',
  PS2_Medium: 'PS2_Medium',
  PS2_High: 'PS2_High',
  PS3_Low: 'PS3_Low',
  PS3_Medium: 'PS3_Medium',
  PS3_High: 'PS3_High',
} as const;

type MasterKey = `${MasteringStyle}_${MasteringIntensity}`;
export type SoundKey = 'Original' | MasterKey;

type Sample = { uri: string; waveform?: WaveformData | null };
type MasterSample = Sample & { volumeRatio?: number; style: MasteringStyle; intensity: MasteringIntensity };
export type PreviewMap = { Original: Sample } & Partial<Record<MasterKey, MasterSample>>;

export type PreviewData = {
  asset: { id: string; name?: string; assetMastersInfo: LibraryItemMasterInfoFragment['masterInfo'][] };
  previews: PreviewMap;
};

export type Selection = {
  selectedType: 'Original' | 'Master';
  selectedStyle: MasteringStyle;
  selectedLoudness: MasteringIntensity;
};

export const masterKey = (style: MasteringStyle, loudness: MasteringIntensity): MasterKey =>
  `${style}_${loudness}`;

type MasteringSetup = { style: MasteringStyle; loudness: MasteringIntensity };

export const masterWaveformFrom = ({
  data,
  masteringSetup,
}: {
  data?: PreviewData;
  masteringSetup: MasteringSetup;
}) => data?.previews[masterKey(masteringSetup.style, masteringSetup.loudness)]?.waveform ?? undefined;

/** One scale for all masters, so that a louder one looks louder. The original has no say in it. */
export function waveformsMaxValue(data?: PreviewData) {
  const masters = Object.values(data?.previews ?? {}).filter((sample) => 'style' in sample);
  return largestOf(masters.map((master) => largestOf(master.waveform ?? [])));
}

/** The sound that a selection makes audible, and its volume. Nothing when the preview has no such master. */
export function audibleSoundOf(previews: PreviewMap, selection: Selection, isVolumeMatchChecked: boolean) {
  if (selection.selectedType === 'Original') return { key: PreviewABPlayerSoundTypeEnum.Original, volume: 1 };
  const key = masterKey(selection.selectedStyle, selection.selectedLoudness);
  const master = previews[key];
  return master && { key, volume: isVolumeMatchChecked ? (master.volumeRatio ?? 1) : 1 };
}
