type Estimate = { startingDate?: string | null; estimatedTimeToCompletionInMS?: number | null };

/** How much of the estimate has passed, in whole per cent from 0 to 100. */
export function calculateProgress({ startingDate, estimatedTimeToCompletionInMS }: Estimate) {
  if (!startingDate || !estimatedTimeToCompletionInMS) return 0;
  const elapsed = Date.now() - Date.parse(startingDate) || 0;
  return Math.min(Math.max(Math.floor((elapsed * 100) / estimatedTimeToCompletionInMS), 0), 100);
}
