export { getLibraryItemIcon } from './getLibraryItemIcon';
export { LibraryItemSubtitle } from './subtitle/LibraryItemSubtitle';
export { LibraryItemView } from './LibraryItemView';
export { useLibraryItemOnPress } from './press/useLibraryItemOnPress';
