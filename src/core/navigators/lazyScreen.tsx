import { useEffect, useState, type ComponentType } from 'react';
import { GenericErrorView, Loading } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { navigationRef } from '#/foundation/navigation';
import { onceLoaded } from './onceLoaded';

type Attempt<Props> = { Screen?: ComponentType<Props>; hasFailed?: boolean };

const leave = { title: 'Go back', onPress: () => navigationRef.goBack() };

/**
 * A screen whose code is loaded when it is first opened: `lazyScreen(() => import('./X').then((m) => m.X))`.
 * In a browser that takes the network. Unlike with `React.lazy`, a failure stays inside the screen and can be retried.
 */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: Attempt<Props> = {};
  const loadOnce = onceLoaded(load);

  async function attempt(): Promise<Attempt<Props>> {
    try {
      return (loaded = { Screen: await loadOnce() });
    } catch (error) {
      log.warn('Failed to load a screen', EventIds.NetworkRequestFailed, error);
      return { hasFailed: true };
    }
  }

  return function LazyScreen(props: Props) {
    const [{ Screen, hasFailed }, setAttempt] = useState(loaded);
    useEffect(() => void attempt().then(setAttempt), []);

    if (Screen) return <Screen {...props} />;
    if (!hasFailed) return <Loading />;
    return (
      <GenericErrorView
        onPressRetry={() => attempt().then(setAttempt)}
        secondaryButton={navigationRef.canGoBack() ? leave : undefined}
      />
    );
  };
}
