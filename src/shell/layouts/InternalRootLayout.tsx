import { ApolloProvider } from '@apollo/client/react';
import { useState, type PropsWithChildren } from 'react';
import { NotificationProvider } from '#/designsystem';
import { createApolloClient } from '#/identity/graphql/createApolloClient';

/** Owns what belongs to one user: the GraphQL client with its cache, the feature flags and the toasts. */
export function InternalRootLayout({ userId, children }: PropsWithChildren<{ userId: string | undefined }>) {
  const [client] = useState(() => createApolloClient(userId ?? ''));
  return (
    <ApolloProvider client={client}>
      {children}
      <NotificationProvider />
    </ApolloProvider>
  );
}
