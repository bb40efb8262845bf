import { createAudioPlayer } from 'expo-audio';
import type { CreateFilePlayer, FilePlayer } from './types';

/** A file that isn't sound just never loads. */
const LoadTimeoutMs = 10_000;

export const createFilePlayer: CreateFilePlayer = (uri, onStatus) =>
  new Promise((resolve, reject) => {
    const native = createAudioPlayer({ uri });
    let hasEnded = false;

    const player: FilePlayer = {
      getStatus: () => ({
        isLoaded: native.isLoaded || hasEnded,
        isBuffering: native.isBuffering,
        isPlaying: native.playing,
      }),
      async play() {
        if (hasEnded) await native.seekTo(0);
        hasEnded = false;
        native.play();
      },
      pause: () => native.pause(),
      unload() {
        reports.remove();
        native.pause();
        native.remove();
        native.release();
      },
    };

    const timer = setTimeout(() => {
      player.unload();
      reject(new Error('The file could not be loaded'));
    }, LoadTimeoutMs);

    const reports = native.addListener('playbackStatusUpdate', ({ isLoaded, didJustFinish }) => {
      hasEnded ||= didJustFinish;
      onStatus(player.getStatus());
      if (!isLoaded) return;
      clearTimeout(timer);
      resolve(player);
    });
  });
