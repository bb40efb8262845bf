import { createStore } from '#/foundation/store';

const [store, useSelection] = createStore('releasesRefreshStore', { requestCount: 0 });

/** Has every open list of releases load anew. For whoever makes a draft, also outside the Releases tab. */
export const refreshReleaseLists = () =>
  store.set('refresh', ({ requestCount }) => ({ requestCount: requestCount + 1 }));

export const getReleasesRefreshCount = () => store.getState().requestCount;

export const useReleasesRefreshCount = () => useSelection(({ requestCount }) => requestCount);
