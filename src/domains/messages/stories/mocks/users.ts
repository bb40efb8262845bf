/*
 * Builds the people of a chat: users, the bot, and members that wrap a user. The bot versions are
 * builders whose defaults come from the plain ones, so a field added to aChatUser or aChatMember
 * reaches them too.
 */
import { mockBuilder, placeholderPortrait } from '#/devtools/storyKit';
import type { ChannelMember, ChatUser } from '../../client/types';
import { TavroBotUserId } from '../../constants';
import { type getChannelMembers } from '../../openChannel';
import type { Open } from './parts';

export const aChatUser = mockBuilder<Open<ChatUser>>({
  id: 'user-id',
  name: 'User name',
  online: false,
  banned: false,
  avatarUrl: placeholderPortrait('user-id'),
});

export const aChatBotUser = mockBuilder(aChatUser({ id: TavroBotUserId, name: 'TAVRO' }));

export const aChatMember = mockBuilder<Open<ChannelMember>>({ user_id: 'user-id', user: aChatUser() });

export const aChatBotMember = mockBuilder(aChatMember({ user_id: TavroBotUserId, user: aChatBotUser() }));

type MemberGroups = ReturnType<typeof getChannelMembers>;

/**
 * threeMembers('other') gives the ids other-user-id-1 to other-user-id-3. Just the member's
 * user_id differs; the nested user keeps its default id.
 */
const threeMembers = (kind: string) => [1, 2, 3].map((n) => aChatMember({ user_id: `${kind}-user-id-${n}` }));

/**
 * An override replaces a whole group and leaves the others as they are.
 */
export const aGetChannelMembers = (overrides?: Partial<MemberGroups>): MemberGroups => ({
  otherMembers: threeMembers('other'),
  firstMember: aChatUser({ id: 'first-member-id' }),
  members: threeMembers('member'),
  realMembers: threeMembers('real-member'),
  ...overrides,
});
