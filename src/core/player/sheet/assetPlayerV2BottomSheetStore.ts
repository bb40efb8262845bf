import { BottomSheetKeys, createSheetStore } from '#/designsystem';
import type { AnalyticsInfo } from '../analyticsInfo';

export const [assetPlayerV2BottomSheetStore, useAssetPlayerV2BottomSheet] = createSheetStore<AnalyticsInfo>(
  'assetPlayerV2BottomSheetStore',
  BottomSheetKeys.ASSET_PLAYER_V_2,
  { keepsData: true },
);

export function openAssetPlayerV2BottomSheet(analyticsInfo: AnalyticsInfo | undefined) {
  if (analyticsInfo) assetPlayerV2BottomSheetStore.open(analyticsInfo);
}

export const closeAssetPlayerV2BottomSheet = assetPlayerV2BottomSheetStore.close;
