import { EventEmitter, on } from 'node:events';
import { join } from 'node:path';
import { setImmediate as nextTick } from 'node:timers/promises';
import { JsonFile } from './jsonFile';

/** All that one running service knows. Features keep their part of it with `defineState` and `defineMemory`. */
export class World {
  origin = '';
  webappOrigin = '';
  readonly file: JsonFile;
  readonly events = new EventEmitter().setMaxListeners(0);
  private readonly timers = new Set<NodeJS.Timeout>();
  private readonly jobs = new Set<Promise<unknown>>();
  isClosed = false;

  constructor(readonly dataDir: string) {
    this.file = new JsonFile(join(dataDir, 'state.json'));
  }

  /** Resolves when the state is on disk. Mutations, and requests that aren't a GET, ask for that by themselves. */
  saved() {
    return this.isClosed ? Promise.resolve() : this.file.save();
  }

  /** For a change that comes with a mere question: its answer waits for every save. Runs by itself after a job. */
  save() {
    this.saved().catch((error) => console.error('The data could not be saved.', error));
  }

  /** For what members are told unasked. Like an answer, it must hold whatever happens next. */
  tellWhenSaved(tell: () => void) {
    // Whoever changes the state asks for the save within this tick. A failed one has been reported.
    nextTick()
      .then(() => this.file.settled())
      .then(tell, () => {});
  }

  /** Background work. It never starts after the service has closed, and closing waits for what has begun. */
  after(ms: number, job: () => unknown) {
    if (this.isClosed) return;
    const timer = setTimeout(() => {
      this.timers.delete(timer);
      this.finishBeforeClosing(Promise.resolve().then(job)).then(() => this.save(), console.error);
    }, ms);
    this.timers.add(timer);
  }

  /** For work that writes into the data folder, which may be gone once the service has closed. */
  finishBeforeClosing<T>(work: Promise<T>) {
    this.jobs.add(work);
    return work.finally(() => this.jobs.delete(work));
  }

  async close() {
    this.isClosed = true;
    this.timers.forEach(clearTimeout);
    while (this.jobs.size > 0) await Promise.allSettled(this.jobs);
    await this.file.save();
  }
}

/** A part of the data file, seeded when first asked for. It must hold JSON only. */
export const defineState =
  <T>(name: string, seed: (world: World) => T) =>
  (world: World) =>
    (world.file.data[name] ??= seed(world)) as T;

/** Like `defineState`, but forgotten at a restart. */
export function defineMemory<T>(create: (world: World) => T) {
  const values = new WeakMap<World, T>();
  return (world: World) => {
    if (!values.has(world)) values.set(world, create(world));
    return values.get(world) as T;
  };
}

/** Live events for one user's devices. `subscription` is a ready resolver of a subscription field. */
export function defineTopic<T>(name: string) {
  return {
    publish: (world: World, userId: string, event: T) =>
      world.tellWhenSaved(() => world.events.emit(`${name}:${userId}`, event)),
    subscription: {
      subscribe: (_: unknown, __: unknown, context: { world: World; userId: string }) =>
        on(context.world.events, `${name}:${context.userId}`) as AsyncIterable<[T]>,
      resolve: ([event]: [T]) => event,
    },
  };
}
