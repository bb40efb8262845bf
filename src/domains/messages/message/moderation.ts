import { addNotification, openConfirmBottomSheet } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import type { ChatClient } from '../client/types';

function tellOfFailure(what: string, eventId: EventIds, error: unknown) {
  addNotification({ variant: 'danger', content: `${what}. Please try again later.` });
  log.error(what, eventId, error);
}

const ReportQuestions = {
  message: 'Do you want to report this message as inappropriate content?',
  user: 'Do you want to report this user?',
};

/** The service knows only reported messages: a user is reported through one of theirs. */
export function confirmReport(client: ChatClient, messageId: string, subject: keyof typeof ReportQuestions) {
  async function report() {
    try {
      await client.flagMessage(messageId);
      addNotification({ variant: 'success', content: `This ${subject} has been reported for moderation.` });
    } catch (error) {
      tellOfFailure(`Failed to report ${subject}`, EventIds.ReportMessageFailed, error);
    }
  }
  openConfirmBottomSheet({
    title: `Report ${subject}`,
    text: ReportQuestions[subject],
    submitButton: { text: 'Report', onPress: report },
  });
}

export function confirmDelete(client: ChatClient, messageId: string) {
  const remove = () =>
    client
      .deleteMessage(messageId)
      .catch((error: unknown) =>
        tellOfFailure('Failed to delete message', EventIds.DeleteMessageFailed, error),
      );
  openConfirmBottomSheet({
    title: 'Delete message',
    text: 'Do you want to delete this message? This action cannot be undone.',
    submitButton: { text: 'Delete', onPress: remove },
  });
}
