/*
 * Two ways to draw the same stack state. One hands all routes to the native stack and changes only
 * the options of the second. The other draws the first route itself and gives the front one a
 * native stack of its own at the side, so that both are visible. Neither changes the state: they
 * rewrite only the descriptors and state passed down for drawing.
 */
import { useIsFocused } from '@react-navigation/native';
import { NativeStackView, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { BesideFocusedScreenContext, palette, useLingering, useSlide, useWindowArea } from '#/designsystem';
import { closeModalOptions } from '../commonScreenOptions';

type StackViewProps = ComponentProps<typeof NativeStackView>;
type Descriptor = StackViewProps['descriptors'][string];

/**
 * Gives a map with this one route, and the options passed in win over those the screen has set.
 */
const withOptions = (descriptor: Descriptor, options: NativeStackNavigationOptions) => ({
  [descriptor.route.key]: { ...descriptor, options: { ...descriptor.options, ...options } },
});

/** An ordinary stack, whose second screen is a modal with a close button. */
export function ModalStackView({ descriptors, ...props }: StackViewProps) {
  // While the stack holds one screen there is no second, and spreading `asModal` below adds
  // nothing.
  const second = descriptors[props.state.routes[1]?.key ?? ''];
  const asModal = second && withOptions(second, { presentation: 'containedModal', ...closeModalOptions });
  return <NativeStackView {...props} descriptors={{ ...descriptors, ...asModal }} />;
}

/** Whether the panel is open is read from the stack, so it holds whatever action changed that. */
export function SplitStackView({ widthFactor, ...props }: StackViewProps & { widthFactor: number }) {
  const { state, descriptors } = props;
  // Gives undefined for an index that the stack doesn't have, so callers need no check of the
  // length.
  const descriptorAt = (index: number) => descriptors[state.routes[index]?.key ?? ''];
  const isOpen = state.index > 0;
  // On closing, the descriptor leaves the state at once, while the panel still has to slide out.
  // The lingering value keeps its content drawn meanwhile.
  const side = useLingering(isOpen ? descriptorAt(state.index) : undefined);

  const { width } = useWindowArea();
  // The line where the two halves meet, counted from the left. On a width of 1000 with a factor of
  // 0.3 it slides between 1000 when closed and 700 when open.
  const edge = useSlide(isOpen ? width * (1 - widthFactor) : width);
  // Both styles read the same value, so the main screen shrinks exactly as the panel comes in and
  // no gap opens between them.
  const mainStyle = useAnimatedStyle(() => ({ width: edge.get() }));
  const sideStyle = useAnimatedStyle(() => ({ transform: [{ translateX: edge.get() }] }));

  return (
    <View style={styles.row}>
      <Animated.View style={mainStyle}>
        <BesideFocusedScreenContext value={useIsFocused()}>
          {descriptorAt(0)?.render()}
        </BesideFocusedScreenContext>
      </Animated.View>
      <Animated.View
        aria-hidden={!isOpen}
        style={[styles.side, { width: `${widthFactor * 100}%` }, sideStyle]}
      >
        {side && (
          // A stack of this one screen draws its header from its options, as it would anywhere else.
          <NativeStackView
            {...props}
            state={{ ...state, index: 0, routes: [side.route], preloadedRoutes: [] }}
            descriptors={withOptions(side, {
              // These override the screen's own options: beside the main screen there is nothing
              // to go back to, and the slide already moves the panel.
              headerLeft: () => null,
              headerBackVisible: false,
              animation: 'none',
            })}
          />
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  side: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    borderLeftWidth: 1,
    borderLeftColor: palette.neutral[800],
  },
});
