import type { ChatMessage } from '../client/types';

export const MaxTimeBetweenGroupedMessages = 3_600_000;

export type Row = { message: ChatMessage; startsDay: boolean; startsGroup: boolean; endsGroup: boolean };

const isShown = ({ type }: ChatMessage) => type !== 'deleted' && type !== 'system';

/** Takes messages oldest first, and gives rows newest first, as an inverted list wants them. */
export function toRows(messages: readonly ChatMessage[], hasOlder: boolean): Row[] {
  const rows: Row[] = [];
  let dateBefore: Date | undefined;

  for (const message of messages.filter(isShown)) {
    const before = rows.at(-1);
    const date = new Date(message.created_at);
    // The day of the oldest loaded message may have begun on the page before.
    const startsDay = dateBefore ? dateBefore.toDateString() !== date.toDateString() : !hasOlder;
    const goesOn =
      !startsDay &&
      before?.message.user.id === message.user.id &&
      Number(date) - Number(dateBefore) <= MaxTimeBetweenGroupedMessages;

    if (goesOn) before.endsGroup = false;
    rows.push({ message, startsDay, startsGroup: !goesOn, endsGroup: true });
    dateBefore = date;
  }
  return rows.reverse();
}
