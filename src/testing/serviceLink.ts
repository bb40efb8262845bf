/*
 * Connects Apollo to the local service without a network: each operation is run against the world
 * as the given user, and its answers are relayed to Apollo's observer. Queries and mutations yield
 * one answer, subscriptions one for each event.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { print, subscribe } from 'graphql';
import { contextFor, runOperation, schema } from '../../service/src/graphql';
import { graphqlFaultResult, takeFault } from '../../service/src/kit/faults';
import { receive } from '../../service/src/kit/inbox';
import type { World } from '../../service/src/kit/world';

async function* answers(world: World, userId: string, operation: ApolloLink.Operation) {
  const { query, variables, operationName = '' } = operation;
  const context = contextFor(world, userId);
  if (operation.operationType === 'subscription') {
    const events = await subscribe({
      schema,
      document: query,
      variableValues: variables,
      contextValue: context,
    });
    // `subscribe` returns a single result instead of a stream when the subscription cannot start;
    // the array passes that on as the only answer.
    return yield* Symbol.asyncIterator in events ? events : [events];
  }
  // Noted before the fault is taken, so a request that is made to fail is recorded too.
  receive(world, 'requests', { name: operationName, variables, url: '', headers: {} });
  const fault = await takeFault(world, operationName);
  if (fault?.network || fault?.status) throw new TypeError('Network request failed');
  yield (
    graphqlFaultResult(fault) ??
    (await runOperation(context, { query: print(query), operationName, variables }))
  );
}

/** Answers every operation from the local service's own resolvers, in this process. */
export const serviceLink = (world: World, userId: string) =>
  new ApolloLink(
    (operation) =>
      new Observable((observer) => {
        const relay = async () => {
          for await (const answer of answers(world, userId, operation)) {
            // Leaving the loop also ends the generator, and with it the event stream. This happens
            // when the next answer arrives.
            if (observer.closed) break;
            // The round trip drops `undefined` fields and gives the cache objects of its own, as a
            // real response would.
            observer.next(JSON.parse(JSON.stringify(answer)));
          }
          observer.complete();
        };
        relay().catch((error) => observer.error(error));
      }),
  );
