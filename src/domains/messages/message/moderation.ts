/*
 * Asks for confirmation before a message is deleted or a message or user is reported. The exported
 * functions choose the wording and the request, and confirm puts them into a bottom sheet. The
 * request starts when the sheet's button is pressed, and runMutation receives the texts for its
 * outcome.
 */
import { openConfirmBottomSheet } from '#/designsystem';
import { EventIds } from '#/foundation/logging';
import { runMutation } from '#/identity';
import type { ChatClient } from '../client/types';

type Question = {
  title: string;
  text: string;
  button: string;
  /**
   * Deletion sets none, so no success text is passed on for it.
   */
  successToast?: string;
  failure: { toast: string; log: string; eventId: EventIds };
};

/**
 * satisfies checks the shape but keeps the exact keys, so the subject of a report can be just
 * "message" or "user". Both reports log under one event id, and the log text tells them apart.
 */
const Reports = {
  message: {
    title: 'Report message',
    text: 'Do you want to report this message as inappropriate content?',
    button: 'Report',
    successToast: 'This message has been reported for moderation.',
    failure: {
      toast: 'Failed to report message. Please try again later.',
      log: 'Failed to report message',
      eventId: EventIds.ReportMessageFailed,
    },
  },
  user: {
    title: 'Report user',
    text: 'Do you want to report this user?',
    button: 'Report',
    successToast: 'This user has been reported for moderation.',
    failure: {
      toast: 'Failed to report user. Please try again later.',
      log: 'Failed to report user',
      eventId: EventIds.ReportMessageFailed,
    },
  },
} satisfies Record<string, Question>;

const Deletion: Question = {
  title: 'Delete message',
  text: 'Do you want to delete this message? This action cannot be undone.',
  button: 'Delete',
  failure: {
    toast: 'Failed to delete message. Please try again later.',
    log: 'Failed to delete message',
    eventId: EventIds.DeleteMessageFailed,
  },
};

/**
 * The key joins the title and the message id. "Report message:m1" and "Report user:m1" are
 * therefore different mutations, while the same question about the same message gives the same key
 * again.
 */
function confirm(
  { title, text, button, successToast, failure }: Question,
  messageId: string,
  run: () => Promise<unknown>,
) {
  // run is passed on as a function and not called here, so that no request exists before the
  // press.
  const onPress = () =>
    runMutation({
      key: `${title}:${messageId}`,
      run,
      successToast,
      failure: { toast: failure.toast, log: { message: failure.log, eventId: failure.eventId } },
    });
  openConfirmBottomSheet({ title, text, submitButton: { text: button, onPress } });
}

/** The service knows only reported messages: a user is reported through one of theirs. */
export const confirmReport = (client: ChatClient, messageId: string, subject: keyof typeof Reports) =>
  confirm(Reports[subject], messageId, () => client.flagMessage(messageId));

/**
 * A plain function that gets the client as an argument, so it can be called from an event handler,
 * where a hook could not.
 */
export const confirmDelete = (client: ChatClient, messageId: string) =>
  confirm(Deletion, messageId, () => client.deleteMessage(messageId));
