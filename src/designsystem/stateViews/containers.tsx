/*
 * Arranges a state view: an outer block that fades in, a header for the words, and a row of space
 * for the buttons. Whether there is a button steers the outer two. With one, the block spreads its
 * children apart and the header scrolls; without one, everything is centred.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { fadeIn } from '../layout';
import { spacing } from '../tokens';

type ContainerProps = PropsWithChildren<{
  animatedPaddingBottom?: ComponentProps<typeof Animated.View>['style'];
  shouldButtonBeRendered?: boolean;
  isButtonFullWidth?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}>;

export function GenericStateContainer({
  animatedPaddingBottom,
  shouldButtonBeRendered,
  isButtonFullWidth,
  containerStyles,
  children,
}: ContainerProps) {
  // Later styles win: `containerStyles` can replace the base look and the keyboard padding, but
  // not `justifyContent`, nor the stretching of a full-width button.
  return (
    <Animated.View
      style={[
        styles.block,
        fadeIn(250),
        animatedPaddingBottom,
        containerStyles,
        { justifyContent: shouldButtonBeRendered ? 'space-between' : 'center' },
        shouldButtonBeRendered && isButtonFullWidth && styles.stretched,
      ]}
    >
      {children}
    </Animated.View>
  );
}

type HeaderProps = PropsWithChildren<{
  shouldButtonBeRendered?: boolean;
  isWithIcon?: boolean;
  headerStyles?: StyleProp<ViewStyle>;
}>;

export function GenericStateHeaderContainer({
  shouldButtonBeRendered,
  isWithIcon,
  headerStyles,
  children,
}: HeaderProps) {
  // With an icon and no button the margins are `spacing.xs` above and 100 below; with a button and
  // no icon, 100 above and 0 below. A `marginTop` in `headerStyles` still wins, as it comes later.
  const margins = {
    marginTop: isWithIcon ? spacing.xs : 100,
    marginBottom: shouldButtonBeRendered ? 0 : 100,
  };
  // `handled` lets a link in the scrolled header take its press while the keyboard is up, instead
  // of the first tap only closing the keyboard.
  return (
    <Animated.View style={[styles.header, fadeIn(250), margins, headerStyles]}>
      {shouldButtonBeRendered ? (
        // Large text or a low window would otherwise push the words under the buttons.
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.scroller}
          contentContainerStyle={styles.scrolled}
        >
          {children}
        </ScrollView>
      ) : (
        children
      )}
    </Animated.View>
  );
}

export function GenericStateButtonContainer({ children }: PropsWithChildren) {
  return <View style={styles.buttons}>{children}</View>;
}

// They grow from the size of their content, so they also stand in a list, whose height is open.
const styles = StyleSheet.create({
  block: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    alignSelf: 'center',
    marginHorizontal: spacing.md,
    maxWidth: '100%',
  },
  stretched: { alignSelf: 'stretch' },
  header: { flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center', maxWidth: '100%' },
  scroller: { flexGrow: 0, maxWidth: '100%', marginBottom: spacing.xl },
  scrolled: { alignItems: 'center' },
  buttons: { width: '100%', alignItems: 'center', bottom: spacing.md },
});
