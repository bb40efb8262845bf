import { ScreenName, type ScreenEntry } from '#/foundation/navigation';
import { UnavailableScreen } from '#/core/navigators';

export const StudioAppStackContainedModalScreens: ScreenEntry[] = [
  { name: ScreenName.StudioStack, component: UnavailableScreen, options: { title: 'Studio' } },
];
