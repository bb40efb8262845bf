import { StatusBar } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppBackground, KeyboardProvider, notePress, SecondTapShield } from '#/designsystem';
import { useInstallDevTools } from '#/devtools/install';
import { AuthProvider } from '#/identity';
import { splashScreen } from '#/platform/splashScreen';
import { ErrorBoundary } from './ErrorBoundary';
import { RootLayout } from './layouts/RootLayout';
import { startUp } from './startUp';
import { AppUpdater } from './updates/AppUpdater';

const { analytics, authService } = startUp();

export function App() {
  useInstallDevTools();
  return (
    <KeyboardProvider>
      <GestureHandlerRootView onLayout={splashScreen.hide} onStartShouldSetResponderCapture={notePress}>
        <AppBackground />
        <SafeAreaProvider>
          <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
          <ErrorBoundary>
            <AppUpdater>
              <AuthProvider authService={authService} analytics={analytics}>
                <RootLayout />
              </AuthProvider>
            </AppUpdater>
          </ErrorBoundary>
        </SafeAreaProvider>
        <SecondTapShield />
      </GestureHandlerRootView>
    </KeyboardProvider>
  );
}
