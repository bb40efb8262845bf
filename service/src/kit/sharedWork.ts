import { defineMemory, type World } from './world';

/** For what is made when it is first asked for: whoever asks for a key while its work runs waits for that run. */
export function defineSharedWork<Result>() {
  const runs = defineMemory(() => new Map<string, Promise<Result>>());
  return (world: World, key: string, work: () => Promise<Result>) => {
    const running = runs(world);
    if (!running.has(key))
      running.set(key, world.finishBeforeClosing(work().finally(() => running.delete(key))));
    return running.get(key)!;
  };
}
