/*
 * Draws a chip with a count for each kind of reaction on a message. The groups arrive sorted and
 * counted, and the viewer's own are marked. Whether the handlers carry toggleReaction decides what
 * a press does and how the chip presents itself to assistive technology: as a checkbox with it, as
 * a plain button without.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { getTransparentColor, palette, spacing, Text } from '#/designsystem';
import { onSecondaryClick } from '#/platform/secondaryClick';
import type { ChatMessage } from '../../client/types';
import type { MessageHandlers } from '../handlers';
import { groupReactions, hasReacted } from './reactions';
import { ReactionWrapper } from './ReactionWrapper';

type Props = { message: ChatMessage; isRightAlignment: boolean; handlers: MessageHandlers };

/** A press joins a reaction or takes it back; a long press tells who gave it, as a press does for a mere reader. */
export function ReactionList({ message, isRightAlignment, handlers }: Props) {
  const groups = groupReactions(message);
  // Returning no view also avoids the list's top padding under messages without reactions.
  if (!groups.length) return null;

  // Held in a constant so that the check for its presence still counts inside the press callback.
  // It is called detached from the handlers, so an implementation must not rely on "this".
  const { toggleReaction } = handlers;
  // Opens the message menu without entries, which makes it list the people.
  const showWho = () => handlers.openReactions(message);
  return (
    <View style={[styles.list, isRightAlignment && styles.right]}>
      {groups.map(({ type, icon, count }) => {
        // Sets the chip's colours for readers too, whereas aria-checked stays undefined for them
        // because a button has no checked state.
        const isOwn = hasReacted(message, handlers.currentUserId, type);
        return (
          <Pressable
            key={type}
            role={toggleReaction ? 'checkbox' : 'button'}
            aria-checked={toggleReaction && isOwn}
            aria-label={`${icon} ${count}`}
            hitSlop={{ top: spacing.xs, bottom: spacing.xs }}
            onPress={toggleReaction ? () => toggleReaction(message, type) : showWho}
            onLongPress={showWho}
            {...onSecondaryClick(showWho)}
            style={[styles.chip, isOwn && styles.ownChip]}
          >
            <ReactionWrapper icon={icon} height={14} />
            <Text size="sm" selectable={false} color={isOwn ? palette.primary[300] : palette.neutral[300]}>
              {count}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The radius of 14 is half the minimum height of 28, which gives a chip round ends. The press area
 * reaches beyond that height through hitSlop.
 */
const styles = StyleSheet.create({
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    maxWidth: '100%',
    gap: spacing.xxs,
    paddingTop: spacing.xxs,
  },
  right: { justifyContent: 'flex-end' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    minHeight: 28,
    paddingHorizontal: spacing.xs,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: palette.neutral[800],
    backgroundColor: palette.neutral[900],
  },
  ownChip: {
    borderColor: palette.primary[700],
    backgroundColor: getTransparentColor(palette.primary[500], 0.16),
  },
});
