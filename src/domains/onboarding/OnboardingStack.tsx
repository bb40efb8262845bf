import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo, type ComponentProps } from 'react';
import { ScreenName } from '#/core/navigation';
import { SignInScreen } from './screens/SignInScreen';

const Stack = createNativeStackNavigator();

export const OnboardingStack = memo(function OnboardingStack(props: ComponentProps<typeof SignInScreen>) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={ScreenName.SignIn}>{() => <SignInScreen {...props} />}</Stack.Screen>
    </Stack.Navigator>
  );
});
