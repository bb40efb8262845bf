import { attempt, tryAgain } from '../attempt';
import { findInChannel } from '../channelReducer';
import { messagePath, type ChannelScope, type Session } from '../session';
import { isUnsent } from '../timeline';
import { isNotFound } from '../transport';

/** With the channel's `cid`, the service also refuses a message of that id that is still on its way. */
async function requestDeletion(session: Session, id: string, cid?: string, signal?: AbortSignal) {
  try {
    await session.request('DELETE', messagePath(id), { hard: true, cid }, signal);
  } catch (error) {
    if (!isNotFound(error)) throw error;
  }
}

/** Holds, or rejects within the time that a member waits. */
export const deleteReceived = (session: Session, id: string) =>
  attempt(session.signal, (signal) =>
    tryAgain(() => requestDeletion(session, id, undefined, signal), signal),
  );

/** `withdraw` stops sending a message, and tells whether the service may have it already. */
export function createDeleting(
  { session, cid, state, dispatch }: ChannelScope,
  withdraw: (id: string) => boolean,
) {
  /** Taken back by the member, and not yet confirmed by the service. */
  const owed = new Set<string>();

  const settle = (id: string) =>
    void session.keepTrying(async () => {
      await requestDeletion(session, id, cid);
      owed.delete(id);
    });

  async function deleteMessage(id: string) {
    const message = findInChannel(state(), id);
    if (!message || !isUnsent(message)) await deleteReceived(session, id);
    else if (withdraw(id)) {
      owed.add(id);
      settle(id);
    }
    dispatch({ type: 'messageDeleted', id });
  }

  return { deleteMessage, catchUp: () => owed.forEach(settle) };
}
