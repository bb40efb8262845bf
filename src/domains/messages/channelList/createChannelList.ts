import { settled } from '#/foundation/async';
import { createEmitter } from '#/foundation/events/createEmitter';
import { EventIds, log } from '#/foundation/logging';
import type { Channel, ChatClient, ChatEvent } from '../client/types';
import type { ListKind } from './channelFilter';
import { channelOf, listedChannels, type Reach } from './listedChannels';
import { ChannelsPerPage, readFromTop, readNextPage } from './readPages';

type ChannelListState = {
  /** Absent until the first answer. */
  channels?: readonly Channel[];
  /** The search text that `channels` and `error` answer. */
  answeredText?: string;
  error: boolean;
  hasNextPage: boolean;
  loadingNextPage: boolean;
  hasNextPageFailed: boolean;
  refreshing: boolean;
};

const Idle = { loadingNextPage: false, hasNextPageFailed: false, refreshing: false };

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
  /** Counts the readings from the top: a new one ends the tries of the one before. */
  let turn = 0;
  /** The list tells only once that its end was reached, and another request may run then, or come between. */
  let isNextPageOwed = false;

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

  /** Rejects when the request has failed and still counts. */
  async function take(request: Promise<Reach>, whileRunning?: Partial<ChannelListState>) {
    pending = request;
    publish({ ...Idle, ...whileRunning });
    try {
      const answer = await request;
      if (pending !== request) return;
      pending = undefined;
      reach = answer;
      publish({ ...Idle, answeredText: text, error: false });
    } catch (error) {
      if (pending !== request) return;
      pending = undefined;
      log.warn('Failed to load the channels', EventIds.LoadGetStreamChannelError, error);
      tellFailure();
      throw error;
    }
    if (whileRunning?.loadingNextPage) isNextPageOwed = false;
    if (isNextPageOwed) void loadNextPage();
  }

  function tellFailure() {
    if (reach && state.answeredText === text)
      return publish({ ...Idle, hasNextPageFailed: isNextPageOwed && !!reach.downTo });
    // The rows of another search must not stand under this one's text.
    reach = undefined;
    publish({ ...Idle, answeredText: text, error: true, channels: state.channels && [] });
  }

  async function loadNextPage() {
    isNextPageOwed = !!reach?.downTo;
    if (reach?.downTo && !pending)
      await settled(take(readNextPage({ client, show, text }, reach), { loadingNextPage: true }));
  }

  /** Resolves after the first try; the others run unseen. */
  function reload(count = ChannelsPerPage, whileRunning?: Partial<ChannelListState>) {
    const ownTurn = ++turn;
    return new Promise<void>((resolve) => {
      let shown = whileRunning;
      const read = async () => {
        if (ownTurn !== turn) return;
        const reading = take(readFromTop({ client, show, text }, count), shown);
        shown = undefined;
        await reading.finally(resolve);
      };
      void client.keepTrying(read).then(resolve, resolve);
    });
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
        turn++;
        stops.forEach((stop) => stop());
      };
    },
    search(newText: string) {
      text = newText;
      isNextPageOwed = false;
      return reload();
    },
    reloadList: () => reload(),
    refreshList() {
      raised.clear();
      isNextPageOwed = false;
      return reload(ChannelsPerPage, { refreshing: true });
    },
    loadNextPage,
  };
}
