/*
 * Registers the gallery as a navigation entry whose screen module is imported lazily, under the
 * title Catalogue.
 */
import { lazyScreen } from '#/core/navigators';
import { DevScreenName, type ScreenEntry } from '#/foundation/navigation';

export const GalleryScreenEntry: ScreenEntry = {
  name: DevScreenName.CatalogueStack,
  component: lazyScreen(() => import('./GalleryScreen').then((module) => module.GalleryScreen)),
  options: { title: 'Catalogue' },
};
