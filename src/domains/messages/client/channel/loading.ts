import { timelineOf } from '../emptyState';
import { messagePath, type ChannelScope } from '../session';
import { isFinalRefusal, isNotFound } from '../transport';
import type { ChannelRecord, MessagePage, PageRange } from '../types';

const PageSize = 40;
/** When more than this has arrived during a gap, the list starts anew from the newest. */
const MaxMissed = 500;

type PageAnswer = MessagePage & { channel: ChannelRecord };

export function createLoading({ session, path, state, dispatch }: ChannelScope) {
  /** The threads that are kept current; `undefined` is the channel itself. */
  const watched = new Set<string | undefined>();
  const loadingOlder = new Map<string | undefined, Promise<void>>();
  /** Only opening a community channel joins it: catching up must not undo a leave. */
  let mayJoin = false;

  async function load(parentId: string | undefined, rangeNow: () => PageRange) {
    const { range, answer } = await session.readCurrent(async () => {
      const asked = rangeNow();
      const request = parentId
        ? session.request<PageAnswer>('GET', `${messagePath(parentId)}/replies`, asked)
        : session.request<PageAnswer>('POST', `${path}/query`, { ...asked, join: mayJoin });
      return { range: asked, answer: await request };
    });
    if (!watched.has(parentId)) return;
    mayJoin = false;
    dispatch(
      { type: 'recordReceived', record: answer.channel },
      { type: 'pageReceived', page: answer, range, parentId },
    );
  }

  const loadNewest = (parentId: string | undefined) =>
    load(parentId, () => {
      const { isLoaded, from, messages } = timelineOf(state(), parentId);
      return isLoaded ? { since: from, limit: messages.length + MaxMissed } : { limit: PageSize };
    });

  async function refresh(parentId: string | undefined) {
    try {
      await loadNewest(parentId);
    } catch (error) {
      if (!parentId || !isNotFound(error)) throw error;
      if (watched.delete(parentId)) dispatch({ type: 'messageDeleted', id: parentId });
    }
  }

  const keepLoading = (parentId: string | undefined) => void session.keepTrying(() => refresh(parentId));

  async function watch(parentId?: string) {
    if (watched.has(parentId) && timelineOf(state(), parentId).isLoaded) return;
    watched.add(parentId);
    mayJoin ||= !parentId;
    try {
      await loadNewest(parentId);
    } catch (error) {
      if (isFinalRefusal(error)) watched.delete(parentId);
      else keepLoading(parentId);
      throw error;
    }
  }

  async function loadOlderMessages(parentId?: string) {
    if (!timelineOf(state(), parentId).hasOlder) return;
    if (!loadingOlder.has(parentId)) {
      const older = load(parentId, () => ({ before: timelineOf(state(), parentId).from, limit: PageSize }));
      loadingOlder.set(
        parentId,
        older.finally(() => loadingOlder.delete(parentId)),
      );
    }
    await loadingOlder.get(parentId);
  }

  return {
    watch,
    loadOlderMessages,
    catchUp: () => watched.forEach(keepLoading),
    loseAccess() {
      watched.clear();
      mayJoin = false;
      dispatch({ type: 'accessLost', userId: session.store.get().user?.id ?? '' });
    },
  };
}
