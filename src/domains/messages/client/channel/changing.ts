import { createQueue } from '#/foundation/async';
import { attempt, tryAgain } from '../attempt';
import { findInChannel } from '../channelReducer';
import { messagePath, type ChannelScope } from '../session';
import type { Method } from '../transport';
import type { Channel, MessageAnswer } from '../types';

type Changing = Pick<Channel, 'updateMessage' | 'sendReaction' | 'deleteReaction' | 'sendAction'>;

export function createChanging({ session, state, dispatch }: ChannelScope): Changing {
  /** Two quick presses on a reaction must end as the second one says. */
  const inOrder = createQueue();

  async function change(method: Method, path: string, payload?: object) {
    const answer = await attempt(session.signal, (signal) =>
      inOrder(() => tryAgain(() => session.request<MessageAnswer>(method, path, payload, signal), signal)),
    );
    dispatch({ type: 'messagePut', message: answer.message });
    return answer;
  }

  /** Gives what takes it back, unless the service has spoken of the message in between. */
  function showReaction(id: string, type: string, isOn: boolean) {
    const [message, { user }] = [findInChannel(state(), id), session.store.get()];
    if (!message || !user) return () => {};
    const others = message.latest_reactions.filter((each) => each.user_id !== user.id || each.type !== type);
    const latest_reactions = isOn ? [...others, { type, user_id: user.id, user }] : others;
    dispatch({ type: 'messageAmended', message: { ...message, latest_reactions } });
    return () => {
      const wasOn = others.length < message.latest_reactions.length;
      if (findInChannel(state(), id)?.revision === message.revision) showReaction(id, type, wasOn);
    };
  }

  /** The failures of presses that overlap are taken back last first, so that the message ends as it began. */
  let undos: (() => void)[] = [];

  async function react(id: string, type: string, isOn: boolean) {
    const undo = showReaction(id, type, isOn);
    undos.unshift(undo);
    try {
      const answer = await (isOn
        ? change('POST', `${messagePath(id)}/reaction`, { type })
        : change('DELETE', `${messagePath(id)}/reaction/${encodeURIComponent(type)}`));
      undos = undos.filter((each) => each !== undo);
      return answer;
    } catch (error) {
      undos.splice(0).forEach((each) => each());
      throw error;
    }
  }

  return {
    updateMessage: ({ id, text, mentioned_users }) =>
      change('POST', messagePath(id), { message: { text, mentioned_users } }),
    sendReaction: (id, type) => react(id, type, true),
    deleteReaction: (id, type) => react(id, type, false),
    async sendAction(id, action) {
      const { message } = await session.request<Partial<MessageAnswer>>(
        'POST',
        `${messagePath(id)}/action`,
        action,
      );
      dispatch(message ? { type: 'messagePut', message } : { type: 'messageDeleted', id });
    },
  };
}
