/*
 * Opens a sender's profile with a further menu that offers to report them. The message id is taken
 * along because a report on a user is filed through one of their messages.
 */
import { Flag, openActionsBottomSheet } from '#/designsystem';
import { keyboard } from '#/platform/keyboard';
import { useChatClient } from '../connection';
import { openProfileBottomSheet } from '../openChannel/profileSheetStores';
import { confirmReport } from './moderation';

function useSendReportUser(messageId: string) {
  const { chatClient } = useChatClient();
  // Gives undefined in place of a callback while there is no client, so the report entry then has
  // no press handler.
  return chatClient && (() => confirmReport(chatClient, messageId, 'user'));
}

/** The profile of a message's sender, from where they can be reported. */
export function useOpenProfileView(messageId: string) {
  const handleReportUser = useSendReportUser(messageId);
  const meatballOnPress = () =>
    openActionsBottomSheet([{ Icon: Flag, text: 'Report user', onPress: handleReportUser }]);

  return function openProfileView(userId: string) {
    keyboard.dismiss();
    openProfileBottomSheet(userId, { meatballOnPress });
  };
}
