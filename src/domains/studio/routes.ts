import { ScreenName, type ScreenEntry } from '#/core/navigation';
import { UnavailableScreen } from '#/core/navigators';

export const StudioAppStackContainedModalScreens: ScreenEntry[] = [
  { name: ScreenName.StudioStack, component: UnavailableScreen, options: { title: 'Studio' } },
];
