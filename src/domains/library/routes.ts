import { ScreenName, type ScreenEntry, type TabEntry } from '#/core/navigation';
import { MasteringContainedModalScreens } from './mastering/routes';
import { LibraryScreen } from './screens/LibraryScreen';

export const LibraryHomeTabsScreen: TabEntry = {
  name: ScreenName.Library,
  component: LibraryScreen,
  options: { title: 'Library' },
};

export const LibraryAppStackContainedModalScreens: ScreenEntry[] = [...MasteringContainedModalScreens];
