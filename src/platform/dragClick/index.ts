import type { SwallowClickAfterDrag } from './types';

// On the phone a drag has cancelled the press as it began.
export const swallowClickAfterDrag: SwallowClickAfterDrag = () => {};
