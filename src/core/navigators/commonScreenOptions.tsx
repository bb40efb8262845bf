/*
 * Supplies the header and animation options that stacks share, with a back button drawn by the
 * application in place of the native one. A stack calls commonScreenOptions with its navigation,
 * which reaches the button through handleHeaderLeft. closeModalOptions replaces that button where
 * a screen is to be closed.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import {
  fontSizes,
  ignoreSecondTap,
  NavBarCloseModalButton,
  outlined,
  TouchableIcon,
  withIcon,
} from '#/designsystem';
import { headerEdgeInset } from '#/platform/header';

type Navigation = { goBack(): void; getState(): { index: number } };

export const BackOutlined = withIcon(outlined('<path d="m15 4.5-7.5 7.5 7.5 7.5"/>'), 'BackOutlined');

/**
 * From index 1 this lands on the first screen, so a second tap is ignored. From index 2 it lands
 * on a screen with a back button of its own, and a quick second tap may go back again.
 */
function goBack(navigation: Navigation) {
  // A stack's first screen has another button in this place: the home tabs open the settings with it.
  if (navigation.getState().index <= 1) ignoreSecondTap();
  navigation.goBack();
}

/**
 * Draws nothing when `canGoBack` is false or left out, so a first screen has no dead button.
 */
export const handleHeaderLeft = ({
  canGoBack,
  navigation,
}: {
  canGoBack?: boolean;
  navigation: Navigation;
}) =>
  canGoBack ? (
    <TouchableIcon
      Icon={BackOutlined}
      size={24}
      accessibilityLabel="Back"
      onPress={() => goBack(navigation)}
      style={styles.back}
    />
  ) : null;

/**
 * A function rather than an object, because the back button needs the navigation of its own
 * screen.
 */
export const commonScreenOptions = ({
  navigation,
}: {
  navigation: Navigation;
}): NativeStackNavigationOptions => ({
  headerBackButtonDisplayMode: 'minimal',
  headerLeft: ({ canGoBack }) => handleHeaderLeft({ canGoBack, navigation }),
  headerShadowVisible: false,
  headerTitleStyle: styles.title,
  animation: 'slide_from_right',
});

/** For the first screen of a modal stack, which is closed rather than left. */
export const closeModalOptions: NativeStackNavigationOptions = {
  headerLeft: () => (
    <View style={styles.back}>
      <NavBarCloseModalButton />
    </View>
  ),
};

const styles = StyleSheet.create({
  back: { marginRight: 10, marginLeft: headerEdgeInset },
  title: { fontSize: fontSizes.lg, fontWeight: '500' },
});
