import { StatusBar } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { KeyboardProvider } from '#/designsystem';
import { splashScreen } from '#/platform/splashScreen';
import { RootLayout } from './layouts/RootLayout';
import { startUp } from './startUp';

startUp();

export function App() {
  return (
    <KeyboardProvider>
      <GestureHandlerRootView onLayout={splashScreen.hide}>
        <SafeAreaProvider>
          <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
          <RootLayout />
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </KeyboardProvider>
  );
}
