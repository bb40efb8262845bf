/*
 * Joins the project's assets with the engine's mix into the rows that the editor draws. The
 * project decides which rows exist and in what order, and the engine adds gain, mute and solo by
 * matching id. The comparisons below then let memoised rows skip a render when their content is
 * the same.
 */
import { palette } from '#/designsystem';
import type { StudioProjectAudioAssetType } from '#/identity/schema.generated';
import type { AudioEngineTrackState } from '../../engine';
import type { StudioProject } from '../../project';

export type StudioTrack = AudioEngineTrackState & {
  name: string;
  waveform?: readonly number[] | null;
  color: string;
  isGrayed: boolean;
};

const StemColors: Record<StudioProjectAudioAssetType, string> = {
  Vocals: '#F391B7',
  Drums: '#5DA5F0',
  Bass: '#AA8EEE',
  Other: '#39CBCA',
};

export function toStudioTracks(
  project: StudioProject | undefined,
  engineTracks: readonly AudioEngineTrackState[],
) {
  return (project?.content.assets ?? []).map(({ id, type, waveformData }): StudioTrack => {
    // Until the engine knows the track, it shows at full gain, neither muted nor soloed.
    const { gain = 1, solo = false, mute = false } = engineTracks.find((track) => track.id === id) ?? {};
    const isGrayed = mute || engineTracks.some((track) => track.solo && track.id !== id);
    const color = isGrayed ? palette.neutral[600] : (StemColors[type] ?? StemColors.Other);
    return { id, name: type, waveform: waveformData, color, gain, solo, mute, isGrayed };
  });
}

/**
 * A field added to `StudioTrack` belongs here too, or rows will not redraw when it changes. The
 * waveform is compared by reference, not value by value.
 */
const ComparedFields = ['id', 'name', 'color', 'mute', 'solo', 'gain', 'isGrayed', 'waveform'] as const;

export const areTracksEqual = (a: StudioTrack, b: StudioTrack) =>
  ComparedFields.every((field) => a[field] === b[field]);

/** For `memo`: the rows are built anew at every change of the mix, mostly to say the same. */
export const haveSameTrackProps = <Props extends { track: StudioTrack }>(a: Props, b: Props) =>
  Object.entries(a).every(([name, value]) =>
    name === 'track' ? areTracksEqual(a.track, b.track) : value === b[name as keyof Props],
  );
