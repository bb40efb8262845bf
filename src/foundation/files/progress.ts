export type TransferProgress = {
  /** Exceeds 1 when more is moved than was estimated. */
  progress: number;
  totalBytesWritten: number;
  totalBytesExpectedToWrite: number;
};

export type OnTransferProgress = (progress: TransferProgress) => void;

/** One for each transfer of a call; empty until that transfer first reports. */
type ProgressSlot = { written: number; expected: number } | undefined;

export function computeProgress(slots: readonly ProgressSlot[], expectedTotal: number): TransferProgress {
  const totalBytesWritten = slots.reduce((sum, slot) => sum + (slot?.written ?? 0), 0);
  return {
    progress: slots.length > 0 ? totalBytesWritten / expectedTotal : 0,
    totalBytesWritten,
    totalBytesExpectedToWrite: expectedTotal,
  };
}

/** Joins the reports of several transfers. Without an estimate for each there is nothing to tell. */
export function combineProgress(
  requests: readonly { estimatedSizeInBytes?: number }[],
  onProgress?: OnTransferProgress,
) {
  const total = requests.reduce((sum, request) => sum + (request.estimatedSizeInBytes ?? NaN), 0);
  const slots = requests.map((): ProgressSlot => undefined);

  function report(index: number, written: number, expected: number) {
    slots[index] = { written, expected };
    if (total) onProgress?.(computeProgress(slots, total));
  }
  function finish(index: number) {
    const slot = slots[index];
    if (slot) report(index, slot.expected, slot.expected);
  }
  return { report, finish };
}
