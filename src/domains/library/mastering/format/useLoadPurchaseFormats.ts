import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { EventIds, log } from '#/foundation/logging';
import type { MasterPreviewParamList } from '../params';
import { PrepareMasterMobileAppPurchaseWithCreditsQuery as PrepareMasterMobileAppPurchaseWithCreditsDefinition } from './format.generated';

export type MasterSetup = MasterPreviewParamList['MasterPreviewChooseFormat'];

export function useLoadPurchaseFormats({
  assetId,
  masteringStyle,
  masteringIntensity,
  assetVersionId,
}: MasterSetup) {
  const { data, error, loading } = useQuery(PrepareMasterMobileAppPurchaseWithCreditsDefinition, {
    fetchPolicy: 'network-only',
    variables: {
      assetId,
      inAppVendorProductIds: [],
      inAppPurchaseServiceFailed: false,
      options: { style: masteringStyle, intensity: masteringIntensity, assetVersionId },
    },
  });
  const { items, defaultFormat } = data?.prepareMasterMobileAppPurchaseWithCredits ?? {};
  const gqlError = !loading && (!!error || !items?.length);

  useEffect(() => {
    if (!gqlError) return;
    const reason = error ?? new Error('No purchase formats found');
    log.error('Failed to load and map purchase formats', EventIds.LoadPurchaseFormatsFailed, reason);
  }, [gqlError, error]);

  return {
    isLoading: loading,
    gqlError,
    purchaseFormats: items,
    defaultPurchaseFormat: items?.find((format) => format.type === defaultFormat),
  };
}
