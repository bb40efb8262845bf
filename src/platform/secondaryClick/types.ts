/** The props that make a right click, or the keyboard's menu key, do what a long press does. */
export type OnSecondaryClick = (action: () => void) => object;
