import { ScreenName } from '#/foundation/navigation';
import { createStore } from '#/foundation/store';

export const HomeTabNames = [
  ScreenName.Library,
  ScreenName.Messages,
  ScreenName.Sessions,
  ScreenName.Releases,
];
export type HomeTabName = (typeof HomeTabNames)[number];

export const [lastScreenStore] = createStore(
  'lastScreenStore',
  { lasOpenedTab: ScreenName.Library as HomeTabName },
  { outlivesUser: true },
);

export const setLasOpenedTab = (lasOpenedTab: HomeTabName) =>
  lastScreenStore.set('setLasOpenedTab', { lasOpenedTab });
