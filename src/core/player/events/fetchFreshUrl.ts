import type { ApolloClient } from '@apollo/client';
import type { PlayerItem } from '../items';
import { AssetStreamUrlQuery, ChatAssetStreamUrlQuery } from './addresses.generated';

export async function fetchFreshUrl(client: ApolloClient, { libraryItem, chatAssetItem }: PlayerItem) {
  const fetchPolicy = 'no-cache';
  if (libraryItem) {
    const variables = { assetId: libraryItem.id };
    const { data } = await client.query({ query: AssetStreamUrlQuery, variables, fetchPolicy });
    return data?.assetById?.audioStream?.urlMp3;
  }
  if (!chatAssetItem) return undefined;
  const { data } = await client.query({
    query: ChatAssetStreamUrlQuery,
    variables: chatAssetItem,
    fetchPolicy,
  });
  return data?.chatAssetById?.streamUrl;
}
