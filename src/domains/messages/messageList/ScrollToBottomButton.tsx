/*
 * Floats a round arrow button in the bottom right corner of its parent, with a badge that counts
 * unseen messages.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { fadeIn, outlined, palette, spacing, Text, TouchableBackgroundColor, withIcon } from '#/designsystem';
import { MessagesTheme } from '../MessagesTheme';

/**
 * Made once at module level, because a component type created during render would be mounted anew
 * each time.
 */
const ArrowDown = withIcon(outlined('<path d="M12 5v14m-6-6 6 6 6-6"/>'), 'ArrowDown');

/**
 * A count of 0 gives no badge, 99 shows as 99 and 100 as 99+, while the label still reads out 100.
 * The comparison with 0 matters: a bare 0 would be rendered as text outside a Text.
 */
export function ScrollToBottomButton({ unseenCount, onPress }: { unseenCount: number; onPress: () => void }) {
  return (
    <Animated.View style={[styles.place, fadeIn(150)]}>
      <TouchableBackgroundColor
        aria-label={unseenCount ? `Scroll to bottom, ${unseenCount} new` : 'Scroll to bottom'}
        defaultColor={MessagesTheme.scrollToBottomButton.backgroundColor}
        pressedColor={palette.neutral[700]}
        onPress={onPress}
        style={styles.button}
      >
        <ArrowDown size={22} />
        {unseenCount > 0 && (
          <Text size="sm" color={palette.neutral[1000]} style={styles.count}>
            {unseenCount > 99 ? '99+' : unseenCount}
          </Text>
        )}
      </TouchableBackgroundColor>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: spacing.md, bottom: spacing.md },
  button: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  count: {
    position: 'absolute',
    top: -10,
    minWidth: 20,
    paddingHorizontal: 6,
    borderRadius: 10,
    fontWeight: '700',
    textAlign: 'center',
    backgroundColor: palette.primary[500],
  },
});
