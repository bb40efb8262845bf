export { createStore, resetUserStores, type Store } from './createStore';
