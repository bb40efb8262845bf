type Work = (...values: never[]) => unknown;
type Schedule = (work: () => void, ms: number) => NodeJS.Timeout;

/** What Reanimated asks of the native side while it animates. */
const Ignored = ['_updateProps', '_maybeFlushUIUpdatesQueue', '_notifyAboutEnd', '_dispatchCommand'];

const Kind = { ReactNative: 1, UI: 2 };

/** Runs the script's work, and keeps what it throws. Work goes on in the runtime that has asked for it. */
export function createRuntime(global: Record<string, unknown>) {
  const errors: string[] = [];
  const timers: NodeJS.Timeout[] = [];
  let isOver = false;
  global.__RUNTIME_KIND = Kind.ReactNative;

  function tellError(error: unknown) {
    // Anything can be thrown, also nothing.
    const { stack = String(error), componentStack = '' } = Object(error) as Record<string, string>;
    errors.push([stack, componentStack].map((lines) => lines.split('\n').slice(0, 10).join('\n')).join('\n'));
  }

  function run(work: () => unknown, kind: unknown = Kind.ReactNative) {
    const former = global.__RUNTIME_KIND;
    global.__RUNTIME_KIND = kind;
    try {
      return work();
    } catch (error) {
      return tellError(error);
    } finally {
      global.__RUNTIME_KIND = former;
    }
  }

  function bind(work: Work, ...values: unknown[]) {
    const kind = global.__RUNTIME_KIND;
    return () => run(() => work(...(values as never[])), kind);
  }

  const timer =
    (schedule: Schedule) =>
    (work: Work, ms = 0, ...values: unknown[]) => {
      if (!isOver) timers.push(schedule(bind(work, ...values), ms));
      return timers.at(-1);
    };
  const now = () => performance.now();
  const nextFrame = (work: (time: number) => void) => wait(() => work(now()), 16);
  const wait = timer(setTimeout);

  Object.assign(global, {
    ...Object.fromEntries(Ignored.map((name) => [name, () => {}])),
    __serializer: (value: unknown) => value,
    setTimeout: wait,
    setInterval: timer(setInterval),
    clearTimeout,
    clearInterval,
    cancelAnimationFrame: clearTimeout,
    requestAnimationFrame: nextFrame,
    requestAnimationFrameFinalizer: nextFrame,
    nativePerformanceNow: now,
    _getAnimationTimestamp: now,
    onUIRuntime: (worklet: Work, values: never[]) => run(() => worklet(...values), Kind.UI),
    RN$handleException(error: unknown) {
      tellError(error);
      // Or React Native tells it once more, in its own way.
      return true;
    },
  });

  return {
    errors,
    /** The script doesn't know an error of ours for one. */
    ScriptError: global.Error as ErrorConstructor,
    run,
    wait,
    scheduleOnRN: (work: Work, values: unknown[] = []) => wait(() => run(() => work(...(values as never[])))),
    queueMicrotask: (work: Work) => queueMicrotask(bind(work)),
    stop() {
      isOver = true;
      timers.forEach(clearTimeout);
    },
  };
}

export type Runtime = ReturnType<typeof createRuntime>;
