/*
 * Draws the bottom sheet for one message from the data in its store. The sender, date and first
 * line of text come first, then the reaction picker where reacting is allowed, then either the
 * actions or the list of who reacted. Picks and actions alike go through one function, which
 * accepts a single choice and closes the sheet.
 */
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BottomSheetKeys,
  BottomSheetModal,
  BottomSheetScrollViewDynamicHeight,
  dismissBottomSheet,
  palette,
  spacing,
  Text,
  TouchableBackgroundColor,
} from '#/designsystem';
import { formatDate } from '#/foundation/text';
import { ReactionPicker } from '../reactions/ReactionPicker';
import { hasReacted } from '../reactions/reactions';
import { UserReactions } from '../reactions/UserReactions';
import { useMessageMenuSheet, type MenuEntry, type MessageMenuData } from './messageMenuStore';

export function MessageMenu() {
  // openCount is the content's key: when it changes, MenuContent is mounted afresh and hasChosen
  // is false again. Without that, content that stayed mounted after one choice would ignore the
  // next.
  const { sheet, data, openCount } = useMessageMenuSheet();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetModal {...sheet} accessibilityLabel="Message actions" isScrollable>
      <BottomSheetScrollViewDynamicHeight
        snapPoints={[height * 0.9]}
        contentContainerStyle={[styles.sheet, { paddingBottom: bottom }]}
      >
        {data && <MenuContent key={openCount} {...data} />}
      </BottomSheetScrollViewDynamicHeight>
    </BottomSheetModal>
  );
}

/**
 * Missing entries bring up the list of who reacted, whereas an empty array shows no rows at all.
 * The picker needs both onReact and a message with the status "received", so a failed or unsent
 * one can't be reacted to.
 */
function MenuContent({ message, entries, currentUserId, onReact }: MessageMenuData) {
  // The sheet still takes presses while it slides out.
  const hasChosen = useRef(false);
  // atOnce runs before the sheet closes, so a reaction doesn't wait for the slide. afterwards runs
  // once the dismissal has resolved, because an action such as deleting opens a confirmation sheet
  // of its own.
  async function choose({ atOnce, afterwards }: { atOnce?: () => void; afterwards?: () => unknown }) {
    // A ref changes immediately, while state would still hold the old value for a second press
    // that comes before the next draw.
    if (hasChosen.current) return;
    // Has to be set before the await, or presses during the dismissal would pass the check above.
    hasChosen.current = true;
    atOnce?.();
    await dismissBottomSheet(BottomSheetKeys.MESSAGE_MENU);
    afterwards?.();
  }

  return (
    <View style={styles.content}>
      <View style={styles.subject}>
        <Text size="sm" contrast="low" numberOfLines={1}>
          {[message.user.name, formatDate(message.created_at, 'MMM D, hh:mm A')].filter(Boolean).join(' · ')}
        </Text>
        {!!message.text && <Text numberOfLines={1}>{message.text}</Text>}
      </View>
      {onReact && message.status === 'received' && (
        <ReactionPicker
          isChosen={(type) => hasReacted(message, currentUserId, type)}
          onPick={(type) => void choose({ atOnce: () => onReact(type) })}
        />
      )}
      <View style={styles.list}>
        {entries?.map((entry) => (
          <EntryRow key={entry.title} {...entry} action={() => choose({ afterwards: entry.action })} />
        )) ?? <UserReactions message={message} />}
      </View>
    </View>
  );
}

function EntryRow({ title, Icon, isDestructive, action }: MenuEntry) {
  // Undefined leaves the title in the text's default colour, while the icon falls back to a grey
  // of its own.
  const danger = isDestructive ? palette.danger[500] : undefined;
  return (
    <TouchableBackgroundColor pressedColor={palette.neutral[700]} onPress={action} style={styles.entry}>
      <Icon size={24} color={danger ?? palette.neutral[300]} />
      <Text color={danger} style={styles.title}>
        {title}
      </Text>
    </TouchableBackgroundColor>
  );
}

/**
 * The sheet has no side padding. The subject and the entries bring their own, so an entry's
 * pressed colour and the list's top border run from edge to edge.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0, paddingTop: spacing.xxs },
  content: { gap: spacing.sm, paddingBottom: spacing.xs },
  subject: { paddingHorizontal: spacing.xl },
  list: { paddingTop: spacing.xxs, borderTopWidth: 1, borderTopColor: palette.neutral[700] },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.xl,
  },
  title: { fontSize: 16 },
});
