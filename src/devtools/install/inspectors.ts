import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { navigationRef } from '#/foundation/navigation';

// Where an inspector attaches to the running application. None is installed.

export function useAsyncStorageDevTools() {}

export function useReactNavigationDevTools(_navigation: typeof navigationRef) {}

export function useApolloClientDevTools(_client: ApolloClient) {}

export function ApolloClientDevTools() {
  useApolloClientDevTools(useApolloClient());
  return null;
}
