import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Button } from 'react-native';

type Navigation = { goBack(): void };

export const handleHeaderLeft = ({
  canGoBack,
  navigation,
}: {
  canGoBack?: boolean;
  navigation: Navigation;
}) => (canGoBack ? <Button title="Back" onPress={() => navigation.goBack()} /> : null);

export const commonScreenOptions = ({
  navigation,
}: {
  navigation: Navigation;
}): NativeStackNavigationOptions => ({
  headerBackButtonDisplayMode: 'minimal',
  headerLeft: ({ canGoBack }) => handleHeaderLeft({ canGoBack, navigation }),
  animation: 'slide_from_right',
});
