/*
 * Composes the sign-in screen from a scrolling part, with logo, headline and card slider, and a
 * footer that stays in place beneath it. The window's size decides the spacing and the size of
 * logo and headline. The top inset is applied here to the scrolling content, while the bottom one
 * is left to the footer.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, type ComponentType } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text, fadeIn, palette, spacing, useBreakpoint } from '#/designsystem';
import { AnimatedLogo } from '../components/AnimatedLogo';
import { AuthFooter } from '../components/AuthFooter';
import { GradientCardSlider } from '../components/GradientCardSlider';

/** The developer tools lie above this floor, so their button is handed in. */
type Props = { FloatingButton: ComponentType };

/** Below this height the usual room would push the slider's dots, the only sign of more cards, under the footer. */
const LowWindow = 620;

/**
 * FloatingButton should keep its identity between renders: a new function each time would defeat
 * memo and mount the button afresh.
 */
export const SignInScreen = memo(function SignInScreen({ FloatingButton }: Props) {
  const { height, isBreakpointMatch } = useBreakpoint();
  // A breakpoint matches in windows up to its size, so wide means that 'lg' does not match.
  const isWide = !isBreakpointMatch('lg');
  // One value feeds the gap, the top and bottom padding and the title's margin, so a window 600
  // high loses all of them together, while one of exactly 620 keeps them.
  const air = height < LowWindow ? 0 : spacing.md;
  // Screens stay mounted under others in a stack, so the status bar gives up its transparency once
  // this one loses focus.
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();

  // FloatingButton is a sibling of the ScrollView, so it does not scroll along, and their shared
  // parent ends where the footer begins.
  return (
    <Animated.View exiting={FadeOut} style={[styles.screen, fadeIn(300)]}>
      <StatusBar backgroundColor={isFocused ? 'transparent' : palette.neutral[900]} />
      <View style={styles.screen}>
        <ScrollView
          contentContainerStyle={[styles.content, { gap: air, paddingTop: top + air, paddingBottom: air }]}
        >
          <View style={styles.header}>
            <AnimatedLogo size={isWide ? 140 : 100} />
            <Text
              size={isWide ? 'xxl' : 'xl'}
              accessibilityRole="header"
              style={[styles.title, { marginTop: air }]}
            >
              Sign up for FREE!
            </Text>
            <Text size="lg" contrast="low" style={styles.subtitle}>
              Create, produce and distribute your best work.
            </Text>
          </View>
          <GradientCardSlider />
        </ScrollView>
        <FloatingButton />
      </View>
      <AuthFooter />
    </Animated.View>
  );
});

/**
 * Growing instead of a fixed height lets short content spread over a tall window and long content
 * scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-evenly' },
  header: { alignItems: 'center', gap: spacing.xs },
  title: { fontWeight: '700' },
  subtitle: { maxWidth: 250, textAlign: 'center' },
});
