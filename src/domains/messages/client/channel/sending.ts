import { createQueue } from '#/foundation/async';
import { findInChannel } from '../channelReducer';
import { UnsentPosition } from '../emptyState';
import type { ChannelScope } from '../session';
import { isUnsent } from '../timeline';
import { ChatRefusal } from '../transport';
import type { Channel, ChatMessage, MessageAnswer, MessageInput } from '../types';
import { wait } from '../waits';

/** The service knows a message by its id, so another try can't post it twice. */
const RetryWaitsMs = [400, 1200];

export function createSending({ session, cid, path, state, dispatch }: ChannelScope, createId: () => string) {
  /** One after the other, so that messages arrive in the order in which they were written. */
  const inOrder = createQueue();
  /** Shown, and with a send request that may take its time before it comes to `sendMessage`. */
  const submitted = new Set<string>();
  const held = (id: string) => findInChannel(state(), id);

  function show({ mentioned_users = [], text = '', attachments = [], ...input }: MessageInput) {
    const now = held(input.id)?.created_at ?? new Date().toISOString();
    const message: ChatMessage = {
      ...input,
      cid,
      text,
      attachments,
      type: input.parent_id ? 'reply' : 'regular',
      status: 'sending',
      user: session.store.get().user ?? { id: '' },
      mentioned_users: mentioned_users.flatMap((id) => state().members[id]?.user ?? []),
      created_at: now,
      updated_at: now,
      latest_reactions: [],
      reply_count: 0,
      thread_participants: [],
      position: UnsentPosition,
      revision: 0,
    };
    dispatch({ type: 'messagePut', message });
  }

  function markFailed(id: string) {
    const message = held(id);
    if (message?.status === 'sending')
      dispatch({ type: 'messagePut', message: { ...message, status: 'failed' } });
  }

  async function post(message: MessageInput, waitsMs = RetryWaitsMs): Promise<MessageAnswer> {
    const shown = held(message.id);
    if (!shown) throw new Error('The message was removed before it was sent');
    if (!isUnsent(shown)) return { message: shown };
    try {
      return await session.request('POST', `${path}/message`, { message });
    } catch (error) {
      // The echo may have come although the answer didn't.
      if (held(message.id)?.status === 'received') return post(message);
      const [waitMs, ...rest] = waitsMs;
      if (waitMs === undefined || error instanceof ChatRefusal) throw error;
      await wait(waitMs, session.signal);
      return post(message, rest);
    }
  }

  async function sendMessage(message: MessageInput) {
    if (held(message.id) || !submitted.has(message.id)) show(message);
    const posting = inOrder(() => post(message));
    try {
      const answer = await posting;
      dispatch({ type: 'messagePut', message: answer.message });
      return answer;
    } catch (error) {
      markFailed(message.id);
      throw error;
    }
  }

  const removeMessage = (id: string) => dispatch({ type: 'unsentRemoved', id });

  const submitMessage: Channel['submitMessage'] = async (
    { id = createId(), ...content },
    request = sendMessage,
  ) => {
    show({ ...content, id });
    submitted.add(id);
    try {
      await request({ ...content, id });
      removeMessage(id);
    } catch {
      // The mark on the message is how the member is told.
      markFailed(id);
    } finally {
      submitted.delete(id);
    }
  };

  return { sendMessage, submitMessage, removeMessage };
}
