/*
 * Shows a list of people in a sheet, filled from the store that also supplies the sheet's own
 * props. A long list gets two heights to stop at, and the list itself is limited in height so that
 * it scrolls inside the sheet.
 */
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetModal, SheetList, spacing } from '#/designsystem';
import { useProfilesBottomSheetStoreValues, type ProfilesItem } from '../openChannel/profileSheetStores';
import { PeopleRowItem } from '../people/PeopleRowItem';

/**
 * With 7 items the sheet stops at half and at nine tenths of the window; with 6 it gets no stops.
 */
const RowsWithoutStops = 6;
/**
 * Taken off the list's height, to leave room above it: a window 800 high allows the sheet 720 and
 * the list 672.
 */
const HandleRoom = 48;

export function ProfilesBottomSheet() {
  const { sheet, items } = useProfilesBottomSheetStoreValues();
  const { height } = useWindowDimensions();
  const maxHeight = height * 0.9;
  return (
    <BottomSheetModal
      {...sheet}
      stackBehavior="push"
      snapPoints={items.length > RowsWithoutStops ? [height * 0.5, maxHeight] : undefined}
      isScrollable
    >
      <ProfilesList items={items} maxHeight={maxHeight} />
    </BottomSheetModal>
  );
}

function ProfilesList({ items, maxHeight }: { items: ProfilesItem[]; maxHeight: number }) {
  // Without a bottom inset the value is 0, and || then falls back to the usual spacing, where ??
  // would keep the 0.
  const paddingBottom = useSafeAreaInsets().bottom || spacing.md;
  return (
    <SheetList
      data={items.filter(({ shouldBeHidden }) => !shouldBeHidden)}
      renderItem={({ item }) => (
        <PeopleRowItem
          title={item.text}
          subtitle={item.subtext}
          avatarUrl={item.avatarUrl}
          onPress={item.onPress}
        />
      )}
      style={{ maxHeight: maxHeight - HandleRoom }}
      contentContainerStyle={{ paddingBottom }}
    />
  );
}
