import { createStore as createZustandStore, useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { endUserWork } from './userWork';

export type Store<State> = {
  getState(): State;
  /** `label` names the change in the state inspector of development builds. */
  set(label: string, change: Partial<State> | ((state: State) => Partial<State>)): void;
  reset(): void;
  subscribe(listener: (state: State, previous: State) => void): () => void;
};

export type StoreOptions = {
  /** A store belongs to the signed-in user and is reset when they go, unless it says otherwise here. */
  outlivesUser?: boolean;
  /** While this gives a promise, changes redraw nothing until it is kept. The state itself is never late. */
  redrawsWaitFor?: () => Promise<void> | undefined;
};

// Required rather than imported, so that the inspector stays out of release builds.
const inspected = <State>(create: () => State, name: string) =>
  __DEV__
    ? (require('zustand/middleware') as typeof import('zustand/middleware')).devtools(create, { name })
    : create;

export const userStores = new Set<Store<object>>();

export function resetUserStores() {
  endUserWork();
  userStores.forEach((store) => store.reset());
}

/**
 * Gives the store, for actions and for code outside components, and the hook that reads it.
 * The hook redraws only when what it selected has changed, compared field by field.
 */
export function createStore<State extends object>(
  name: string,
  initial: State,
  { outlivesUser, redrawsWaitFor }: StoreOptions = {},
) {
  const inner = createZustandStore<State>()(inspected(() => initial, name));
  const store: Store<State> = {
    getState: inner.getState,
    subscribe: inner.subscribe,
    set: (label, change) => inner.setState(change, false, label),
    reset: () => inner.setState(initial, true, 'reset'),
  };
  if (!outlivesUser) userStores.add(store);

  const forRedraws: typeof inner = {
    ...inner,
    subscribe: (redraw) =>
      inner.subscribe((state, previous) => {
        const wait = redrawsWaitFor?.();
        if (wait) void wait.then(() => redraw(state, previous));
        else redraw(state, previous);
      }),
  };

  function useSelection<Selected>(selector: (state: State) => Selected) {
    return useStore(forRedraws, useShallow(selector));
  }
  return [store, useSelection] as const;
}
