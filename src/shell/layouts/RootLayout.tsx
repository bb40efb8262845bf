import { DarkTheme, NavigationContainer } from '@react-navigation/native';
import { navigationRef } from '#/core/navigation';
import { palette } from '#/designsystem';
import { SignInScreen } from '#/domains/onboarding';
import { useSession } from '#/identity/auth/session';
import { linking } from '../links/linking';
import { AppStack } from './AppStack';
import { InternalRootLayout } from './InternalRootLayout';

const theme = {
  ...DarkTheme,
  colors: { ...DarkTheme.colors, background: palette.neutral[1000], card: palette.neutral[900] },
};

export function RootLayout() {
  const userId = useSession((session) => session.tokens?.token);
  return (
    <NavigationContainer ref={navigationRef} linking={linking} theme={theme}>
      {/* The key throws away everything of one user, cache included, before the next one comes. */}
      <InternalRootLayout key={`auth-transition-${userId}`} userId={userId}>
        {userId ? <AppStack /> : <SignInScreen />}
      </InternalRootLayout>
    </NavigationContainer>
  );
}
