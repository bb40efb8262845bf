/** The desktop shell shows itself by its preload bridge, which a phone never has. */
export const isDesktopApp = () => 'tavroDesktop' in globalThis;
