import { Suspense, lazy, type ComponentType } from 'react';

/** A screen whose code is loaded when it is first opened: `lazyScreen(() => import('./X').then((m) => m.X))`. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const Screen = lazy(async () => ({ default: await load() }));
  return function LazyScreen(props: Props) {
    return (
      <Suspense>
        <Screen {...props} />
      </Suspense>
    );
  };
}
