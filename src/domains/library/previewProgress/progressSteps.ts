/** What the wait for a preview is said to be, in order. The service itself reports no progress. */
export const PreviewProgressStep = {
  ListeningA: 'Analyzing your music',
  ListeningB: 'Detecting genre',
  ListeningC: 'Detecting sub-genre',
  BuildingA: 'Building custom plugin chain',
  BuildingB: 'Adapting engine to style',
  AdjustingA: 'Optimizing stereo field',
  AdjustingB: 'Balancing dynamics',
  AdjustingC: 'Adjusting frequency balance',
  AdjustingD: 'Optimizing loudness',
  AdjustingE: 'Applying magic touch',
  GeneratingA: 'Preparing your preview',
  GeneratingB: 'Generating preview',
  GeneratingC: 'Almost there',
} as const;
export type PreviewProgressStep = (typeof PreviewProgressStep)[keyof typeof PreviewProgressStep];

/**
 * Object.values keeps the order in which the keys are written, so moving a line in
 * PreviewProgressStep changes the order of the stages shown.
 */
const Steps = Object.values(PreviewProgressStep);

/**
 * Keyed by the step's text, not its short key: 'Detecting genre' gives 'Detecting genre...'.
 */
export const PreviewProgressStepTrans = Object.fromEntries(
  Steps.map((step) => [step, `${step}...`]),
) as Record<PreviewProgressStep, string>;

/** Each step's share of the estimate, in per cent. */
export const RatioTimePerStep: Record<PreviewProgressStep, number> = {
  [PreviewProgressStep.ListeningA]: 5,
  [PreviewProgressStep.ListeningB]: 5,
  [PreviewProgressStep.ListeningC]: 5,
  [PreviewProgressStep.BuildingA]: 15,
  [PreviewProgressStep.BuildingB]: 15,
  [PreviewProgressStep.AdjustingA]: 5,
  [PreviewProgressStep.AdjustingB]: 5,
  [PreviewProgressStep.AdjustingC]: 5,
  [PreviewProgressStep.AdjustingD]: 5,
  [PreviewProgressStep.AdjustingE]: 10,
  [PreviewProgressStep.GeneratingA]: 10,
  [PreviewProgressStep.GeneratingB]: 10,
  [PreviewProgressStep.GeneratingC]: 5,
};

/**
 * Splits 0 to 100 evenly over the 13 steps; the ratios above play no part in the choice. Missing
 * progress counts as 0 and gives the first step.
 */
export function getProgressStepFromProgress(progress?: number) {
  // At 25 per cent this is 13 * 25 / 100 = 3.25, so place 3, 'Building custom plugin chain'.
  const place = Math.floor((Steps.length * (progress || 0)) / 100);
  // At 100 the place would be 13, one past the end, so it is held at 12, 'Almost there'.
  return Steps[Math.min(Math.max(place, 0), Steps.length - 1)]!;
}
