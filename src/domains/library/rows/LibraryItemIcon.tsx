/*
 * Draws the sign at the start of a library row from the player's state for that item. While
 * loading it is a spinner, while playing a pause sign on a round disc, and otherwise the icon of
 * the item's type.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { PauseFilled, useItemPlayState } from '#/core/player';
import { fadeIn, LibraryIconSize, LoadingIndicator, palette } from '#/designsystem';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { getLibraryItemIcon } from './getLibraryItemIcon';

type Props = { item: Pick<LibraryItemFragment, 'id' | 'type' | 'isMaster' | 'stemInfo'> };

export function LibraryItemIcon({ item }: Props) {
  const playState = useItemPlayState(item.id);
  if (playState === 'Loading') return <LoadingIndicator size={30} />;
  // A state other than these two, such as that of an item which is not playing, falls back to the
  // type icon.
  if (playState !== 'Playing') return getLibraryItemIcon(item.isMaster, item.type, item.stemInfo?.stemType);
  return (
    <Animated.View style={[styles.disc, fadeIn(300)]}>
      <PauseFilled size={24} color={palette.neutral[900]} title="Current track" />
    </Animated.View>
  );
}

/**
 * Half the icon size as radius makes the disc a circle, and the shared size lets it replace the
 * icon without moving the row.
 */
const styles = StyleSheet.create({
  disc: {
    width: LibraryIconSize,
    height: LibraryIconSize,
    borderRadius: LibraryIconSize / 2,
    backgroundColor: palette.neutral[50],
    alignItems: 'center',
    justifyContent: 'center',
  },
});
