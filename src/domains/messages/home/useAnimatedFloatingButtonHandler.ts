/*
 * Opens a menu with two ways to start a conversation, a direct message or a new channel.
 */
import {
  BottomSheetKeys,
  CommentMusicNoteOutlined,
  dismissBottomSheet,
  openActionsBottomSheet,
  UserMessageOutlined,
} from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { openCreateChannelBottomSheet } from '../channelSheets/create/createChannelBottomSheetStore';

/**
 * The menu is dismissed before the navigation starts, so the new screen doesn't open with the
 * sheet still up.
 */
async function writeDirectMessage() {
  await dismissBottomSheet(BottomSheetKeys.ACTIONS);
  navigate(ScreenName.ChannelNewMessage, { allowInvitePhoneContacts: true });
}

const handleOnPress = () =>
  openActionsBottomSheet([
    { Icon: UserMessageOutlined, text: 'Direct message', onPress: writeDirectMessage },
    // The sheet takes the place of the menu.
    { Icon: CommentMusicNoteOutlined, text: 'Channel', onPress: () => openCreateChannelBottomSheet() },
  ]);

export const useAnimatedFloatingButtonHandler = () => ({ handleOnPress });
