export { createStore, getUserSignal, resetUserStores, type Store } from './createStore';
