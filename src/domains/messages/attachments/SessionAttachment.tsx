/*
 * Draws a pill that joins a session by passing its address to openSessionLink.
 */
import { StyleSheet } from 'react-native';
import { palette, spacing, Text, TouchableBackgroundColor, VideoChatOutlined } from '#/designsystem';
import { useSessionLinkUrl } from '../sessions/useSessionLinkUrl';
import type { CardProps } from './card';

export function SessionAttachment({ attachment: { sessionUrl }, onLongPress }: CardProps) {
  const { openSessionLink } = useSessionLinkUrl();
  // Stands after the hook, because React needs the same hooks at each render even if the address
  // comes or goes.
  if (!sessionUrl) return null;
  return (
    <TouchableBackgroundColor
      defaultColor={palette.neutral[50]}
      pressedColor={palette.neutral[300]}
      hitSlop={spacing.xxs}
      onPress={() => openSessionLink(sessionUrl)}
      onLongPress={onLongPress}
      style={styles.pill}
    >
      <VideoChatOutlined size={24} color={palette.neutral[900]} />
      <Text color={palette.neutral[900]} style={styles.title}>
        Join Session
      </Text>
    </TouchableBackgroundColor>
  );
}

/**
 * With the icon as the tallest child, the pill is 24 high plus 2 × 5 of padding and 2 × 1 of
 * border, so 36. A radius of 18 is half of that and rounds the ends fully.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: 5,
    paddingHorizontal: spacing.md,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: palette.neutral[300],
  },
  title: { fontWeight: '500' },
});
