/*
 * Holds the reactions on offer and reads from a message which of them it has. A count is taken
 * from reaction_groups if present, otherwise from the reactions held: with a total of 12 and 10
 * held it is 12. Kinds that come to 0 are dropped.
 */
import type { ChatMessage } from '../../client/types';
import { TavroAllowedReactions as Types } from '../../constants';

/**
 * The order counts: the picker, the chips and the list of people follow it.
 */
export const availableReactionData = [
  { type: Types.thumbsup, icon: '👍' },
  { type: Types.fire, icon: '🔥' },
  { type: Types.hundred, icon: '💯' },
  { type: Types.clap, icon: '👏' },
  { type: Types.horns, icon: '🤘' },
  { type: Types.thinkingFace, icon: '🤔' },
  { type: Types.rollingLaugh, icon: '🤣' },
  { type: Types.pray, icon: '🙏' },
];

/**
 * Looks just at the reactions held in latest_reactions, not at the totals.
 */
export const hasReacted = ({ latest_reactions }: ChatMessage, userId: string | undefined, type: string) =>
  latest_reactions.some((reaction) => reaction.user_id === userId && reaction.type === type);

/** In the picker's order, so that none changes its place. A kind that this application doesn't know is left out. */
export const groupReactions = ({ latest_reactions, reaction_groups }: ChatMessage) =>
  availableReactionData
    .map((kind) => ({ ...kind, reactions: latest_reactions.filter(({ type }) => type === kind.type) }))
    .map((group) => ({ ...group, count: reaction_groups?.[group.type]?.count ?? group.reactions.length }))
    .filter(({ count }) => count > 0);
