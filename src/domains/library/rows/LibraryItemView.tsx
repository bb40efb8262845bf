/*
 * Draws one library item as a row, and decides by type and place what the row can do. Audio goes
 * through AudioRow, which may open to show more buttons and may be swiped to share; other types go
 * straight to PlainRow. PlainRow draws the icon, title and subtitle in both cases. In the mini
 * library the menu button and the swipe are left out.
 */
import { StyleSheet, View } from 'react-native';
import {
  IconRowContainer,
  ListItemContainer,
  ListItemTitle,
  OpenableListItem,
  RowMenuButton,
  SwipeableListItem,
} from '#/core/rows';
import { palette, spacing, StartOutlined } from '#/designsystem';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { AssetKind, AssetType } from '#/identity/schema.generated';
import { useLibraryItemNativeShare } from '../share/useLibraryItemNativeShare';
import { isPreviewReady } from './isPreviewReady';
import { LibraryItemIcon } from './LibraryItemIcon';
import { OpenableElements } from './OpenableElements';
import { LibraryItemSubtitle } from './subtitle/LibraryItemSubtitle';

type Props = {
  item: LibraryItemFragment;
  /** Also set in the move-to picker. */
  isMiniLibrary?: boolean;
  isDisabled?: boolean;
  /**
   * Receives the item, while the row components below call their handler without one; the wrappers
   * here bridge the two.
   */
  onPress: (item: LibraryItemFragment) => unknown;
  onMenuIconPress: () => unknown;
};

const Background = { closed: palette.neutral[1000], opened: palette.neutral[900] };

export function LibraryItemView(props: Props) {
  const { item, onPress } = props;
  return (
    <View testID="library-row">
      {item.type === AssetType.Audio ? (
        <AudioRow {...props} />
      ) : (
        <PlainRow {...props} onPress={() => onPress(item)} />
      )}
    </View>
  );
}

/**
 * Nests up to three layers: the swipeable row holds the openable row, which renders the plain one.
 * The press props from the openable row are spread after the row's own, so they win.
 */
function AudioRow(props: Props) {
  const { item, isMiniLibrary, onPress } = props;
  const { handleNativeShare } = useLibraryItemNativeShare();
  // Neither a master nor a stem. Such a row opens just outside the mini library and with its
  // preview completed, as the strip offers to play the original or preview the master.
  const isOriginal = !item.isMaster && item.assetKind !== AssetKind.Stem;
  const row = (
    <OpenableListItem
      isEnabled={!isMiniLibrary && isOriginal && isPreviewReady(item.previewState)}
      onPress={() => onPress(item)}
      render={(press) => <PlainRow {...props} {...press} />}
      elements={<OpenableElements item={item} />}
      backgroundColor={Background}
    />
  );
  // The openable layer stays, though disabled, so a press there goes the same way as in the full
  // library.
  if (isMiniLibrary) return row;

  const share = {
    text: 'Share',
    textColor: 'white',
    Icon: StartOutlined,
    backgroundColor: palette.secondary[500],
    // The row closes at once: sharing shows its progress in a sheet of its own.
    onPress: () => void handleNativeShare(item)(),
  };
  return <SwipeableListItem rightActions={[share]}>{row}</SwipeableListItem>;
}

/**
 * Here the press handler takes no item, since the caller has already bound it.
 */
type PlainRowProps = Omit<Props, 'onPress'> & { onPress: () => unknown; isExpanded?: boolean };

/**
 * What is not named here, such as the press handler and the disabled and expanded flags, passes on
 * to the container.
 */
function PlainRow({ item, isMiniLibrary, onMenuIconPress, ...container }: PlainRowProps) {
  // False in the mini library, where a spacer at the end of the row keeps the title off the edge.
  const menuButton = !isMiniLibrary && <RowMenuButton title={item.name} onPress={onMenuIconPress} />;
  return (
    <ListItemContainer {...container} button={menuButton}>
      <IconRowContainer>
        <LibraryItemIcon item={item} />
      </IconRowContainer>
      <ListItemTitle title={item.name}>
        <LibraryItemSubtitle item={item} />
      </ListItemTitle>
      {isMiniLibrary && <View style={styles.end} />}
    </ListItemContainer>
  );
}

const styles = StyleSheet.create({ end: { width: spacing.md } });
