import { LibraryPendingState as State, LibraryPendingStep as Step } from '#/identity/schema.generated';
import { hasFailed, isRunning, type PendingItem } from '../mapRequiredPendingItemsData';

type Input = { item: PendingItem; previewStepName?: string };

const RunningTexts: Partial<Record<Step, string>> = {
  [Step.Mastering]: 'Mastering...',
  [Step.Preview]: 'Preparing preview...',
  [Step.Stem]: 'Preparing stem...',
  [Step.Upload]: 'Uploading...',
};

export const isFinishedPreview = (item: PendingItem) =>
  item.processingState === State.Completed && item.processingStep === Step.Preview;

function statusText({ item, previewStepName }: Input) {
  if (hasFailed(item)) return 'Failed';
  if (!isRunning(item)) return isFinishedPreview(item) ? 'Preview ready' : 'Done';
  if (item.processingStep === Step.Preview && previewStepName) return previewStepName;
  return RunningTexts[item.processingStep] ?? 'Processing...';
}

export const getRequiredDataFromItem = (input: Input) => ({
  copy: statusText(input),
  isInProgress: isRunning(input.item),
  isError: hasFailed(input.item),
});
