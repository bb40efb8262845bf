/*
 * Draws a title with an optional line beneath it, each cut to one line, and fades them in. The
 * block's width follows the window, so a rotation measures it anew.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { fadeIn, spacing, Text } from '#/designsystem';

/**
 * Taken off the window's width once, for both sides of the centred title together.
 */
const RoomForButtons = 2 * spacing.jb + spacing.xs;

/** The title of a header whose `headerTitleAlign` is "center". */
export function HeaderWithSubtitle({ title, subtitle }: { title?: string; subtitle?: string }) {
  const { width } = useWindowDimensions();
  return (
    <Animated.View style={[styles.block, { maxWidth: width - RoomForButtons }, fadeIn(1000)]}>
      {!!title && (
        <Text role="heading" size="lg" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
      {!!subtitle && (
        <Animated.View style={fadeIn(300)}>
          <Text size="sm" contrast="low" numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        </Animated.View>
      )}
    </Animated.View>
  );
}

/**
 * Without pointer events the block lets touches through to whatever lies under it.
 */
const styles = StyleSheet.create({
  block: { pointerEvents: 'none' },
  title: { fontWeight: '500', lineHeight: 24, textAlign: 'center' },
  subtitle: { lineHeight: 18, textAlign: 'center' },
});
