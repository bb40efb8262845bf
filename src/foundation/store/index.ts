export { createStore, rememberUserStores, resetUserStores, type Store } from './createStore';
export { endUserWork, getUserSignal, withUserSignal } from './userWork';
