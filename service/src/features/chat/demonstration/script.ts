import { TavroBot } from '../../members';
import { toStoredMessage, type Draft, type Membership, type Role, type StoredChannel } from '../records';

export const Hour = 60;
export const Day = 24 * Hour;

/** How many minutes ago, who, what, and anything else about the message. */
export type Line = [minutesAgo: number, userId: string, text: string, more?: Partial<Draft>];

type Scene = Pick<StoredChannel, 'id' | 'type' | 'isCommunity'> & {
  data?: Partial<StoredChannel['data']>;
  members: Record<string, Role>;
  /** By user: how many of the last lines they haven't read, and how they keep the channel. */
  settings?: Record<string, Partial<Membership> & { unread?: number }>;
  lines: Line[];
};

export const botLine = (
  minutesAgo: number,
  tavroMessageType: string,
  actorId: string,
  tavroUserRole?: string,
): Line => [minutesAgo, TavroBot, '', { tavroMessageType, tavroUserRole, mentionedIds: [actorId] }];

export const reactions = (...pairs: [userId: string, type: string][]) => ({
  reactions: pairs.map(([userId, type]) => ({ userId, type })),
});

export function stage({ lines, members, settings = {}, data, ...channel }: Scene): StoredChannel {
  const now = Date.now();
  const messages = lines.map(([minutesAgo, userId, text, more], index) => {
    const time = now - minutesAgo * 60_000;
    const draft = {
      id: `${channel.id}-${index + 1}`,
      userId,
      text,
      created_at: new Date(time).toISOString(),
    };
    return toStoredMessage({ ...draft, ...structuredClone(more) }, time * 1000 + index);
  });
  for (const { parent_id, userId, created_at } of messages) {
    const parent = messages.find(({ id }) => id === parent_id);
    if (parent) Object.assign(parent, { replierIds: [...parent.replierIds, userId], updated_at: created_at });
  }

  return {
    ...channel,
    data: { created_at: messages[0]?.created_at ?? new Date(now).toISOString(), ...data },
    members: Object.entries(members).map(([userId, role]) => {
      const { unread = 0, ...own } = settings[userId] ?? {};
      return { userId, role, readUpTo: messages.at(-1 - unread)?.position ?? 0, ...own };
    }),
    messages,
  };
}
