import type { IncomingMessage, ServerResponse } from 'node:http';
import type { WebSocket } from 'ws';
import type { Resolvers } from '../schema.generated';
import type { World } from './world';

export type Context = {
  world: World;
  /** Reading it refuses the operation when nobody is signed in. */
  readonly userId: string;
  /** For the few operations that answer without a sign-in. */
  optionalUserId: string | undefined;
};

/** The member on whose behalf something is done. */
export type Asker = { world: World; userId: string };

export type Exchange = {
  world: World;
  request: IncomingMessage;
  response: ServerResponse;
  url: URL;
  /** The named groups of the route's path. */
  params: Record<string, string | undefined>;
  /** The `fail` control wants the work done and the connection broken. Few routes heed it. */
  losesAnswer?: boolean;
};

export type Route = {
  /** What the `fail` control calls it, and what its requests are listed under. */
  name: string;
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  path: string | RegExp;
  /** For a POST that only asks, or whose body is kept in memory: it causes no save. */
  changesNothing?: boolean;
  handle(exchange: Exchange): unknown;
};

export type SocketRoute = { path: string; handle(world: World, socket: WebSocket): void };

export type Feature = {
  resolvers?: Resolvers<Context>;
  routes?: Route[];
  sockets?: SocketRoute[];
  /** Pages of the web application, which has an origin of its own. */
  webappRoutes?: Route[];
  /** Each answers `POST /control/<name>`: JSON in, JSON out. */
  controls?: Record<string, (world: World, input: never) => unknown>;
  /** Takes up the work that a restart interrupted. */
  resume?(world: World): void;
  /** Removes all that it holds of a member whose account is deleted. */
  forgetUser?(world: World, userId: string): unknown;
};
