export const emptyFunction = () => {};
export const emptyAsyncFunction = async () => {};
