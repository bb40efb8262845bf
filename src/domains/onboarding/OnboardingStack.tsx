import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { ScreenName } from '#/core/navigation';
import { SignInScreen } from './screens/SignInScreen';

const Stack = createNativeStackNavigator();

export const OnboardingStack = memo(function OnboardingStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={ScreenName.SignIn} component={SignInScreen} />
    </Stack.Navigator>
  );
});
