import { ScreenName, type TabEntry } from '#/core/navigation';
import { LibraryScreen } from './screens/LibraryScreen';

export type LibraryHomeTabsParamList = { Library: { refreshTimestamp?: number } | undefined };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends LibraryHomeTabsParamList {}
  }
}

export const LibraryHomeTabsScreen: TabEntry = {
  name: ScreenName.Library,
  component: LibraryScreen,
  options: { title: 'Library' },
};
