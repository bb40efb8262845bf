// The package brings its own browser version.
export { default as keyValueStorage } from '@react-native-async-storage/async-storage';

export const tabStorage = {
  getItem: async (key: string) => sessionStorage.getItem(key),
  setItem: async (key: string, value: string) => sessionStorage.setItem(key, value),
  removeItem: async (key: string) => sessionStorage.removeItem(key),
};
