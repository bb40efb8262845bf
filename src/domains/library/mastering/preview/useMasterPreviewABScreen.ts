import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { playerPause } from '#/core/player';
import { EventIds, log } from '#/foundation/logging';
import { usePendingLibraryItemsStoreContext } from '../../pending';
import type { PreviewData } from '../comparison/previewSounds';
import type { MasterPreviewParamList } from '../params';
import { useCloseModal } from '../useCloseModal';
import { useCreatePreview } from './useCreatePreview';
import { useLibraryItemPreviewState } from './useLibraryItemPreviewState';
import { useMissedPreviewState } from './useMissedPreviewState';
import { usePreviewAssetData } from './usePreviewAssetData';
import { usePreviewProgress } from './usePreviewProgress';

type Params = MasterPreviewParamList['MasterPreviewAB'];

/** Asks the service for the preview, one request at a time, and follows its estimate. */
function usePreviewCreation(assetId: string) {
  const { createOrCheckPreview } = useCreatePreview();
  const { calculatePreviewProgress, ...estimate } = usePreviewProgress();
  const [pendingId, setPendingId] = useState<string>();
  const [answer, setAnswer] = useState<'accepted' | 'failed'>();
  const isRunning = useRef(false);

  async function create() {
    const { pendingItemId, estimatedTimeToCompletionInMS } = await createOrCheckPreview({
      isAlbum: false,
      assetId,
    });
    setPendingId(pendingItemId);
    await calculatePreviewProgress({ assetId, estimatedTimeToCompletionInMS });
  }

  async function request() {
    if (isRunning.current) return;
    isRunning.current = true;
    await create().then(
      () => setAnswer('accepted'),
      () => setAnswer('failed'),
    );
    isRunning.current = false;
  }
  return { request, pendingId, answer, estimate };
}

/** Loads the samples each time the preview becomes complete. */
function useCompletedPreview(
  { assetId, assetName }: Params,
  isCompleted: boolean,
  onInsufficient: () => Promise<void>,
) {
  const { fetchPreviewData } = usePreviewAssetData();
  const { actions } = usePendingLibraryItemsStoreContext();
  const [outcome, setOutcome] = useState<PreviewData | 'failed'>();

  const load = useEffectEvent((signal: AbortSignal) =>
    fetchPreviewData({ assetId }).then(
      ({ previews, assetMastersInfo }) => {
        if (signal.aborted) return;
        if (!previews) return void onInsufficient();
        setOutcome({ asset: { id: assetId, name: assetName, assetMastersInfo }, previews });
        void playerPause();
        void actions.cancelPendingItemsByIds([assetId]);
      },
      (error: unknown) => {
        log.error('Error loading preview data', EventIds.MasterPreviewABScreenError, error);
        if (!signal.aborted) setOutcome('failed');
      },
    ),
  );

  useEffect(() => {
    if (!isCompleted) return undefined;
    const completion = new AbortController();
    void load(completion.signal);
    return () => {
      completion.abort();
      // The samples of a preview that is made anew have other addresses.
      setOutcome(undefined);
    };
  }, [isCompleted]);
  return outcome;
}

export function useMasterPreviewABScreen(params: Params) {
  const previewState = useLibraryItemPreviewState(params.assetId);
  const isCompleted = previewState === 'Completed';
  const { request, pendingId, answer, estimate } = usePreviewCreation(params.assetId);
  const outcome = useCompletedPreview(params, isCompleted, request);
  const { actions } = usePendingLibraryItemsStoreContext();
  const closeModal = useCloseModal();
  useMissedPreviewState(params.assetId, !isCompleted);

  const [wasCompletedAtFirst] = useState(isCompleted);
  const start = useEffectEvent(() => wasCompletedAtFirst || request());
  useEffect(() => void start(), []);

  async function cancel() {
    if (!pendingId) return log.error('[handleOnCancelPreviewPress] No preview id', EventIds.InputPropsError);
    await actions.cancelPendingItem({
      id: pendingId,
      name: params.assetName,
      assetType: 'Audio',
      processingState: 'InProgress',
      processingStep: 'Preview',
    })();
    closeModal();
  }

  // Until the request is answered, the cache may still tell how an earlier preview ended.
  const isStateCurrent = wasCompletedAtFirst || !!answer;
  const hasEnded = isStateCurrent && (previewState === 'Canceled' || previewState === 'Failed');
  const isError = isCompleted ? outcome === 'failed' : answer === 'failed' || hasEnded;
  if (!isCompleted || outcome === 'failed') {
    return {
      face: 'preparing',
      ...estimate,
      isError,
      handleOnPress: cancel,
      isCancelButtonDisabled: !pendingId,
    } as const;
  }
  return outcome ? ({ face: 'comparing', data: outcome } as const) : ({ face: 'loading' } as const);
}
