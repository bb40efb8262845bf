export const TavroInternalEvent = {
  General: {
    HasPerformMajorAction: 'general.has.perform.major.action',
    /** A notification or a link opens a screen, and nothing may lie over it. */
    OpenedFromOutside: 'general.opened.from.outside',
  },
  Auth: { Logout: 'auth.logout' },
} as const;

const listeners = new Map<string, Set<() => void>>();

/** Signals between features that don't know each other. Events have a name and no data. */
export const appEvents = {
  emit(name: string) {
    for (const listener of Array.from(listeners.get(name) ?? [])) listener();
  },
  /** Gives the function that stops listening, ready to be returned from an effect. */
  on(name: string, listener: () => void) {
    listeners.set(name, (listeners.get(name) ?? new Set()).add(listener));
    return () => void listeners.get(name)?.delete(listener);
  },
};
