import type { ChannelScope } from '../session';
import type { ChannelRecord } from '../types';

export function createReading({ session, cid, path, state, dispatch }: ChannelScope, onChange: () => void) {
  let readers = 0;
  const viewedTracks: string[] = [];
  let isMarking = false;
  /** A muted channel counts nothing as unread, and must not once it is unmuted. */
  let markedUpTo: string | undefined;

  async function markRead() {
    if (readers === 0) return;
    const { channel } = await session.request<{ channel: ChannelRecord }>('POST', `${path}/read`);
    dispatch({ type: 'recordReceived', record: channel });
  }

  function markIfNeeded() {
    const { unreadCount, isMuted, latestMessage } = state();
    const isNeeded = readers > 0 && (unreadCount > 0 || isMuted) && latestMessage?.id !== markedUpTo;
    if (!isNeeded || isMarking) return;
    isMarking = true;
    markedUpTo = latestMessage?.id;
    void session.keepTrying(markRead).then(() => {
      isMarking = false;
      markIfNeeded();
    });
  }

  function catchUp() {
    markedUpTo = undefined;
    markIfNeeded();
  }

  function startReading() {
    readers++;
    onChange();
    catchUp();
    const unsubscribe = session.store.subscribe(markIfNeeded);
    return () => {
      unsubscribe();
      readers--;
      onChange();
    };
  }

  function startReadingComments(assetId: string) {
    viewedTracks.push(assetId);
    onChange();
    return () => {
      viewedTracks.splice(viewedTracks.indexOf(assetId), 1);
      onChange();
    };
  }

  /** What of the channel is in front of the member. */
  const places = () => [...(readers > 0 ? [cid] : []), ...viewedTracks.map((id) => `${cid}/${id}`)];

  return { startReading, startReadingComments, catchUp, places };
}
