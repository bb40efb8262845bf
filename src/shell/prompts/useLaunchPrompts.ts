/*
 * Starts both launch prompts in one mount, so that they join the same claim of the day.
 */
import { InAppMessagesTriggerKind } from '#/foundation/push';
import { useShowOneSignalInAppMessage } from './newFeaturesMessage';
import { useShowAppRatingModalIfNeeded } from './ratingPrompt';

export function useLaunchPrompts() {
  useShowAppRatingModalIfNeeded();
  useShowOneSignalInAppMessage(InAppMessagesTriggerKind.NewFeatures);
}
