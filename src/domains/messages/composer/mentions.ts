import type { ChatUser } from '../client/types';
import { TavroBotUserId } from '../constants';

export const MentionsLimit = 25;
export const LimitOfSuggestions = 20;

/** What has been typed after an "@", and where it stands in the text, the sign included. */
type MentionQuery = { search: string; start: number; end: number };

/** Where the cursor stands after a change. A field reports its selection later than its text, or earlier. */
export function cursorAfterChange(before: string, after: string) {
  const shorter = Math.min(before.length, after.length);
  let [head, tail] = [0, 0];
  while (head < shorter && before[head] === after[head]) head++;
  while (head + tail < shorter && before.at(-1 - tail) === after.at(-1 - tail)) tail++;
  return after.length - tail;
}

/** A name may hold one blank. The sign inside a word, as in a mail address, starts nothing. */
export function findMentionQuery(text: string, cursor: number): MentionQuery | undefined {
  const start = text.slice(0, cursor).lastIndexOf('@');
  if (start < 0 || /\S/.test(text[start - 1] ?? '')) return undefined;
  const search = text.slice(start + 1, cursor);
  return /^(\S+ ?\S{0,30})?$/.test(search.slice(0, 100)) ? { search, start, end: cursor } : undefined;
}

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

export const suggestUsers = (users: ChatUser[], search: string) =>
  users
    .filter(({ id, name, banned }) => name && !banned && id !== TavroBotUserId)
    .filter(({ name }) => ` ${plain(name ?? '')}`.includes(` ${plain(search)}`))
    .slice(0, LimitOfSuggestions);

export function insertMention(text: string, { start, end }: MentionQuery, { name }: ChatUser) {
  const head = `${text.slice(0, start)}@${name} `;
  return { text: head + text.slice(end).replace(/^ /, ''), cursor: head.length };
}

/** Each once. Whose name has been deleted from the text is no longer mentioned. */
export const mentionedIn = (text: string, users: readonly ChatUser[]) =>
  users.filter(
    ({ id, name }, index) => text.includes(`@${name}`) && users.findIndex((user) => user.id === id) === index,
  );
