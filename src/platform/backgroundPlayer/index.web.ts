import type { BackgroundPlayer } from './types';

const element = new Audio();

export const backgroundPlayer: BackgroundPlayer = {
  play(url) {
    element.src = url;
    return element.play();
  },
};
