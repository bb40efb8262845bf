export const TavroInternalEvent = {
  General: {
    HasPerformMajorAction: 'general.has.perform.major.action',
    /** A notification, a toast or a link opens a screen, and nothing may lie over it. */
    OpenedFromOutside: 'general.opened.from.outside',
    /** A notification has come while the application is in front, or was tapped. Carries its `PushData`. */
    HasReceivedPush: 'general.has.received.push',
  },
  Auth: { Logout: 'auth.logout' },
} as const;

const listeners = new Map<string, Set<(payload: never) => void>>();

/** Signals between features that don't know each other. Who names an event says what it carries. */
export const appEvents = {
  emit(name: string, payload?: unknown) {
    for (const listener of Array.from(listeners.get(name) ?? [])) listener(payload as never);
  },
  /** Gives the function that stops listening, ready to be returned from an effect. */
  on(name: string, listener: (payload: never) => void) {
    listeners.set(name, (listeners.get(name) ?? new Set()).add(listener));
    return () => void listeners.get(name)?.delete(listener);
  },
};
