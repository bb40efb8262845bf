import { ApolloProvider } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { DarkTheme, NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { navigationRef, renderScreens } from '#/core/navigation';
import { palette } from '#/designsystem';
import { LibraryHomeTabsScreen } from '#/domains/library';
import { SignInScreen } from '#/domains/onboarding';
import { useSession } from '#/identity/auth/session';
import { createApolloClient } from '#/identity/graphql/createApolloClient';

const Tabs = createBottomTabNavigator();
const theme = {
  ...DarkTheme,
  colors: { ...DarkTheme.colors, background: palette.neutral[1000], card: palette.neutral[900] },
};

function SignedIn({ token }: { token: string }) {
  const [client] = useState(() => createApolloClient(token));
  return (
    <ApolloProvider client={client}>
      <Tabs.Navigator>{renderScreens(Tabs, [LibraryHomeTabsScreen])}</Tabs.Navigator>
    </ApolloProvider>
  );
}

export function App() {
  const token = useSession((session) => session.tokens?.token);
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <NavigationContainer ref={navigationRef} theme={theme}>
          {token ? <SignedIn token={token} /> : <SignInScreen />}
        </NavigationContainer>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
