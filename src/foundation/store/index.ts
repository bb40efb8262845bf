export { createStore, getUserSignal, rememberUserStores, resetUserStores, type Store } from './createStore';
