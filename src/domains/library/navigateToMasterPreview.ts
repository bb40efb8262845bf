import { navigate, ScreenName } from '#/foundation/navigation';

export const navigateToMasterPreview = (assetId: string, assetName: string) =>
  navigate(ScreenName.MasterPreviewStack, {
    screen: ScreenName.MasterPreviewAB,
    params: { assetId, assetName },
  });
