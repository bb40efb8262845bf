import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetModal } from '../BottomSheetModal';
import { BottomSheetScrollViewDynamicHeight } from '../BottomSheetScrollViewDynamicHeight';
import { TallestSheetShare } from '../sheetLayout';
import { useBottomActionSheetItems } from './actionItems';
import { BottomActionSheetItem } from './BottomActionSheetItem';
import { useActionSheet } from './bottomActionSheetStore';
import { getMenuHeaderComponent, MenuHeader } from './MenuHeader';

export function BottomActionSheet() {
  const { sheet, data: items = [], openCount } = useActionSheet();
  const { headerItem, itemsWithoutHeader } = useBottomActionSheetItems(items);
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();

  return (
    <BottomSheetModal {...sheet} isScrollable>
      <BottomSheetScrollViewDynamicHeight
        snapPoints={[height * 0.8, height * TallestSheetShare]}
        contentContainerStyle={{ paddingHorizontal: 0, paddingBottom: bottom }}
      >
        {headerItem && <MenuHeader item={headerItem} HeaderComponent={getMenuHeaderComponent(headerItem)} />}
        {/* The key keeps a row's spinner or changed label from passing to the row at its place in the next menu. */}
        <View key={openCount}>
          {itemsWithoutHeader.map((item, position) => (
            <BottomActionSheetItem key={position} {...item} />
          ))}
        </View>
      </BottomSheetScrollViewDynamicHeight>
    </BottomSheetModal>
  );
}
