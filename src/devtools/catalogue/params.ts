/*
 * Adds the catalogue's routes to React Navigation's global param list, so that navigation to them
 * is type-checked.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';

export type CatalogueParamList = { Catalogue: { story?: string } | undefined };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends CatalogueParamList {
      CatalogueStack: NavigatorScreenParams<CatalogueParamList>;
    }
  }
}
