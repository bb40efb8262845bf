import type { NavigatorScreenParams } from '@react-navigation/native';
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
