import { StatusBar } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppBackground, KeyboardProvider } from '#/designsystem';
import { splashScreen } from '#/platform/splashScreen';
import { ErrorBoundary } from './ErrorBoundary';
import { RootLayout } from './layouts/RootLayout';
import { startUp } from './startUp';
import { AppUpdater } from './updates/AppUpdater';

startUp();

export function App() {
  return (
    <KeyboardProvider>
      <GestureHandlerRootView onLayout={splashScreen.hide}>
        <AppBackground />
        <SafeAreaProvider>
          <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
          <ErrorBoundary>
            <AppUpdater>
              <RootLayout />
            </AppUpdater>
          </ErrorBoundary>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </KeyboardProvider>
  );
}
