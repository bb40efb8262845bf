/*
 * Draws the title in a channel's header: one avatar or a pair of them, and a single line of text.
 * All it shows comes from useOwnChannel, and the wrapper around it opens the list of people when
 * pressed.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Avatar, spacing, Text } from '#/designsystem';
import { useOwnChannel } from '../openChannel';
import { AvatarGroup } from './AvatarGroup';
import { BottomActionSheetWrapper } from './BottomActionSheetWrapper';

const RoomForButtons = 184;

export function HeaderTitle() {
  const {
    channel,
    displayedTitle,
    isProjectOrWorkChannel,
    avatarUrls,
    isProject,
    firstMemberAvatarUrl,
    firstMember,
    currentUserId,
  } = useOwnChannel();
  const { left, right } = useSafeAreaInsets();
  // A window 390 wide without side insets leaves 390 - 184 = 206 for the text, which is cut short
  // beyond that.
  const roomForTitle = useWindowDimensions().width - left - right - RoomForButtons;

  const { result, amountOfNamesNotIncluded } = displayedTitle;
  // Disables the press where the list of people would hold nobody but the current user.
  const isAlone = isProjectOrWorkChannel && avatarUrls.length === 1 && firstMember?.id === currentUserId;
  // A project or work channel goes straight to the first member's picture. Others use it only if
  // their first entry has none.
  const picture = (isProjectOrWorkChannel ? undefined : avatarUrls[0]?.avatarUrl) ?? firstMemberAvatarUrl;
  return (
    <BottomActionSheetWrapper avatarUrls={avatarUrls} shouldBeDisabled={isAlone}>
      {!isProjectOrWorkChannel && avatarUrls.length > 1 ? (
        <AvatarGroup key={channel.cid} usersList={avatarUrls} size={36} />
      ) : (
        <Avatar key={picture} size={30} avatarUrl={picture} isRound={!isProject} />
      )}
      <Text role="heading" size="lg" numberOfLines={1} style={[styles.title, { maxWidth: roomForTitle }]}>
        {amountOfNamesNotIncluded ? `${result} + ${amountOfNamesNotIncluded}` : result}
      </Text>
    </BottomActionSheetWrapper>
  );
}

const styles = StyleSheet.create({ title: { marginLeft: spacing.xs, fontWeight: '500' } });
