import { skipToken, useQuery } from '@apollo/client/react';
import { getErrorType } from '#/identity';
import type { ChatAssetItem } from '../items';
import { AssetByIdQuery, ChatAssetByIdQuery } from './summary.generated';

type Asked = { libraryAssetId?: string; chatAsset?: ChatAssetItem; isStemAsset: boolean };

export function useGetAssetById({ libraryAssetId, chatAsset, isStemAsset }: Asked) {
  const assetId = isStemAsset ? undefined : libraryAssetId;
  const libraryQuery = useQuery(AssetByIdQuery, assetId ? { variables: { assetId } } : skipToken);
  const chatQuery = useQuery(ChatAssetByIdQuery, chatAsset ? { variables: chatAsset } : skipToken);

  const asset = libraryQuery.data?.assetById;
  const chatMasterInfo = chatQuery.data?.chatAssetById?.masterInfo;
  const masterInfo = asset?.masterInfo ?? (chatMasterInfo && { ...chatMasterInfo, versionId: null });
  return {
    data: {
      masterInfo,
      isMaster: asset?.isMaster ?? Boolean(masterInfo),
      alreadyReleased: asset?.alreadyReleased ?? false,
      audioInfo: asset?.audioInfo,
    },
    loading: libraryQuery.loading || chatQuery.loading,
    errorType: getErrorType(libraryQuery.error) ?? getErrorType(chatQuery.error),
  };
}
