import { usePreviewProgressText } from '../../previewProgress';
import type { PendingItem } from '../mapRequiredPendingItemsData';
import { usePendingLibraryItemsStoreContext } from '../PendingLibraryItemsStoreContext';
import { getErrorCodeText } from './getErrorCodeText';
import { getRequiredDataFromItem, isFinishedPreview } from './getRequiredDataFromItem';
import { ListPendingItem } from './ListPendingItem';
import { useLibraryUploadInProgress } from './useLibraryUploadInProgress';

export function PendingLibraryListItem({ item }: { item: PendingItem }) {
  const { state, actions } = usePendingLibraryItemsStoreContext();
  const { currentProgressStepName } = usePreviewProgressText({ ...item, creationTime: item.creationDate });
  const { itemUploadProgress, copyForUploadingItem } = useLibraryUploadInProgress(item);
  const { copy, isInProgress, isError } = getRequiredDataFromItem({
    item,
    previewStepName: currentProgressStepName,
  });

  return (
    <ListPendingItem
      leftIcon={{
        progress: itemUploadProgress,
        isInProgress,
        isError,
        isPreviewReady: isFinishedPreview(item),
      }}
      rightIcon={{
        onPress: actions.cancelPendingItem(item),
        isDisabled: state.isCancelInProgress,
        isInProgress: state.isCancelInProgress,
      }}
      title={item.name}
      subTitle={isError ? getErrorCodeText(item.error) : (copyForUploadingItem ?? copy)}
      onRowPress={actions.onRowPress({ item })}
    />
  );
}
