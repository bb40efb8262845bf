/*
 * Makes its children a button that opens a sheet of the channel's people, or a plain row when
 * there are no people to list. A press dismisses the keyboard, then fills the sheet from the
 * entries. Pressing somebody in it opens that person's own profile sheet.
 */
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BottomSheetKeys, dismissBottomSheet } from '#/designsystem';
import { keyboard } from '#/platform/keyboard';
import { type ChannelAvatarEntry } from '../openChannel';
import { getOccupationsText } from '../people/occupations';
import {
  openProfileBottomSheet,
  openProfilesBottomSheet,
  profilesBottomSheetStore,
} from '../openChannel/profileSheetStores';

type People = { avatarUrls?: ChannelAvatarEntry[] };

function openProfilesSheetElements({ avatarUrls = [] }: People) {
  // A press while the sheet is visible closes it. The store is read at that moment, so no
  // subscription is needed.
  if (profilesBottomSheetStore.getState().isVisible) return void dismissBottomSheet(BottomSheetKeys.PROFILES);
  const withProfile = avatarUrls.filter((entry) => !entry.isProfileLinkDisabled);
  // If every entry has its profile link disabled, nothing opens, rather than an empty sheet.
  if (!withProfile.length) return;
  openProfilesBottomSheet(
    withProfile.map(({ userId, name, avatarUrl, primaryOccupation, isProfileLinkDisabled }) => ({
      avatarUrl,
      text: name,
      subtext: getOccupationsText(primaryOccupation),
      shouldBeHidden: isProfileLinkDisabled,
      // An entry without a userId is still listed, but pressing it does nothing.
      onPress: () => userId && openProfileBottomSheet(userId),
    })),
  );
}

type Props = PropsWithChildren<People & { shouldBeDisabled?: boolean }>;

export function BottomActionSheetWrapper({ children, avatarUrls, shouldBeDisabled }: Props) {
  if (!avatarUrls?.length) return <View style={styles.row}>{children}</View>;
  function showPeople() {
    keyboard.dismiss();
    openProfilesSheetElements({ avatarUrls });
  }
  return (
    <Pressable role="button" disabled={shouldBeDisabled} onPress={showPeople} style={styles.row}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', minHeight: 44 },
});
