export { createStore, resetUserStores, userStores, type Store } from './createStore';
export { endUserWork, getUserSignal, withUserSignal } from './userWork';
