/*
 * Builds track rows for stories, with a short fixed waveform or a random one of a chosen length.
 */
import { mockBuilder } from '#/devtools/storyKit';
import { aTrackState } from '../../engine/stories/mocks';
import type { StudioTrack } from '../tracks/studioTracks';

const MsPerWaveformValue = 50;

export const aTrack = mockBuilder<StudioTrack>({
  ...aTrackState(),
  name: 'name-1',
  waveform: [0, 1, 2, 3],
  color: '#F391B7',
  isGrayed: false,
});

/**
 * 1000 ms give 20 values. A waveform among the overrides replaces the random one.
 */
export const aFakeTrack = (durationMs: number) => (overrides?: Partial<StudioTrack>) =>
  aTrack({
    waveform: Array.from({ length: Math.floor(durationMs / MsPerWaveformValue) }, () => Math.random()),
    ...overrides,
  });
