export {
  BackOutlined,
  closeModalOptions,
  commonScreenOptions,
  handleHeaderLeft,
} from './commonScreenOptions';
export { clearOfSides } from './clearOfSides';
export { lazyScreen } from './lazyScreen';
export { lazySheets } from './lazySheets';
export { isAlbumScreenTypeGuard, isFolderScreenTypeGuard } from './routeGuards';
export { NavigationHeaderTitle } from './NavigationHeaderTitle';
export { NestedStack } from './NestedStack';
export {
  ScreenLeftEvent,
  useResetStoresStateOnBackButtonPress,
} from './useResetStoresStateOnBackButtonPress';
