import { useApolloClient } from '@apollo/client/react';
import { mapPreviewMasterSamples } from './mapPreviewMasterSamples';
import { GetPreviewAssetModalDataQuery } from './preview.generated';

export function usePreviewAssetData() {
  const client = useApolloClient();

  async function fetchPreviewData({ assetId }: { assetId: string }) {
    const { data } = await client.query({
      query: GetPreviewAssetModalDataQuery,
      variables: { assetId },
      fetchPolicy: 'network-only',
    });
    if (!data?.assetGroupById) throw new Error('The preview came without the group of its item');
    return {
      previews: mapPreviewMasterSamples(data.assetStandardMasteringPreview ?? {}),
      assetMastersInfo: data.assetGroupById.map((item) => item.masterInfo),
    };
  }
  return { fetchPreviewData };
}
