export { getLibraryItemInformation } from './header/getLibraryItemInformation';
export { LibraryHeaderRightButtons } from './header/LibraryHeaderRightButtons';
export { LibraryItemInfo } from './info/LibraryItemInfo';
export { LibraryListItemMenuHeader } from './info/LibraryListItemMenuHeader';
export { useLibraryMenu } from './menu/useLibraryMenu';
export { MoveHereCTA } from './move/MoveHereCTA';
