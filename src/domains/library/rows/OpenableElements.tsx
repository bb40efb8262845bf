/*
 * Draws the strip inside an opened audio row: one button plays or pauses the original, the other
 * leads to the master preview. The strip works out a common look from the window size and hands it
 * to both, so they stay alike. Playing goes through the same press handler as a library row.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PauseFilled, useItemPlayState } from '#/core/player';
import { closePreviousOpenableListItem } from '#/core/rows';
import { Button, isLargeScreen, PlayFilled, spacing, type ButtonProps } from '#/designsystem';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { MasterFilled } from '../filters/icons';
import { navigateToMasterPreview } from '../navigateToMasterPreview';
import { handleLibraryItemOnPress } from './press/handleLibraryItemOnPress';

type Item = { item: LibraryItemFragment };
type Look = { buttonProps: ButtonProps };

export function OpenableElements({ item }: Item) {
  // Read through the hook, so turning the device or resizing the window lays the buttons out
  // again.
  const { width, height } = useWindowDimensions();
  // Half of a small phone has no room for padding: the title would break in two.
  const inNarrowWindow = width > height ? { flexGrow: 1 } : { flex: 1, paddingHorizontal: 0 };
  // A 390 by 844 window gives two equal halves without padding, a 568 by 320 one lets the buttons
  // grow from their natural width. Above 600 they fill the strip, or on a large screen take a
  // quarter share of the free space each and stay at the left.
  const style = width <= 600 ? inNarrowWindow : { flexGrow: isLargeScreen ? 0.25 : 1 };
  const buttonProps: ButtonProps = { size: 'sm', isRounded: true, variant: 'secondary', style };
  return (
    <View style={styles.strip}>
      <OpenablePlayPauseButton item={item} buttonProps={buttonProps} />
      <OpenableMasterPreviewButton id={item.id} name={item.name} buttonProps={buttonProps} />
    </View>
  );
}

function OpenablePlayPauseButton({ item, buttonProps }: Item & Look) {
  // Follows this item's own state, so the title and icon also change when playback is started or
  // paused elsewhere.
  const playState = useItemPlayState(item.id);
  const isPlaying = playState === 'Playing';
  return (
    <Button
      {...buttonProps}
      title={isPlaying ? 'Pause original' : 'Play original'}
      icon={{ Element: isPlaying ? PauseFilled : PlayFilled, position: 'left' }}
      isLoading={playState === 'Loading'}
      onPress={() => handleLibraryItemOnPress(item)}
    />
  );
}

function openMasterPreview(assetId: string, assetName: string) {
  try {
    navigateToMasterPreview(assetId, assetName);
  } finally {
    // The row closes even if navigating throws, and the error still reaches the caller. Closing
    // comes second, after the navigation has been asked for.
    closePreviousOpenableListItem();
  }
}

function OpenableMasterPreviewButton({ id, name, buttonProps }: { id: string; name: string } & Look) {
  const { width, height } = useWindowDimensions();
  // In a 320 by 568 window the icon is dropped to leave room for the title; turned to 568 by 320
  // it is back.
  const isTight = width <= 320 && width <= height;
  return (
    <Button
      {...buttonProps}
      title="Master preview"
      icon={isTight ? undefined : { Element: MasterFilled, position: 'left' }}
      onPress={() => openMasterPreview(id, name)}
    />
  );
}

const styles = StyleSheet.create({
  strip: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: isLargeScreen ? 'flex-start' : 'center',
    paddingHorizontal: spacing.md,
    gap: spacing.md,
  },
});
