/*
 * Runs GraphQL over HTTP and over web sockets, with one schema put together from the features'
 * resolvers. A POST passes through `answerOperation`, which records it, applies a planned fault
 * and leaves the rest to `runOperation`. Sockets get their subscriptions from
 * `serveSubscriptions`. Both ways build their context with `contextFor`, so resolvers learn of the
 * user in the same manner.
 */
import type { Server } from 'node:http';
import { makeExecutableSchema } from '@graphql-tools/schema';
import { GraphQLError, execute, getOperationAST, parse, validate } from 'graphql';
import { useServer } from 'graphql-ws/use/ws';
import { WebSocketServer } from 'ws';
import { features } from './features';
import { userIdOf } from './features/identity/tokens';
import { answerOnce } from './kit/answerOnce';
import { answerTransportFault, breakConnection, graphqlFaultResult, takeFault } from './kit/faults';
import type { Context, Exchange, Feature, Route } from './kit/feature';
import { HttpError, readJson, sendJson } from './kit/http';
import { receive, type ReceivedRequest } from './kit/inbox';
import { unauthenticated } from './kit/problems';
import type { serveSockets } from './kit/sockets';
import type { World } from './kit/world';
import { typeDefs } from './typeDefs.generated';

export type Operation = { query: string; operationName?: string; variables?: Record<string, unknown> };

export const schema = makeExecutableSchema({
  typeDefs,
  resolvers: features.flatMap((feature: Feature) => feature.resolvers ?? []),
});

export const contextFor = (world: World, optionalUserId: string | undefined): Context => ({
  world,
  optionalUserId,
  // A getter, so that an operation which needs no user also works without a token, and the refusal
  // comes when a resolver reads `userId`. Spreading the context into a new object would run it too
  // early.
  get userId() {
    if (!optionalUserId) throw unauthenticated();
    return optionalUserId;
  },
});

/** A mutation sent again with its `correlationId`, because its answer was lost, gets that answer and doesn't act twice. */
export async function runOperation(context: Context, operation: Operation, correlationId?: unknown) {
  const { query, operationName, variables } = operation;
  try {
    const document = parse(query);
    const errors = validate(schema, document);
    if (errors.length > 0) return { errors };
    const run = async () =>
      execute({ schema, document, operationName, variableValues: variables, contextValue: context });
    // `return await` keeps a rejection inside this `try`; a bare `return` would let it pass the
    // `catch`.
    if (getOperationAST(document, operationName)?.operation !== 'mutation') return await run();
    // The query and variables belong to the identity, so a `correlationId` used again for a
    // different request doesn't get the old answer.
    const identity = [context.optionalUserId, correlationId, query, variables];
    const result = await (correlationId ? answerOnce(context.world, identity, run) : run());
    // The answer to a mutation waits for the save, so a client isn't told of a change that a
    // restart could lose.
    await context.world.saved();
    return result;
  } catch (error) {
    // A syntax error thrown by `parse` becomes a normal GraphQL answer. Other errors go on to the
    // caller.
    if (error instanceof GraphQLError) return { errors: [error] };
    throw error;
  }
}

function requireOperation(body: Operation | null) {
  // An empty body ends up without a query and is refused. An explicit null for the name or the
  // variables is allowed, as clients send it for "none".
  const { query, operationName = null, variables = null } = body ?? {};
  if (typeof query !== 'string' || typeof variables !== 'object' || typeof (operationName ?? '') !== 'string')
    throw new HttpError(400, 'The body is no GraphQL operation.');
  return body!;
}

async function answerOperation({ world, request, response, url }: Exchange) {
  const operation = requireOperation(await readJson(request));
  const name = operation.operationName ?? '';
  const entry: ReceivedRequest = {
    name,
    url: url.href,
    headers: request.headers,
    variables: operation.variables,
  };
  // Recorded ahead of the faults, so a request that is made to fail is listed as well.
  receive(world, 'requests', entry);

  const fault = await takeFault(world, name);
  // A transport fault has already answered, and the operation doesn't run.
  if (answerTransportFault(response, fault)) return;
  const context = contextFor(world, userIdOf(world, request.headers.authorization));
  const correlationId = request.headers['x-correlationid'];
  const result = graphqlFaultResult(fault) ?? (await runOperation(context, operation, correlationId));
  // Unless a GraphQL fault took its place, the operation has run by now and just its answer is
  // lost. This is the case in which a repeated mutation needs its `correlationId`.
  if (fault?.loseAnswer) breakConnection(response);
  else sendJson(response, result);
}

/** Each environment has a prefix of its own; a build pointed at a developer's machine sends no path at all. */
const GraphqlPath = /^\/((\w+\/)?core-bff-v2\/)?$/;

export const graphqlRoute: Route = {
  name: 'graphql',
  method: 'POST',
  path: GraphqlPath,
  // A mutation asks for its save itself.
  changesNothing: true,
  handle: answerOperation,
};

export function serveSubscriptions(
  world: World,
  server: Server,
  upgradeOther: ReturnType<typeof serveSockets>,
) {
  // `noServer` leaves the upgrade to the listener below, because two kinds of sockets share one
  // HTTP server.
  const sockets = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request, socket, head) => {
    if (!GraphqlPath.test(request.url ?? '')) return upgradeOther(request, socket, head);
    // `useServer` listens for `connection` on `sockets`, and wouldn't learn of the client without
    // this event.
    sockets.handleUpgrade(request, socket, head, (client) => sockets.emit('connection', client, request));
  });
  // `terminate` cuts the connection without a closing handshake, as a lost network would.
  world.events.on('dropSockets', () => sockets.clients.forEach((client) => client.terminate()));

  useServer<{ authToken?: string }, { userId: string | undefined }>(
    {
      schema,
      // The token is checked once: a socket outlives the token that opened it.
      onConnect({ connectionParams, extra }) {
        extra.userId = userIdOf(world, connectionParams?.authToken ?? undefined);
        // A socket without a token is let in as nobody, and `contextFor` refuses it when a user is
        // needed. A token that belongs to no user is turned away here.
        return !connectionParams?.authToken || Boolean(extra.userId);
      },
      onSubscribe: (_, __, { operationName }) => receive(world, 'subscriptions', operationName),
      context: ({ extra }) => contextFor(world, extra.userId),
    },
    sockets,
  );
}
