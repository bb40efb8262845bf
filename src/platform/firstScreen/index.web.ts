import type { FirstScreen } from './types';

/** A launch may hang, run in a hidden tab, or end on a screen that says nothing. */
const LongestWaitMs = 2000;

let release = () => {};
const drawn = new Promise<void>((resolve) => (release = resolve));
setTimeout(release, LongestWaitMs);

export const firstScreen: FirstScreen = {
  whenDrawn: () => drawn,
  // A frame's callbacks run before it is painted, a timer set there runs after.
  markDrawn: () => void requestAnimationFrame(() => setTimeout(release)),
};
