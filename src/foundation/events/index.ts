export const TavroInternalEvent = {
  General: {
    HasPerformMajorAction: 'general.has.perform.major.action',
    /** A notification, a toast or a link opens a screen, and nothing may lie over it. */
    OpenedFromOutside: 'general.opened.from.outside',
    /** A notification has come while the application is in front, or was tapped. */
    HasReceivedPush: 'general.has.received.push',
  },
  Auth: { Logout: 'auth.logout' },
} as const;

/** What each event carries. Who names one adds it here, wherever that is: `declare module '#/foundation/events'`. */
export interface EventPayloads {
  [TavroInternalEvent.General.HasPerformMajorAction]: [];
  [TavroInternalEvent.General.OpenedFromOutside]: [];
  [TavroInternalEvent.Auth.Logout]: [];
}

type EventName = keyof EventPayloads;

const listeners = new Map<EventName, Set<(...payload: never) => void>>();

/** Signals between features that don't know each other. */
export const appEvents = {
  emit<Name extends EventName>(name: Name, ...payload: EventPayloads[Name]) {
    for (const listener of Array.from(listeners.get(name) ?? [])) listener(...(payload as never));
  },
  /** Gives the function that stops listening, ready to be returned from an effect. */
  on<Name extends EventName>(name: Name, listener: (...payload: EventPayloads[Name]) => void) {
    listeners.set(name, (listeners.get(name) ?? new Set()).add(listener));
    return () => void listeners.get(name)?.delete(listener);
  },
};
