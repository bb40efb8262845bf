/**
 * Handlers that do nothing, one for each shape of result.
 */
export const emptyFunction = () => {};
export const emptyAsyncFunction = async () => {};
export const emptyNullFunction = () => null;
export const emptyEvent = () => ({ unsubscribe: emptyFunction });
