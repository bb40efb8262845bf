import { EventIds, log } from '#/foundation/logging';
import { LibraryPendingStep as Step } from '#/identity/schema.generated';
import { isRunning, type CancellableItem } from './mapRequiredPendingItemsData';

const Final = 'This cannot be undone.';
const Generic = { title: 'Dismiss', text: Final };

export function getConfirmationBottomSheetCopy(item: CancellableItem) {
  if (!isRunning(item)) {
    log.error('Trying to discard "not in progress item"', EventIds.InputPropsError, undefined, { item });
    return Generic;
  }
  const { name } = item;
  switch (item.processingStep) {
    case Step.Mastering:
      return { title: 'Dismiss mastering', text: `Do you want to stop mastering ${name}? ${Final}` };
    case Step.Preview:
      return {
        title: 'Cancel master preview',
        text: `You are about to cancel the mastering preview for "${name}". ${Final}`,
      };
    case Step.Stem:
      return { title: 'Dismiss stem create', text: `Do you want to stop stem ${name}? ${Final}` };
    case Step.Upload:
      return { title: 'Dismiss upload', text: `Do you want to stop uploading ${name}? ${Final}` };
    default:
      return Generic;
  }
}
