import type { ExitAnimation } from './types';

// In a browser the animation library keeps the elements of a closed screen for good if one of them fades out.
export const fadeOutOnExit: ExitAnimation = undefined;
