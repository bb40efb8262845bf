import keyValueStorage from '@react-native-async-storage/async-storage';

export { keyValueStorage };

/** For what belongs to one tab of a browser, as its files do. A phone has no tabs. */
export const tabStorage: Pick<typeof keyValueStorage, 'getItem' | 'setItem' | 'removeItem'> = keyValueStorage;
