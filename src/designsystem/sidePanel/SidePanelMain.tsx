import { useLayoutEffect, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { isLargeScreen } from '../layout';
import {
  SIDE_PANEL_ANIMATION_DURATION,
  usePanelWidths,
  useSidePanelViewContext,
} from './SidePanelViewProvider';
import { useSlide } from './useSlide';

export function SidePanelMain({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const { activeSidePanel, setActiveSidePanelAfterAnimation } = useSidePanelViewContext();
  const { windowWidth, panelWidth } = usePanelWidths();
  const width = useSlide(activeSidePanel && isLargeScreen ? windowWidth - panelWidth : windowWidth);
  const animatedWidth = useAnimatedStyle(() => ({ width: width.get() }));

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
    <Animated.View aria-hidden={Boolean(activeSidePanel) && !isLargeScreen} style={[style, animatedWidth]}>
      {children}
    </Animated.View>
  );
}
