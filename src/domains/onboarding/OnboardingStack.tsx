/*
 * Wraps the sign-in screen in a native stack without a header. The screen is rendered through a
 * function rather than given as a component, because that is how the stack's own props reach it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo, useEffect, type ComponentProps } from 'react';
import { clearOfSides } from '#/core/navigators';
import { ScreenName } from '#/foundation/navigation';
import { firstScreen } from '#/platform/firstScreen';
import { SignInScreen } from './screens/SignInScreen';

const Stack = createNativeStackNavigator();

export const OnboardingStack = memo(function OnboardingStack(props: ComponentProps<typeof SignInScreen>) {
  // The empty list limits this to once per mount, after the first commit.
  useEffect(() => firstScreen.markDrawn(), []);
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={clearOfSides}>
      <Stack.Screen name={ScreenName.SignIn}>{() => <SignInScreen {...props} />}</Stack.Screen>
    </Stack.Navigator>
  );
});
