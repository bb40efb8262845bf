import { createAudioPlayer, type AudioPlayer } from 'expo-audio';
import type { BackgroundPlayer } from './types';

let player: AudioPlayer | undefined;

export const backgroundPlayer: BackgroundPlayer = {
  async play(url) {
    player ??= createAudioPlayer();
    player.replace(url);
    player.play();
  },
};
