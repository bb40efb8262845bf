import { defineMemory } from './world';

/** What the `configure` control changes. */
export const settings = defineMemory(() => ({
  /** Multiplies every processing time: 0.1 is ten times as fast as life. */
  pace: 1,
  tokenLifeSeconds: 3600,
  addressLifeSeconds: 6 * 3600,
  /** How long a request may stand still before all of it has arrived. */
  silenceSeconds: 120,
  /** Laid over the build's values in the served page, such as `isDevBuild`. */
  build: {} as Record<string, unknown>,
}));

export type Settings = ReturnType<typeof settings>;
