import { createChannel } from './channel/createChannel';
import { deleteReceived } from './channel/deleting';
import { findInChannel } from './channelReducer';
import type { Session } from './session';
import type { ChannelRecord, ChatClient, ChatEvent } from './types';

const ChannelsPerPage = 30;

type Options = {
  session: Session;
  createId(): string;
  onReadingChange(): void;
  /** For what the client finds out by itself, where the service's event was missed. */
  onMissedEvent(event: ChatEvent): void;
};

/** All the channels of one session. */
export function createChannels({ onMissedEvent, ...options }: Options) {
  const { session } = options;
  const channels = new Map<string, ReturnType<typeof createChannel>>();

  function open(type: string, id: string) {
    const entry = channels.get(`${type}:${id}`) ?? createChannel({ ...options, type, id });
    channels.set(entry.channel.cid, entry);
    return entry;
  }

  const query: ChatClient['queryChannels'] = async (
    filter,
    sort,
    { limit = ChannelsPerPage, offset = 0 } = {},
  ) => {
    const answer = await session.readCurrent(() =>
      session.request<{ channels: ChannelRecord[] }>('POST', '/channels', { filter, sort, limit, offset }),
    );
    return answer.channels.map((record) => {
      session.dispatch(record.cid, { type: 'recordReceived', record });
      return open(record.type, record.id).channel;
    });
  };

  async function refreshKnown() {
    const known = [...channels.values()].filter(({ channel }) => channel.state.isKnown);
    if (known.length === 0) return;
    const filter = { cid: { $in: known.map(({ channel }) => channel.cid) }, hidden: { $in: [true, false] } };
    const userId = session.store.get().user?.id ?? '';
    const wereJoined = known.filter(({ channel }) => userId in channel.state.members);
    const found = new Set(await query(filter, undefined, { limit: known.length }));
    for (const { channel } of wereJoined)
      if (!found.has(channel) || !(userId in channel.state.members))
        onMissedEvent({
          type: 'notification.removed_from_channel',
          cid: channel.cid,
          channel_id: channel.id,
          channel_type: channel.type,
        });
  }

  /** A comment that a search has found may be in no loaded channel. */
  async function deleteMessage(id: string) {
    const home = [...channels.values()].find(({ channel }) => findInChannel(channel.state, id));
    await (home ? home.deleteMessage(id) : deleteReceived(session, id));
  }

  return {
    get: (type: string, id: string) => open(type, id).channel,
    query,
    deleteMessage,
    takeEvent(event: ChatEvent) {
      if (event.channel_type && event.channel_id) open(event.channel_type, event.channel_id).takeEvent(event);
    },
    catchUp() {
      channels.forEach((entry) => entry.catchUp());
      void session.keepTrying(refreshKnown);
    },
    beingRead: () => [...channels].filter(([, entry]) => entry.isRead()).map(([cid]) => cid),
  };
}
