/*
 * Turns a track's query, or the viewer's own copy of the track, into one status that the anchor
 * can switch on.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { AssetAnnotationAnchorQuery } from './annotations.generated';
import { useViewedAsset } from './ViewedAssetContext';

type AnchorData =
  | { status: 'loading' | 'failed' | 'deleted' }
  | { status: 'found'; name: string; streamUrl?: string | null; chatAssetWaveformData?: number[] };

/** Inside the asset viewer the asset is at hand, and nothing is asked. */
export function useAssetAnnotationAnchorData(variables: {
  channelId: string;
  chatAssetId: string;
}): AnchorData {
  const viewed = useViewedAsset();
  const isAtHand = viewed?.id === variables.chatAssetId;
  // The hook is called in both cases, as hooks must be; `skipToken` is what holds the request
  // back.
  const { data, loading, error } = useQuery(AssetAnnotationAnchorQuery, isAtHand ? skipToken : { variables });

  const asset = isAtHand ? viewed : data?.chatAssetById;
  if (asset?.name) {
    const chatAssetWaveformData = data?.chatAssetWaveformData?.outputWaveform ?? undefined;
    return { status: 'found', name: asset.name, streamUrl: asset.streamUrl, chatAssetWaveformData };
  }
  // A name has been looked for first, so usable data wins over an error. An answer that ended
  // without error and without a name counts as deleted.
  if (error) return { status: 'failed' };
  return { status: loading ? 'loading' : 'deleted' };
}
