import { createEmitter } from '#/foundation/events/createEmitter';
import { createChannels } from './createChannels';
import { createChatStore } from './createChatStore';
import { Line } from './Line';
import { createSession } from './session';
import type { Transport } from './transport';
import type { ChatClient, ChatEvent, ChatEventType, ChatUser, EventHandler, MessageAnswer } from './types';

export function createChatClient(transport: Transport, createId: () => string): ChatClient {
  const store = createChatStore();
  const events = createEmitter<ChatEvent>();
  let current: ReturnType<typeof start> | undefined;

  function start(user: ChatUser, token: string) {
    const session = createSession({
      transport,
      token,
      store,
      listen: events.listen,
      onUnknownToken: () => events.emit({ type: 'connection.refused' }),
    });
    const tellReading = (): void => line.send({ type: 'reading', places: channels.beingRead() });
    const channels = createChannels({
      session,
      createId,
      onReadingChange: tellReading,
      onMissedEvent: takeEvent,
    });

    function takeEvent(event: ChatEvent) {
      channels.takeEvent(event);
      events.emit(event);
    }

    let accept = () => {};
    const accepted = new Promise<void>((resolve, reject) => {
      accept = resolve;
      session.signal.addEventListener('abort', () =>
        reject(new Error('The chat service took no connection')),
      );
    });

    const line: Line = new Line({
      transport,
      greeting: { type: 'connect', user, token },
      onFailed: end,
      onConnected() {
        if (session.countConnection() === 1) return accept();
        tellReading();
        channels.catchUp();
        events.emit({ type: 'connection.recovered' });
      },
      onEvent(event) {
        const { me, unread_channels: unreadChannels = store.get().unreadChannels } = event;
        if (me) store.set({ user: me, connectionId: event.connection_id });
        if (unreadChannels !== store.get().unreadChannels) store.set({ unreadChannels });
        takeEvent(event);
      },
    });
    line.open();
    return { userId: user.id, session, channels, line, accepted };
  }

  function end() {
    current?.session.end();
    current?.line.close();
    current = undefined;
    store.clear();
  }

  function connected() {
    if (!current) throw new Error('No chat user is connected');
    return current;
  }

  return {
    get userId() {
      return current?.userId;
    },
    get clientID() {
      return store.get().connectionId;
    },
    get state() {
      return store.get();
    },
    subscribe: store.subscribe,
    on: (first: ChatEventType | EventHandler, handler?: EventHandler) =>
      events.listen(
        typeof first === 'function' ? first : (event) => event.type === first && handler?.(event),
      ),

    async connectUser(user, token) {
      if (current && current.userId !== user.id) throw new Error('Another chat user is still connected');
      current ??= start(user, token);
      await current.accepted;
    },
    disconnectUser: async () => end(),
    wake: () => current?.line.wake(),

    keepTrying: async (read) => connected().session.keepTrying(read),
    channel: (type, id) => connected().channels.get(type, id),
    async queryChannels(...query) {
      const { channels } = connected();
      return (await channels.read(...query)).map(({ type, id }) => channels.get(type, id));
    },
    readChannels: async (...query) => connected().channels.read(...query),
    deleteMessage: async (id) => connected().channels.deleteMessage(id),
    flagMessage: async (id) => connected().session.request('POST', '/moderation/flag', { id }),
    async search({ cid }, filter, options) {
      const { session } = connected();
      const ask = () =>
        session.request<{ results: MessageAnswer[] }>('GET', '/search', { cid, filter, ...options });
      return (await session.readCurrent(ask)).results;
    },
  };
}
