import { createStore } from '#/foundation/store';

export type NotificationEntry = {
  content: string;
  variant?: 'success' | 'danger';
  /** Stays until the user closes it or newer toasts push it out. */
  isPersistent?: boolean;
  timeout?: number;
  onPress?: () => void;
  /** Runs once, whatever closes the toast. */
  onClose?: () => void;
};

type State = {
  notificationCounter: number;
  /** Oldest first. */
  notificationsMap: ReadonlyMap<number, NotificationEntry & { timeout: number }>;
};

const MostShown = 3;
const DefaultTimeout = 3000;

const [store, useSelection] = createStore<State>(
  'notificationStore',
  { notificationCounter: 0, notificationsMap: new Map() },
  { outlivesUser: true },
);

// Close actions run last, here and below: one may add a toast of its own, or throw.
export function addNotification(entry: NotificationEntry) {
  const { notificationCounter: key, notificationsMap } = store.getState();
  const entries = [
    ...notificationsMap,
    [key, { ...entry, timeout: entry.timeout || DefaultTimeout }] as const,
  ];
  const pushedOut = entries.length > MostShown ? entries.shift() : undefined;
  store.set('addNotification', { notificationCounter: key + 1, notificationsMap: new Map(entries) });
  pushedOut?.[1].onClose?.();
}

function closeNotification(key: number) {
  const notificationsMap = new Map(store.getState().notificationsMap);
  const entry = notificationsMap.get(key);
  if (!entry) return;
  notificationsMap.delete(key);
  store.set('closeNotification', { notificationsMap });
  entry.onClose?.();
}

export const closeAllNotifications = () =>
  [...store.getState().notificationsMap.keys()].forEach(closeNotification);

export const notificationStore = { ...store, addNotification, closeNotification };

export const useAddNotificationFromStore = () => ({ addNotification });

export const useNotificationsFromStore = () => useSelection(({ notificationsMap }) => ({ notificationsMap }));
