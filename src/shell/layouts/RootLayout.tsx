/*
 * Sets up navigation for the whole application and chooses between the signed-in and the
 * signed-out stack. The user's id decides the theme, the key of the inner layout and the stack, so
 * all three change in the same render. The container lies outside that key and outlives a change
 * of user.
 */
import { useState } from 'react';
import { NavigationTheme, ThemeBackgroundColor } from '#/designsystem';
import { useReactNavigationDevTools } from '#/devtools/install';
import { useInstallAttributedAnalytics } from '#/foundation/analytics';
import { BugsnagIntegration } from '#/foundation/crashReports';
import { navigationRef } from '#/foundation/navigation';
import { useAuth } from '#/identity';
import { linking } from '../links/linking';
import { useStateChangeHandler } from '../links/useStateChangeHandler';
import { AppStack } from './AppStack';
import { InternalRootLayout } from './InternalRootLayout';
import { SignedOutStack } from './SignedOutStack';

// Signed out, the screens stay transparent so that the glow behind them shows.
const SignedInTheme = {
  ...NavigationTheme,
  colors: { ...NavigationTheme.colors, background: ThemeBackgroundColor },
};

export function RootLayout() {
  const userId = useAuth().userProfile?.userId;
  // State keeps one container type for the life of the layout. A different component type on a
  // later render would remount the whole tree.
  const [Container] = useState(BugsnagIntegration.navigationContainerWrapper);
  // setRouteName records the first route and depth once the container is ready; onStateChange
  // compares later states with them.
  const { setRouteName, onStateChange } = useStateChangeHandler();
  useInstallAttributedAnalytics();
  useReactNavigationDevTools(navigationRef);

  return (
    <Container
      ref={navigationRef}
      linking={linking}
      theme={userId ? SignedInTheme : NavigationTheme}
      documentTitle={{ formatter: (options) => [options?.title, 'TAVRO'].filter(Boolean).join(' · ') }}
      onReady={setRouteName}
      onStateChange={onStateChange}
    >
      {/* The key throws away everything of one user, cache included, before the next one comes. */}
      <InternalRootLayout key={`auth-transition-${userId}`} userId={userId}>
        {userId ? <AppStack /> : <SignedOutStack />}
      </InternalRootLayout>
    </Container>
  );
}
