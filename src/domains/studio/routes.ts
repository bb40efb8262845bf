import { UnavailableScreen } from '#/core/navigators';
import { ScreenName, type ScreenEntry } from '#/foundation/navigation';

export const StudioAppStackContainedModalScreens: ScreenEntry[] = [
  { name: ScreenName.StudioStack, component: UnavailableScreen, options: { title: 'Studio' } },
];
