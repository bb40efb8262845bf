import { StyleSheet, View } from 'react-native';
import { AnimatedFloatingButton, type AnimatedFloatingButtonProps } from '#/core/floatingButton';
import { ActiveTrackPlayer } from '#/core/player';
import { AnalyticsApplication } from '#/foundation/analytics';
import { LibraryList } from '../list/LibraryList';
import type { LibraryListProps } from '../list/useLibraryList';

export type ListScreenState = { list: LibraryListProps; addButton?: AnimatedFloatingButtonProps };

/** Every screen of the library: a list, and outside the pickers the mini player under it. */
export function ListScreenTemplate({ list, addButton }: ListScreenState) {
  return (
    <View style={listScreenStyles.mainContainer}>
      <View style={listScreenStyles.listContainer}>
        <LibraryList {...list} />
        {addButton && <AnimatedFloatingButton {...addButton} />}
      </View>
      {!list.isMiniLibrary && <ActiveTrackPlayer analyticsApplication={AnalyticsApplication.Mastering} />}
    </View>
  );
}

export const listScreenStyles = StyleSheet.create({
  mainContainer: { flex: 1, alignItems: 'stretch' },
  // Clips the floating button as it slides away.
  listContainer: { flex: 1, overflow: 'hidden' },
});
