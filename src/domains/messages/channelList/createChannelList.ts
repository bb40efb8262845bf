import { createEmitter } from '#/foundation/events/createEmitter';
import { EventIds, log } from '#/foundation/logging';
import type { Channel, ChatClient, ChatEvent } from '../client/types';
import type { ListKind } from './channelFilter';
import { channelOf, listedChannels, type Reach } from './listedChannels';
import { ChannelsPerPage, readFromTop, readNextPage } from './readPages';

export type ChannelListState = {
  /** Absent until the first answer. */
  channels?: readonly Channel[];
  /** The search text that `channels` and `error` answer. */
  answeredText?: string;
  error: boolean;
  hasNextPage: boolean;
  loadingNextPage: boolean;
  refreshing: boolean;
};

const Idle = { loadingNextPage: false, refreshing: false };

/** One live, paged and searchable list of the member's channels. */
export function createChannelList(client: ChatClient, show: ListKind) {
  const changes = createEmitter();
  /** A channel that the member has unhidden stands first, until the list is refreshed or another one has news. */
  const raised = new Map<string, string>();
  let state: ChannelListState = { ...Idle, error: false, hasNextPage: false };
  let text = '';
  let reach: Reach | undefined;
  /** Only the last request counts. */
  let pending: Promise<Reach> | undefined;

  function currentRows() {
    const held = state.channels;
    if (!reach) return held;
    const rows = listedChannels(client, show, reach, raised);
    const isSame = held?.length === rows.length && rows.every(({ cid }, index) => cid === held[index]?.cid);
    return isSame ? held : rows.map(({ cid }) => channelOf(client, cid));
  }

  function publish(change?: Partial<ChannelListState>) {
    const channels = currentRows();
    if (!change && channels === state.channels) return;
    state = { ...state, channels, hasNextPage: !!reach?.downTo, ...change };
    changes.emit();
  }

  async function take(request: Promise<Reach>, whileRunning?: Partial<ChannelListState>) {
    pending = request;
    publish({ ...Idle, ...whileRunning });
    const answer = await request.catch((error: unknown) => {
      if (pending === request)
        log.warn('Failed to load the channels', EventIds.LoadGetStreamChannelError, error);
    });
    if (pending !== request) return;
    pending = undefined;
    if (!answer && reach && state.answeredText === text) return publish(Idle);
    // The rows of another search must not stand under this one's text.
    reach = answer ?? undefined;
    publish({
      ...Idle,
      answeredText: text,
      error: !answer,
      ...(!answer && { channels: state.channels && [] }),
    });
  }

  function reload(count = ChannelsPerPage, whileRunning?: Partial<ChannelListState>) {
    return take(readFromTop({ client, show, text }, count), whileRunning);
  }

  function takeEvent({ type, cid }: ChatEvent) {
    if (type === 'connection.recovered') void reload(Math.max(state.channels?.length ?? 0, ChannelsPerPage));
    if (type !== 'channel.visible' || !cid) return;
    const [first] = listedChannels(client, show, { downTo: '' }, raised);
    if (first && first.cid !== cid) raised.set(cid, `${first.rank}+`);
  }

  return {
    getState: () => state,
    subscribe: changes.listen,
    /** Follows the client until the function given back is called. */
    follow() {
      let isDue = false;
      // An answer tells of its channels one by one: they are sorted once.
      function soon() {
        if (isDue) return;
        isDue = true;
        void Promise.resolve().then(() => {
          isDue = false;
          publish();
        });
      }
      const stops = [client.subscribe(soon), client.on(takeEvent)];
      return () => {
        pending = undefined;
        stops.forEach((stop) => stop());
      };
    },
    search(newText: string) {
      text = newText;
      return reload();
    },
    reloadList: () => reload(),
    refreshList() {
      raised.clear();
      return reload(ChannelsPerPage, { refreshing: true });
    },
    async loadNextPage() {
      if (reach?.downTo && !pending)
        await take(readNextPage({ client, show, text }, reach), { loadingNextPage: true });
    },
  };
}
