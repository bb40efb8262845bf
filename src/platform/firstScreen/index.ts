import type { FirstScreen } from './types';

// A phone has all of its code before it starts.
export const firstScreen: FirstScreen = { whenDrawn: () => Promise.resolve(), markDrawn: () => {} };
