/** The props that make a right click, or the keyboard's menu key, do what a long press does. */
export type OnSecondaryClick = (action: () => void) => object;

/** Call as a long press opens something, so that lifting the finger is not taken for a press on that. */
export type SwallowRelease = () => void;
