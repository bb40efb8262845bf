/*
 * Shows a side panel navigator with one main page and two side pages, whose behaviour can be
 * switched from the story's controls. The main page navigates to the side pages by name, and each
 * of those goes back by itself. The controls reach the navigator through its config at each
 * drawing, so the same stack can change its layout while a side page is open.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, isLargeScreen, palette, spacing, Text } from '#/designsystem';
import { CenterViewDecorator, NavigationDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { createSidePanelNavigator } from './createSidePanelNavigator';

/**
 * The story's controls, which `render` turns into the navigator's config.
 */
type Args = { sidePanelEnabled: boolean; widthFactor: number };
/**
 * None of the pages takes parameters, so `navigate` needs only a name.
 */
type Screens = Record<'Main' | 'SidePanel1' | 'SidePanel2', undefined>;

/**
 * Made once, outside any component: a navigator created while drawing would be a new component
 * type each time, and its screens would lose their state.
 */
const Stack = createSidePanelNavigator<Screens>();

export default {
  title: 'Core/Navigators/SidePanelNavigator',
  // A navigation of its own keeps these screens out of the application's state and address.
  decorators: [NavigationDecorator, CenterViewDecorator],
  args: { sidePanelEnabled: isLargeScreen, widthFactor: 0.3 },
  argTypes: {
    sidePanelEnabled: { control: 'boolean', description: 'Enable side panel behavior', defaultValue: true },
    widthFactor: { min: 0.2, max: 0.5, step: 0.1, range: true, defaultValue: 0.3 },
  },
} satisfies Meta<Args>;

/**
 * The shade tells the pages apart, which shows where one ends and the next begins when they stand
 * side by side.
 */
const Page = ({ title, shade, children }: PropsWithChildren<{ title: string; shade: 600 | 800 | 1000 }>) => (
  <SafeAreaView style={[styles.page, { backgroundColor: palette.neutral[shade] }]}>
    <Text size="xl" color={palette.neutral[0]} style={styles.title}>
      {title}
    </Text>
    {children}
  </SafeAreaView>
);

/**
 * With the panel on, this page stays in reach while a side page is open. Pressing the other button
 * then swaps the side page, so the stack goes from Main and SidePanel1 to Main and SidePanel2.
 */
function Main() {
  const navigation = useNavigation<NavigationProp<Screens>>();
  return (
    <Page title="Main Screen" shade={800}>
      <Button title="Open Side Panel 1" onPress={() => navigation.navigate('SidePanel1')} />
      <Button title="Open Side Panel 2" onPress={() => navigation.navigate('SidePanel2')} />
    </Page>
  );
}

/**
 * Takes the navigation of the screen it is drawn in, so both side pages can use it without passing
 * anything down.
 */
function GoBack() {
  const navigation = useNavigation();
  return <Button title="Go Back" onPress={() => navigation.goBack()} />;
}

const SidePanel1 = () => (
  <Page title="Side Panel 1" shade={1000}>
    <GoBack />
  </Page>
);
const SidePanel2 = () => (
  <Page title="Side Panel 2" shade={600}>
    <GoBack />
  </Page>
);

/**
 * `enabled` is a new function at each drawing and closes over the current control, so flipping the
 * switch takes effect without a remount.
 */
export const Default: StoryObj<Args> = {
  render: ({ sidePanelEnabled, widthFactor }) => (
    <View style={styles.area}>
      <Stack.Navigator
        sidePanelConfig={{ enabled: () => sidePanelEnabled, widthFactor }}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen name="Main" component={Main} />
        <Stack.Screen name="SidePanel1" component={SidePanel1} />
        <Stack.Screen name="SidePanel2" component={SidePanel2} />
      </Stack.Navigator>
    </View>
  ),
};

/**
 * The area stretches across its parent, since the panel's width is a share of the room it gets.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'stretch' },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.md },
  title: { fontWeight: 'bold', marginBottom: spacing.xl },
});
