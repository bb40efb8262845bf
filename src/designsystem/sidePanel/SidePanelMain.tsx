import { useLayoutEffect, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { isLargeScreen } from '../layout';
import {
  SIDE_PANEL_ANIMATION_DURATION,
  usePanelWidth,
  useSidePanelViewContext,
} from './SidePanelViewProvider';
import { useSlide } from './useSlide';

export function SidePanelMain({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const { activeSidePanel, setActiveSidePanelAfterAnimation } = useSidePanelViewContext();
  const panelWidth = usePanelWidth();
  const room = useSlide(activeSidePanel && isLargeScreen ? panelWidth : 0);
  const besidePanel = useAnimatedStyle(() => ({ marginRight: room.get() }));

  // A timer, because from one panel to another the width stays, and an animation to the same width ends at once.
  useLayoutEffect(() => {
    const settle = () => setActiveSidePanelAfterAnimation(activeSidePanel);
    const timer = setTimeout(settle, SIDE_PANEL_ANIMATION_DURATION);
    return () => {
      clearTimeout(timer);
      settle();
    };
  }, [activeSidePanel, setActiveSidePanelAfterAnimation]);

  return (
    <Animated.View
      aria-hidden={Boolean(activeSidePanel) && !isLargeScreen}
      style={[{ flex: 1 }, style, besidePanel]}
    >
      {children}
    </Animated.View>
  );
}
