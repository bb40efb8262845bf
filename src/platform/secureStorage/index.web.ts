import type { SecureStorage } from './types';

// A browser has no secure store. Secrets at least end with the tab.
export const secureStorage: SecureStorage = {
  getItemSync: (key) => sessionStorage.getItem(key),
  getItem: async (key) => sessionStorage.getItem(key),
  setItem: async (key, value) => sessionStorage.setItem(key, value),
  deleteItem: async (key) => sessionStorage.removeItem(key),
};
