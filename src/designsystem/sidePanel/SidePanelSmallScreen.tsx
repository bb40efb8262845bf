/*
 * Shows one named side panel as a layer over the whole window, sliding up from the bottom edge and
 * back down. The provider's `activeSidePanel` decides whether the panel is active, and the layer
 * stays mounted for the length of the slide after that ends. Inside, a measured anchor places the
 * cover over the window and one shared offset drives the movement. The close button only calls the
 * owner's `onCloseSidePanel`, so the panel leaves once the owner changes the active name.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TouchableIcon } from '../buttons';
import { CloseOutlined } from '../icons';
import { useWindowArea } from '../layout';
import { useBlockBackHandler } from '../modal/useBlockBackHandler';
import { Text } from '../text';
import { palette, spacing } from '../tokens';
import { size, useSidePanelViewContext, type SidePanelProps } from './SidePanelViewProvider';
import { useLingering } from './useLingering';
import { useSlide } from './useSlide';

export function SidePanelSmallScreen(props: SidePanelProps) {
  const isActive = useSidePanelViewContext().activeSidePanel === props.name;
  // `false` would count as a value to linger on, so an inactive panel passes `undefined`. One that
  // was never active then draws nothing, while one just closed yields its last `true` until the
  // timer clears it.
  const isDrawn = useLingering(isActive || undefined);
  return isDrawn ? <Layer {...props} isActive={isActive} /> : null;
}

/**
 * A native window would hide the toasts, sheets and dialogs that the panel raises. So the layer stays in
 * the screen, and reaches out from wherever its parent lies to the corner of the window.
 */
function useWindowCover() {
  const { x, y, width, height } = useWindowArea();
  // When the phone is turned, they follow the window's size, and move the parent once more.
  const insets = useSafeAreaInsets();
  const anchor = useRef<View>(null);
  const [corner, setCorner] = useState({ left: 0, top: 0 });
  // With the window area at y 0 and the anchor measured at top 90, `corner.top` becomes -90, which
  // lifts the cover to the window's upper edge.
  useLayoutEffect(
    () => anchor.current?.measureInWindow((left, top) => setCorner({ left: x - left, top: y - top })),
    [x, y, width, height, insets],
  );
  return [anchor, { ...corner, width, height }] as const;
}

function Layer({ title, style, children, isActive }: SidePanelProps & { isActive: boolean }) {
  const { onCloseSidePanel } = useSidePanelViewContext();
  const { top, bottom, left, right } = useSafeAreaInsets();
  const [anchor, cover] = useWindowCover();
  // In a window 800 high the layer mounts at 800, just below the cover, and slides to 0; closing
  // turns the target back to 800.
  const offset = useSlide(isActive ? 0 : cover.height, cover.height);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  useBlockBackHandler();

  // The anchor is the cover's sibling, so moving the cover does not shift what is measured.
  // `collapsable={false}` keeps its native view, which Android could otherwise flatten away.
  return (
    <>
      <View ref={anchor} collapsable={false} style={styles.anchor} />
      <View style={[styles.window, cover]}>
        <Animated.View
          role="dialog"
          aria-label={title}
          style={[
            styles.layer,
            { paddingTop: top, paddingBottom: bottom, paddingLeft: left, paddingRight: right },
            slide,
          ]}
        >
          <View style={styles.header}>
            <Text size="lg" role="heading" style={styles.title}>
              {title}
            </Text>
            <TouchableIcon
              accessibilityLabel="Close"
              Icon={CloseOutlined}
              size={size.sm}
              color={palette.neutral[50]}
              onPress={() => onCloseSidePanel()}
              style={styles.close}
            />
          </View>
          <View style={[styles.content, style]}>{children}</View>
        </Animated.View>
      </View>
    </>
  );
}

/**
 * `overflow: 'hidden'` clips the layer while it is shifted down, and `box-none` lets touches
 * through where the sliding layer does not reach.
 */
const styles = StyleSheet.create({
  anchor: { position: 'absolute', top: 0, left: 0 },
  window: { position: 'absolute', overflow: 'hidden', pointerEvents: 'box-none' },
  layer: { flex: 1, backgroundColor: palette.neutral[900] },
  header: { minHeight: size.sm, marginVertical: spacing.xs, justifyContent: 'center' },
  title: { textAlign: 'center', marginHorizontal: size.md },
  close: { position: 'absolute', top: 0, left: spacing.xs },
  content: { flex: 1 },
});
