import type { ChannelAction } from '../channelReducer';
import { EmptyChannelState } from '../emptyState';
import type { ChannelScope, Session } from '../session';
import type { Channel, ChannelMember, ChannelRecord, ChatEvent } from '../types';
import { createChanging } from './changing';
import { createDeleting } from './deleting';
import { createLoading } from './loading';
import { createReading } from './reading';
import { createSending } from './sending';
import { createTyping } from './typing';

type Options = { session: Session; type: string; id: string; createId(): string; onReadingChange(): void };

/** `channel` is what the application gets; the rest is for the client. */
export function createChannel({ session, type, id, createId, onReadingChange }: Options) {
  const cid = `${type}:${id}`;
  const path = `/channels/${encodeURIComponent(type)}/${encodeURIComponent(id)}`;
  // The next user of the client may have a channel of the same name.
  const state = () => (session.signal.aborted ? EmptyChannelState : session.store.channel(cid));
  const dispatch = (...actions: ChannelAction[]) => session.dispatch(cid, ...actions);
  const scope: ChannelScope = { session, cid, path, state, dispatch };

  const loading = createLoading(scope);
  const reading = createReading(scope, onReadingChange);
  const { noteTypist, ...typing } = createTyping(scope);
  const { withdraw, ...sending } = createSending(scope, createId);
  const deleting = createDeleting(scope, withdraw);

  const switchAt = (address: string) => async () => {
    const answer = await session.request<{ channel: ChannelRecord }>('POST', address, { cid });
    dispatch({ type: 'recordReceived', record: answer.channel });
  };

  const channel: Channel = {
    id,
    type,
    cid,
    get state() {
      return state();
    },
    get data() {
      return state().data;
    },
    subscribe(listener) {
      let seen = state();
      return session.store.subscribe(() => {
        if (seen === state()) return;
        seen = state();
        listener();
      });
    },
    on: (eventType, handler) =>
      session.listen((event) => {
        if (event.type === eventType && (!event.cid || event.cid === cid)) handler(event);
      }),
    watch: ({ isJoining } = {}) => loading.watch(undefined, isJoining),
    watchThread: (parentId) => loading.watch(parentId),
    loadOlderMessages: loading.loadOlderMessages,
    queryMembers: async (filter, options) =>
      (await session.request<{ members: ChannelMember[] }>('GET', '/members', { cid, filter, ...options }))
        .members,
    ...sending,
    ...createChanging(scope),
    ...typing,
    startReading: reading.startReading,
    startReadingComments: reading.startReadingComments,
    hide: switchAt(`${path}/hide`),
    show: switchAt(`${path}/show`),
    mute: switchAt('/moderation/mute/channel'),
    unmute: switchAt('/moderation/unmute/channel'),
    muteStatus: () => ({ muted: state().isMuted }),
  };

  function takeEvent({ type: eventType, channel: record, message, user, parent_id }: ChatEvent) {
    const actions: ChannelAction[] = record ? [{ type: 'recordReceived', record }] : [];
    if (message)
      actions.push(
        eventType === 'message.deleted'
          ? { type: 'messageDeleted', id: message.id }
          : { type: 'messagePut', message },
        { type: 'eventHeard', revision: message.revision },
      );
    dispatch(...actions);
    if (user) noteTypist({ user, parent_id }, eventType === 'typing.start');
    if (message && eventType === 'message.new') noteTypist({ user: message.user }, false);
    if (eventType === 'notification.removed_from_channel') loading.loseAccess();
  }

  function catchUp() {
    loading.catchUp();
    deleting.catchUp();
    reading.catchUp();
  }

  return {
    channel,
    takeEvent,
    catchUp,
    placesBeingRead: reading.places,
    deleteMessage: deleting.deleteMessage,
  };
}
