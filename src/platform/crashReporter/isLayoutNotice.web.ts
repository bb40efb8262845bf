/** The browser raises this as an error when it puts off a layout until the next frame. */
export const isLayoutNotice = (message: string | undefined) => !!message?.startsWith('ResizeObserver loop');
