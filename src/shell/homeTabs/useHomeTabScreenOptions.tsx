/*
 * Builds the options of the home tab navigator, from the icon and label of a tab to the measures
 * of the bar. The hook reads the insets and the window width while rendering, so a rotation yields
 * new ones. It returns a function that takes the overrides of a screen and gives back the callback
 * that React Navigation runs with the route.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text, fontSizes, palette, spacing } from '#/designsystem';
import { HeaderLeftSettings } from './HeaderLeftSettings';
import { HomeTabNames, type HomeTabName } from './lastScreenStore';
import { TabIcons } from './tabIcons';

/**
 * Height without the bottom inset, which the bar's style adds: an inset of 34 gives a bar of 90.
 */
const TabBarHeight = 56;
/**
 * The items are capped at this width and the side padding is reckoned from it, so both must go on
 * using the same value.
 */
const WidestTab = 120 + spacing.jb;

export function useHomeTabScreenOptions() {
  // With a WidestTab of 130, four tabs in a window of 800 leave (800 - 520) / 2 = 140 on either
  // side. At a width of 400 the result is negative, and the larger side inset wins.
  const { bottom, left, right } = useSafeAreaInsets();
  // Tabs that don't fill a wide bar would stand at its left end.
  const paddingHorizontal = Math.max(
    left,
    right,
    (useWindowDimensions().width - HomeTabNames.length * WidestTab) / 2,
  );

  // The overrides are spread last and replace whole keys: a tabBarStyle given here would drop the
  // computed height and padding, not merge with them.
  const homeTabScreenOptions =
    (overrides?: BottomTabNavigationOptions) =>
    ({ route }: { route: { name: string } }): BottomTabNavigationOptions => ({
      tabBarIcon({ focused, size, color }) {
        // The cast checks nothing. A route whose name has no entry in TabIcons would throw here.
        const Icon = TabIcons[route.name as HomeTabName][focused ? 'focused' : 'idle'];
        return <Icon size={size} color={color} />;
      },
      tabBarLabel: ({ focused, color }) => (
        <Text
          color={color}
          maxFontSizeMultiplier={1.3}
          style={[styles.label, focused && styles.focusedLabel]}
        >
          {route.name}
        </Text>
      ),
      tabBarLabelPosition: 'below-icon',
      tabBarActiveTintColor: palette.neutral[50],
      tabBarInactiveTintColor: palette.neutral[400],
      tabBarStyle: [styles.bar, { height: TabBarHeight + bottom, paddingHorizontal }],
      tabBarItemStyle: styles.item,
      tabBarBadgeStyle: styles.badge,
      headerShadowVisible: false,
      headerTitleStyle: styles.title,
      headerLeft: () => <HeaderLeftSettings />,
      ...overrides,
    });
  return { homeTabScreenOptions };
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 0, elevation: 0 },
  item: { maxWidth: WidestTab },
  label: { fontSize: 11, lineHeight: 16, fontWeight: '500' },
  focusedLabel: { fontWeight: '700' },
  badge: {
    height: 16,
    lineHeight: 12,
    fontSize: 11,
    color: palette.neutral[50],
    backgroundColor: palette.danger[500],
    borderWidth: 2,
    borderColor: palette.neutral[900],
  },
  title: { fontSize: fontSizes.lg, fontWeight: '500', color: palette.neutral[50] },
});
