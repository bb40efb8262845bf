import { createStore } from '#/foundation/store';

/** For what ends the session by itself, and has its own words for it: a token that is refused meanwhile is no news. */
export const [sessionEndStore] = createStore('sessionEndStore', { isAnnounced: false });
