/*
 * Shows the header button that opens the menu of a library item, filling in what the menu needs
 * from the cache.
 */
import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { keyboard } from '#/platform/keyboard';
import { useLibraryMenu } from '../menu/useLibraryMenu';
import type { NamedItem } from '../../types';
import { getLibraryItemInformation } from './getLibraryItemInformation';
import { MoreActionsIcon } from '#/core/navigators/MoreActionsIcon';

export function LibraryHeaderRightButtons({ id, type }: Pick<NamedItem, 'id' | 'type'>) {
  const client = useApolloClient();
  const { displayActionSheetForItem } = useLibraryMenu();

  function openMenu() {
    const information = getLibraryItemInformation({ client, item: { id, type } });
    // Without a cached name and item count there is nothing to show, and the press ends here with
    // the keyboard left as it is.
    if (!information) return;
    keyboard.dismiss();
    // No permissions are passed, so an album gets rename without release from here.
    displayActionSheetForItem({ id, type, ...information });
  }

  return (
    <View style={styles.row}>
      <MoreActionsIcon onPress={openMenu} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
