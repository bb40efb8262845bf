import type { SwallowClickAfterDrag, SwallowClickOfPress } from './types';

// On the phone a drag has cancelled the press as it began.
export const swallowClickAfterDrag: SwallowClickAfterDrag = () => {};

// Whoever answers for the press on the phone has taken it already.
export const swallowClickOfPress: SwallowClickOfPress = () => {};
