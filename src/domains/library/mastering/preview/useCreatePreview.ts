import { useApolloClient } from '@apollo/client/react';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { getErrorType } from '#/identity';
import { LibraryPendingItemsQuery } from '../../pending';
import { CreatePreviewMutation, type PersistentToastFragment } from './preview.generated';

type CreationOutcome = { estimatedTimeToCompletionInMS: number; pendingItemId?: string };

const MissingOriginalErrors: (string | undefined)[] = ['OriginalNotFound', 'AssetNotFound', 'AssetDeleted'];

export function handleCreatePreviewError({ error, assetId }: { error: unknown; assetId: string }) {
  if (MissingOriginalErrors.includes(getErrorType(error))) {
    showFailure('The original file needed to master was deleted.');
    const message = 'Error while creating the preview; the original file was not found or deleted.';
    log.warn(message, EventIds.OriginalNotFoundWarning, error, { assetId });
  } else {
    showFailure('An error occurred. Your master was not created');
    log.error('Error while creating the preview', EventIds.CreatePreviewError, error, { assetId });
  }
}

function outcomeOf(
  pendingItem: PersistentToastFragment | null | undefined,
  assetId: string,
): CreationOutcome {
  const message = `\u001b[33m [createPreview mutation] Creation state: ${pendingItem?.creationState} \u001b[0m`;
  log.info(message, EventIds.CreatePreviewCreationStateInfo, { pendingItem });

  if (!pendingItem) {
    log.error('No preview data on "createPreviewHandler"', EventIds.NoCreatePreviewData);
  } else if (pendingItem.creationState === 'Error') {
    log.error('Preview is in a FAILED state', EventIds.CreatePreviewError, undefined, { assetId });
  } else if (pendingItem.creationState !== 'PreviewCompleted') {
    const { estimatedTimeToCompletionInMS, pendingId } = pendingItem;
    return { estimatedTimeToCompletionInMS, pendingItemId: pendingId ?? undefined };
  }
  return { estimatedTimeToCompletionInMS: 0 };
}

export function useCreatePreview() {
  const client = useApolloClient();

  const createOrCheckPreview = ({ assetId, isAlbum }: { assetId: string; isAlbum: boolean }) =>
    client
      .mutate({
        mutation: CreatePreviewMutation,
        variables: { assetId, isAlbum },
        refetchQueries: [LibraryPendingItemsQuery],
      })
      .then(
        ({ data }) => outcomeOf(data?.createPreview, assetId),
        (error: unknown) => {
          handleCreatePreviewError({ error, assetId });
          throw error;
        },
      );
  return { createOrCheckPreview };
}
