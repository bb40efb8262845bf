import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Text } from '../text';
import { palette, spacing } from '../tokens';
import { usePanelWidth, useSidePanelViewContext, type SidePanelProps } from './SidePanelViewProvider';
import { useSlide } from './useSlide';

export function SidePanelLargeScreen(props: SidePanelProps) {
  const { activeSidePanel, activeSidePanelAfterAnimation } = useSidePanelViewContext();
  const isDrawn = props.name === activeSidePanel || props.name === activeSidePanelAfterAnimation;
  return isDrawn ? <Panel {...props} /> : null;
}

function Panel({ name, title, style, children }: SidePanelProps) {
  const { activeSidePanel, activeSidePanelAfterAnimation } = useSidePanelViewContext();
  const panelWidth = usePanelWidth();
  // The first panel slides in beside the narrowing main area; a later one covers it at once.
  const offset = useSlide(activeSidePanel ? 0 : panelWidth, activeSidePanelAfterAnimation ? 0 : panelWidth);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <Animated.View
      role="region"
      aria-label={title}
      style={[styles.panel, { width: panelWidth, zIndex: name === activeSidePanel ? 2 : 1 }, slide]}
    >
      <Text size="lg" role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={[styles.content, style]}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    borderLeftWidth: 1,
    borderLeftColor: palette.neutral[600],
    backgroundColor: palette.neutral[900],
  },
  title: { textAlign: 'center', marginVertical: spacing.sm },
  content: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
});
