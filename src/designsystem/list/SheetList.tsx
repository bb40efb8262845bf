import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { use } from 'react';
import { View, type FlatListProps } from 'react-native';
import { SheetContentHeightContext } from '../sheets/sheetLayout';
import { pullToRefresh, type PullToRefreshProps } from './pullToRefresh';

type SheetListProps<Item> = Omit<FlatListProps<Item>, 'decelerationRate' | keyof PullToRefreshProps> &
  PullToRefreshProps;

/** A list whose scrolling cooperates with the drag of its sheet. The sheet must be `isScrollable`. */
export function SheetList<Item>(props: SheetListProps<Item>) {
  // The content is as tall as the sheet's highest stop, so at a lower one the last rows would lie below the screen.
  const maxHeight = use(SheetContentHeightContext);
  return (
    <View style={{ flex: 1, maxHeight }}>
      <BottomSheetFlatList
        keyboardShouldPersistTaps="handled"
        refreshControl={pullToRefresh(props)}
        {...props}
      />
    </View>
  );
}
