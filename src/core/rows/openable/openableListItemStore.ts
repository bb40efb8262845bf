/*
 * Remembers how to close the row that is open, so that other rows and navigation can do it without
 * knowing that row.
 */
import { createStore } from '#/foundation/store';

type Close = (duration?: number) => void;

export const [openableListItemStore] = createStore<{ close: Close | undefined }>('openableListItemStore', {
  close: undefined,
});

/**
 * Replaces the stored function without calling it, so close the previous row first.
 */
export const setClosePreviousOpenableListItem = (close: Close | undefined) =>
  openableListItemStore.set('setClose', { close });

export const closePreviousOpenableListItem = (duration?: number) =>
  openableListItemStore.getState().close?.(duration);
