import { ApolloProvider } from '@apollo/client/react';
import type { PropsWithChildren } from 'react';
import { Loading, NotificationProvider } from '#/designsystem';
import { ApolloClientDevTools } from '#/devtools/install';
import { FeatureFlagsProvider, useAuth, useUserApolloClient } from '#/identity';

/** Owns what belongs to one user: the GraphQL client with its cache, the feature flags and the toasts. */
export function InternalRootLayout({ userId, children }: PropsWithChildren<{ userId: string | undefined }>) {
  const { isInitializing } = useAuth();
  const { client, setFeatureFlagsHeader } = useUserApolloClient(userId);
  if (isInitializing) return <Loading />;

  return (
    <ApolloProvider client={client}>
      <ApolloClientDevTools />
      <FeatureFlagsProvider onFeatureFlagsHeaderUpdated={setFeatureFlagsHeader}>
        {children}
        <NotificationProvider />
      </FeatureFlagsProvider>
    </ApolloProvider>
  );
}
