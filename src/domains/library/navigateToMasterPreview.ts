import { navigate, ScreenName } from '#/core/navigation';

export const navigateToMasterPreview = (assetId: string, assetName: string) =>
  navigate(ScreenName.MasterPreviewStack, {
    screen: ScreenName.MasterPreviewAB,
    params: { assetId, assetName },
  });
