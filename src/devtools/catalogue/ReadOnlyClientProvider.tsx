/*
 * Gives its children an Apollo client of their own, with its own cache, whose requests pass
 * `refuseMutations` before they reach the link of the surrounding client.
 */
import { ApolloClient, ApolloLink, Observable } from '@apollo/client';
import { ApolloProvider, useApolloClient } from '@apollo/client/react';
import { useEffect, useState, type PropsWithChildren } from 'react';
import { action, createApolloCache } from '../storyKit';

const refuseMutations = new ApolloLink((operation, forward) => {
  if (operation.operationType !== 'mutation') return forward(operation);
  // The refusal shows among the actions, and the error below ends the operation, so its caller
  // does not wait for ever.
  action(`Not sent: ${operation.operationName}`)(operation.variables);
  return new Observable((observer) => observer.error(new Error('The catalogue sends no mutations.')));
});

/** A story without mocks may ask the service, but what it shows is invented and must change nothing there. */
export function ReadOnlyClientProvider({ children }: PropsWithChildren) {
  const { link, defaultOptions } = useApolloClient();
  // Made once per mount, so redrawing keeps the cache.
  const [client] = useState(
    () =>
      new ApolloClient({ cache: createApolloCache(), link: refuseMutations.concat(link), defaultOptions }),
  );
  useEffect(() => () => client.stop(), [client]);
  return <ApolloProvider client={client}>{children}</ApolloProvider>;
}
