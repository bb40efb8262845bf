/*
 * Two buttons open one and the same sheet, each with another component as the sheet's data, and
 * the sheet renders that component below a "Leave" button. The first demo drives a side panel from
 * local state. The second runs a navigator of its own, where the links on each screen do the
 * moving.
 */
import {
  NavigationContainer,
  NavigationIndependentTree,
  useNavigation,
  type NavigationProp,
} from '@react-navigation/native';
import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createSidePanelNavigator } from '#/core/navigators/sidePanel';
import {
  BottomSheetKeys,
  BottomSheetModal,
  createSheetStore,
  dismissBottomSheet,
  NavigationTheme,
  SidePanelView,
  spacing,
  Text,
} from '#/designsystem';
import { Row } from '../../Specimens';
import { DemoButton } from './demoParts';
import { TakesList } from './TakesList';

/**
 * The names serve as button titles, panel names and route names, so a new entry needs a
 * `Stack.Screen` in `NavigatorDemo` too.
 */
const Panels = ['Settings', 'Lyrics'] as const;

function PanelsDemo() {
  // `undefined` means that no panel is open. With "Settings" active, "Lyrics" switches over; a
  // second press on "Lyrics" closes it, as does the panel's own close callback.
  const [active, setActive] = useState<string>();
  return (
    <>
      <View style={styles.bar}>
        {Panels.map((name) => (
          <DemoButton key={name} title={name} onPress={() => setActive(name === active ? undefined : name)} />
        ))}
      </View>
      <SidePanelView
        widthFactor={0.3}
        minWidth={370}
        activeSidePanel={active}
        onCloseSidePanel={() => setActive(undefined)}
      >
        <SidePanelView.MainPanel style={styles.centred}>
          <Text>Main area</Text>
        </SidePanelView.MainPanel>
        {Panels.map((name) => (
          <SidePanelView.SidePanel key={name} name={name} title={name} style={styles.centred}>
            <Text contrast="low">{`The ${name} panel`}</Text>
          </SidePanelView.SidePanel>
        ))}
      </SidePanelView>
    </>
  );
}

/**
 * Gives the routes `Takes`, `Settings` and `Lyrics`, none with params, so `navigate(name)` needs
 * no second argument.
 */
type Screens = Record<'Takes' | (typeof Panels)[number], undefined>;
const Stack = createSidePanelNavigator<Screens>();

/**
 * Has to be rendered by a screen of the navigator, because `useNavigation` takes the navigation
 * object from context.
 */
function Links({ to }: { to: readonly (keyof Screens)[] }) {
  const navigation = useNavigation<NavigationProp<Screens>>();
  return (
    <View style={styles.bar}>
      {to.map((name) => (
        <DemoButton key={name} title={`To ${name}`} onPress={() => navigation.navigate(name)} />
      ))}
    </View>
  );
}

const TakesScreen = () => (
  <>
    <Links to={Panels} />
    <TakesList />
  </>
);

const SideScreen = () => <Links to={['Takes']} />;

/**
 * React Navigation refuses a container nested in another one unless an independent tree lies
 * between them. The title option keeps the demo's routes from renaming the browser's tab.
 */
const NavigatorDemo = () => (
  <NavigationIndependentTree>
    <NavigationContainer theme={NavigationTheme} documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShadowVisible: false }}>
        <Stack.Screen name="Takes" component={TakesScreen} />
        <Stack.Screen name="Settings" component={SideScreen} />
        <Stack.Screen name="Lyrics" component={SideScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  </NavigationIndependentTree>
);

const [demoStore, useDemo] = createSheetStore<ComponentType>(
  'gallery whole screen',
  BottomSheetKeys.MOVE_TO_FOLDER,
);

/** These lay themselves out by the window, so they are shown in a sheet that fills it. */
export function WholeScreenSection() {
  // Renamed with a capital, since JSX would take a lower-case `data` for a built-in element. It is
  // empty while nothing has been opened, hence the check before it is rendered.
  const { sheet, data: Demo } = useDemo();
  // The sheet fills the window and its handle has no height, so the button row itself must keep
  // clear of the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <Row>
      <DemoButton title="Side panel view" onPress={() => demoStore.open(PanelsDemo)} />
      <DemoButton title="Side panel navigator" onPress={() => demoStore.open(NavigatorDemo)} />
      <BottomSheetModal
        {...sheet}
        accessibilityLabel="Demonstration"
        handleStyle={styles.noHandle}
        isMaxHeight
        isMaxWidth
        isScrollable
        enableContentPanningGesture={false}
      >
        <View style={[styles.bar, { marginTop: top }]}>
          <DemoButton title="Leave" onPress={() => dismissBottomSheet(sheet.uniqueKey)} />
        </View>
        {Demo && <Demo />}
      </BottomSheetModal>
    </Row>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: spacing.xs, padding: spacing.xs },
  noHandle: { height: 0, padding: 0, overflow: 'hidden' },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
