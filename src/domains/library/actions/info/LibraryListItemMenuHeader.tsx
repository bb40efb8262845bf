/*
 * Puts the icon, the title and the subtitle of an item at the head of its menu, reading all three
 * from the one item it is given.
 */
import { StyleSheet, View } from 'react-native';
import { ListItemTitle } from '#/core/rows';
import { spacing } from '#/designsystem';
import { getLibraryItemIcon } from '../../rows/getLibraryItemIcon';
import { LibraryItemSubtitle } from '../../rows/subtitle/LibraryItemSubtitle';
import type { MenuItem } from '../../types';

export function LibraryListItemMenuHeader({ item }: { item: MenuItem }) {
  // The double negation turns a missing isMaster into false, and an item without stemInfo passes
  // an undefined stem type.
  return (
    <>
      <View style={styles.icon}>
        {getLibraryItemIcon(!!item.isMaster, item.type, item.stemInfo?.stemType)}
      </View>
      <ListItemTitle title={item.name}>
        <LibraryItemSubtitle item={item} />
      </ListItemTitle>
    </>
  );
}

const styles = StyleSheet.create({
  icon: { minHeight: 40, marginRight: spacing.lg, alignItems: 'flex-start', justifyContent: 'center' },
});
