import { InAppMessagesTriggerKind } from '#/core/push';
import { useShowOneSignalInAppMessage } from './newFeaturesMessage';
import { useShowAppRatingModalIfNeeded } from './ratingPrompt';

export function useLaunchPrompts() {
  useShowAppRatingModalIfNeeded();
  useShowOneSignalInAppMessage(InAppMessagesTriggerKind.NewFeatures);
}
