import type { FadeOut } from 'react-native-reanimated';

/** For `exiting` of a view that may also go with its whole screen. */
export type ExitAnimation = typeof FadeOut | undefined;
