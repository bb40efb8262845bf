/*
 * Lays out a bar of equally wide tabs over their screens and places a short indicator under the
 * active one. The width from useOwnWidth serves both as the navigator's initial layout and as the
 * basis of the indicator's offset, so the two agree. Screens are mounted when they are first
 * shown, and a change of tab isn't animated.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarGround, palette } from '#/designsystem';
import type { ScreenName } from '#/foundation/navigation';
import { clipped } from '#/platform/scrolling';
import { useOwnWidth } from '../components/useOwnWidth';

export type TopTab = { name: ScreenName; title: string; Component: ComponentType };

type Props = { tabs: readonly TopTab[]; swipeEnabled?: boolean };

const Tabs = createMaterialTopTabNavigator();
const IndicatorWidth = 60;
/**
 * Shared by the ground and the bar in front of it, which must stay equally high.
 */
const BarHeight = 48;

/**
 * The start margin of the indicator within the first tab.
 */
function indicatorOffset(tabCount: number, barWidth: number) {
  // Two tabs on a width of 400 are 200 each, which leaves (200 - 60) / 2 = 70 on either side.
  const centred = (barWidth / tabCount - IndicatorWidth) / 2;
  // With more tabs the margin has a floor: three on 400 would centre at 36.7 but get 400 / 7 - 20
  // = 37.1, while on 840 they centre at 110, above the floor of 100.
  return tabCount === 2 ? centred : Math.max(barWidth / 7 - 20, centred);
}

/** A tab that is to survive a reload in a browser needs an address in the shell's linking table. */
export function ScreenWithTabs({ tabs, swipeEnabled = false }: Props) {
  // The hook comes before the check below, so that hooks run in the same order at each drawing.
  const [width, onLayout] = useOwnWidth();
  if (tabs.length === 1) throw new Error('Are you sure you want to have only one tab?');

  return (
    <View style={styles.screen} onLayout={onLayout}>
      <BarGround height={BarHeight} />
      <Tabs.Navigator
        initialLayout={{ width }}
        style={clipped}
        screenOptions={{
          swipeEnabled,
          animationEnabled: false,
          lazy: true,
          tabBarActiveTintColor: palette.neutral[50],
          tabBarInactiveTintColor: palette.neutral[400],
          tabBarStyle: styles.bar,
          tabBarItemStyle: styles.item,
          tabBarLabelStyle: styles.label,
          tabBarIndicatorStyle: [styles.indicator, { marginStart: indicatorOffset(tabs.length, width) }],
        }}
      >
        {tabs.map(({ name, title, Component }) => (
          <Tabs.Screen key={name} name={name} component={Component} options={{ title }} />
        ))}
      </Tabs.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { height: BarHeight, backgroundColor: palette.neutral[900], elevation: 0, shadowOpacity: 0 },
  item: { paddingHorizontal: 0 },
  label: { fontSize: 14, fontWeight: 'bold', textTransform: 'none', marginHorizontal: 0 },
  indicator: { width: IndicatorWidth, height: 3, bottom: 0, backgroundColor: palette.neutral[0] },
});
