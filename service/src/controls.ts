import { features } from './features';
import { contextFor, runOperation, type Operation } from './graphql';
import type { Feature, Route } from './kit/feature';
import { HttpError, readJson, sendJson } from './kit/http';
import { isLoopback } from './kit/router';
import type { World } from './kit/world';

const ownControls = {
  /** Runs an operation as another member, or as a second device of the same one. */
  actAs: (world: World, { userId, ...operation }: Operation & { userId: string }) =>
    runOperation(contextFor(world, userId), operation),
};

type ControlsOf<F> = F extends { controls: infer C } ? C : never;
type Intersection<U> = (U extends unknown ? (all: U) => void : never) extends (all: infer I) => void
  ? I
  : never;
type Controls = Intersection<ControlsOf<(typeof features)[number]>> & typeof ownControls;

/** The control interface as functions, for tests in the service's own process. */
export type BoundControls = {
  [Name in keyof Controls]: Controls[Name] extends (world: World, ...input: infer I) => infer R
    ? (...input: I) => R
    : never;
};

const controls = [ownControls, ...features.map((feature: Feature) => feature.controls ?? {})].flatMap(
  Object.entries,
);

export const bindControls = (world: World) =>
  Object.fromEntries(
    controls.map(([name, control]) => [name, (input: unknown) => control(world, input)]),
  ) as BoundControls;

export const controlRoute: Route = {
  name: 'control',
  method: 'POST',
  path: /^\/control\/(?<name>\w+)$/,
  async handle({ world, request, response, url, params }) {
    // Any page in the developer's browser can reach the loopback interface.
    if (!isLoopback(request.headers.origin ?? url.origin))
      throw new HttpError(403, 'Only this machine may set the scene.');
    const control = controls.find(([name]) => name === params.name)?.[1];
    if (!control) throw new HttpError(404, 'No such control.');
    sendJson(response, await control(world, await readJson(request)));
  },
};
