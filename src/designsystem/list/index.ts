export { BesideFocusedScreenContext, List, type ListProps, type ListRef } from './List';
export { pullToRefresh } from './pullToRefresh';
export { SheetList } from './SheetList';
