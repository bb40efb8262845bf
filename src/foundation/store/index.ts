export { createStore, resetUserStores, userStores, type Store, type StoreOptions } from './createStore';
export { endUserWork, getUserSignal, withUserSignal } from './userWork';
