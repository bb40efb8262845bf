import { UnsentPosition } from './emptyState';
import type { ChatMessage, MessagePage, PageRange, Timeline } from './types';

/** News of unloaded messages only has to last as long as a request. */
const MaxOutside = 500;

export const isUnsent = (message: ChatMessage) => message.status !== 'received';

const byPosition = (a: ChatMessage, b: ChatMessage) => a.position - b.position;
const newer = (held: ChatMessage | undefined, message: ChatMessage) =>
  held && !isUnsent(held) && held.revision >= message.revision ? held : message;

const without = (messages: readonly ChatMessage[], id: string) =>
  messages.some((message) => message.id === id) ? messages.filter((message) => message.id !== id) : messages;

export const findMessage = ({ messages, outside }: Timeline, id: string) =>
  messages.find((message) => message.id === id) ?? outside.find((message) => message.id === id);

export function removeMessage(timeline: Timeline, id: string): Timeline {
  const [messages, outside] = [without(timeline.messages, id), without(timeline.outside, id)];
  return messages === timeline.messages && outside === timeline.outside
    ? timeline
    : { ...timeline, messages, outside };
}

/** For a change that the service hasn't confirmed: it never overwrites what the service has said since. */
export function amendMessage(timeline: Timeline, message: ChatMessage): Timeline {
  const isSame = (held: ChatMessage) => held.id === message.id && held.revision === message.revision;
  if (!timeline.messages.some(isSame)) return timeline;
  return { ...timeline, messages: timeline.messages.map((held) => (isSame(held) ? message : held)) };
}

export function putMessage(timeline: Timeline, message: ChatMessage): Timeline {
  const held = findMessage(timeline, message.id);
  if (newer(held, message) === held) return timeline;
  if (held?.position === message.position && timeline.messages.includes(held))
    return { ...timeline, messages: timeline.messages.map((each) => (each === held ? message : each)) };

  const rest = removeMessage(timeline, message.id);
  // What the member has just sent stays in sight while the first page loads.
  const isShown = message.position >= timeline.from || (!timeline.isLoaded && !!held && isUnsent(held));
  if (!isShown) return { ...rest, outside: [...rest.outside, message].slice(-MaxOutside) };
  // A page that was read later than this doesn't have it: it has been deleted since.
  if (!isUnsent(message) && message.revision < timeline.revision) return rest;
  return { ...rest, messages: [...rest.messages, message].sort(byPosition) };
}

/**
 * A page is the truth about its range at its revision: what it lacks there has been deleted,
 * and what is known to be newer than it stands. First load, older pages and catching up are all this one step.
 */
export function putPage(timeline: Timeline, page: MessagePage, range: PageRange): Timeline {
  const isNewest = range.before === undefined;
  const end = range.before ?? UnsentPosition;
  if (isNewest ? page.revision < timeline.revision : end < timeline.from) return timeline;

  const held = [...timeline.outside, ...timeline.messages];
  const heldById = new Map(held.map((message) => [message.id, message]));
  const standing = held.filter(
    ({ position, revision }) => position < page.from || position >= end || revision > page.revision,
  );
  const merged = new Map(standing.map((message) => [message.id, message]));
  for (const message of page.messages) merged.set(message.id, newer(heldById.get(message.id), message));

  // More has arrived than the page could hold: what was loaded no longer joins up with it.
  const leavesHole = range.since !== undefined && page.from > range.since;
  const from = leavesHole ? page.from : Math.min(timeline.from, page.from);
  const all = [...merged.values()].sort(byPosition);
  const messages = all.filter(({ position }) => position >= from);
  const isUnchanged =
    messages.length === timeline.messages.length &&
    messages.every((message, index) => message === timeline.messages[index]);

  return {
    messages: isUnchanged ? timeline.messages : messages,
    outside: all.filter(({ position }) => position < from).slice(-MaxOutside),
    isLoaded: true,
    hasOlder: from > 0,
    from,
    // What has changed in an older page since it was read may have been missed.
    revision: isNewest ? page.revision : Math.min(page.revision, timeline.revision),
    isBehind: !isNewest && timeline.isBehind,
  };
}

/** An event brings all that came before it, unless some were missed. */
export const hearOf = (timeline: Timeline, revision: number) =>
  timeline.isLoaded && !timeline.isBehind && revision > timeline.revision
    ? { ...timeline, revision }
    : timeline;

/** The message before which others may be missing. */
export const messageAfterHole = ({ isBehind, revision, messages }: Timeline) =>
  isBehind ? messages.find((message) => message.position > revision && !isUnsent(message)) : undefined;
