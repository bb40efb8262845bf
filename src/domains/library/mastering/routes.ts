import type { NavigatorScreenParams } from '@react-navigation/native';
import { ScreenName, type ScreenEntry } from '#/foundation/navigation';
import { lazyScreen } from '#/core/navigators';
import type { MasteringIntensity, MasteringStyle } from '#/identity/schema.generated';
import type { StemsParams } from './stems/stemsParams';

export type MasterPreviewParamList = {
  MasterPreviewAB: { assetId: string; assetName: string };
  MasterPreviewChooseFormat: {
    assetId: string;
    masteringStyle: MasteringStyle;
    masteringIntensity: MasteringIntensity;
    /** The version of an existing master with these settings. */
    assetVersionId?: string;
  };
};
type ReviseMasterParamList = { ReviseMasterScreen: { assetId: string } };
type LibraryStemsParamList = { LibraryCreateStemsScreen: StemsParams };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends MasterPreviewParamList, ReviseMasterParamList, LibraryStemsParamList {
      MasterPreviewStack: NavigatorScreenParams<MasterPreviewParamList>;
      ReviseMasterStack: NavigatorScreenParams<ReviseMasterParamList>;
      LibraryStemsStack: NavigatorScreenParams<LibraryStemsParamList>;
    }
  }
}

const options = { headerShown: false };

export const MasteringContainedModalScreens: ScreenEntry[] = [
  {
    name: ScreenName.MasterPreviewStack,
    component: lazyScreen(() => import('./stacks').then((module) => module.MasterPreviewStack)),
    options,
  },
  {
    name: ScreenName.ReviseMasterStack,
    component: lazyScreen(() => import('./stacks').then((module) => module.ReviseMasterStack)),
    options,
  },
  {
    name: ScreenName.LibraryStemsStack,
    component: lazyScreen(() => import('./stacks').then((module) => module.LibraryStemsStack)),
    options,
  },
];
