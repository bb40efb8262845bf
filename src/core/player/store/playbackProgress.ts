import { makeMutable } from 'react-native-reanimated';
import { playerStore } from './playerStore';

/** The played share of the current item, 0 to 1. Bars and waveforms follow it without being redrawn. */
export const playbackProgress = makeMutable(0);

playerStore.subscribe(({ playbackPosition, playbackDuration }) =>
  playbackProgress.set(playbackDuration ? Math.min(playbackPosition / playbackDuration, 1) : 0),
);
