/*
 * Wraps stories in the surroundings that their components expect: a layout, a host for sheets,
 * GraphQL answers, a signed-in user, navigation. The GraphQL and auth decorators read the story's
 * args; the others ignore them. Each renders `Story` as a child, so its contexts reach the story
 * and any decorator that lies further in.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BottomSheetModalProvider, NavigationTheme, palette } from '#/designsystem';
import { AuthContext, FeatureFlagsProvider, type Auth } from '#/identity';
import { aFeatureFlagsQueryMockWithFeatureFlags, MockedGraphQLProvider } from './graphql';
import type { Decorator } from './types';

/**
 * Exported so that mocked data can belong to the user in `signedIn`.
 */
export const currentUserId = 'current-user-id';

export const CenterViewDecorator: Decorator<unknown> = (Story) => (
  <View style={[styles.area, styles.centred]}>
    <Story />
  </View>
);

export const NotCenterViewDecorator: Decorator<unknown> = (Story) => (
  <View style={styles.area}>
    <Story />
  </View>
);

/** Sheets are drawn inside the story's area, so that one that can't be closed doesn't lock the catalogue. */
export const SheetHostDecorator: Decorator<unknown> = (Story) => (
  <BottomSheetModalProvider>
    <Story />
  </BottomSheetModalProvider>
);

/** A story's flags must reach neither the application's storage nor its crash reports. */
const Nowhere = {
  storage: { getItem: async () => null, setItem: async () => {} },
  crashReports: { clearFeatureFlags() {}, addFeatureFlags() {} },
};

/**
 * The flags become one more mocked answer after the story's own, and their provider sits inside
 * the GraphQL one to be under the mocked client. An empty `featureFlags` object still mounts it;
 * leaving the arg out does not.
 */
export const ApolloMockedProviderDecorator: Decorator<unknown> = (
  Story,
  { args: { mocks = [], featureFlags } },
) =>
  featureFlags ? (
    <MockedGraphQLProvider mocks={[...mocks, aFeatureFlagsQueryMockWithFeatureFlags(featureFlags)]}>
      <FeatureFlagsProvider {...Nowhere}>
        <Story />
      </FeatureFlagsProvider>
    </MockedGraphQLProvider>
  ) : (
    <MockedGraphQLProvider mocks={mocks}>
      <Story />
    </MockedGraphQLProvider>
  );

const signedIn: Auth = {
  userProfile: { userId: currentUserId, email: 'musician@example.com' },
  isInitializing: false,
  signIn: async () => false,
  signOut: async () => {},
  getAccessToken: async () => null,
  getAuthorizationHeader: async () => null,
};

/**
 * The merge is shallow: `{ isInitializing: true }` keeps the default user, while a given
 * `userProfile` replaces that object whole.
 */
export const AuthDecorator: Decorator<unknown> = (Story, { args }) => (
  <AuthContext value={{ ...signedIn, ...args.auth }}>
    <Story />
  </AuthContext>
);

/**
 * `useHeaderHeight` throws when nothing provides a height. There is no header here, so 0 is the
 * fitting value.
 */
export const NavigationDecorator: Decorator<unknown> = (Story) => (
  <NavigationIndependentTree>
    <NavigationContainer theme={NavigationTheme} documentTitle={{ enabled: false }}>
      <HeaderHeightContext value={0}>
        <Story />
      </HeaderHeightContext>
    </NavigationContainer>
  </NavigationIndependentTree>
);

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: palette.neutral[1000] },
  centred: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
