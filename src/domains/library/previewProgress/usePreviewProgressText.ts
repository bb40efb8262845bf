/*
 * Turns the age and the estimate of a preview into a percentage that moves without further answers
 * from the service. The hook works out a starting value once, then a chain of timers adds one per
 * cent at a time, and the stage name follows from the current value. New inputs stop the chain and
 * start it afresh from the clock.
 */
import { useEffect, useState } from 'react';
import { LibraryPendingState, LibraryPendingStep } from '#/identity/schema.generated';
import { calculateProgress } from './calculateProgress';
import { getProgressStepFromProgress, PreviewProgressStepTrans, RatioTimePerStep } from './progressSteps';

type Work = {
  creationTime?: string | null;
  estimatedTimeToCompletionInMS?: number | null;
  processingStep?: LibraryPendingStep;
  processingState?: LibraryPendingState;
};

/** Counts up from `progress`, slower in the longer steps. Gives the function that stops it. */
function countUp(progress: number, estimate: number, onCount: (progress: number) => void) {
  // Holds the latest timer of the chain; since each one is set by the one before, clearing it ends
  // the count.
  let timer: ReturnType<typeof setTimeout> | undefined;
  function count(percent: number) {
    onCount(percent);
    // With a ratio of 5 and an estimate of 120000 ms, one per cent lasts 600 ms; with 15 it lasts
    // 1800 ms.
    const delay = Math.floor((RatioTimePerStep[getProgressStepFromProgress(percent)] * estimate) / 1000);
    // An estimate of 0 gives no delay, so the count stays where it began instead of racing to 100.
    if (percent < 100 && delay > 0) timer = setTimeout(() => count(percent + 1), delay);
  }
  count(progress);
  return () => clearTimeout(timer);
}

/** A percentage that advances by itself while a preview is being made, and the name of its stage. */
export function usePreviewProgressText({
  creationTime,
  estimatedTimeToCompletionInMS,
  processingStep,
  processingState,
}: Work) {
  const [progress, setProgress] = useState<number>();
  const isRunning =
    processingStep === LibraryPendingStep.Preview && processingState === LibraryPendingState.InProgress;

  useEffect(() => {
    // Progress is not reset here: before any run it is undefined, and after one it keeps its last
    // value.
    if (!isRunning || !creationTime) return undefined;
    const start = calculateProgress({ startingDate: creationTime, estimatedTimeToCompletionInMS });
    return countUp(start, estimatedTimeToCompletionInMS ?? 0, setProgress);
  }, [isRunning, creationTime, estimatedTimeToCompletionInMS]);

  return {
    progress,
    currentProgressStepName: PreviewProgressStepTrans[getProgressStepFromProgress(progress)],
  };
}
