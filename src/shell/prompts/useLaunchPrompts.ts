import { useEffect } from 'react';
import { InAppMessagesTriggerKind } from '#/core/push';
import { showOneSignalInAppMessage } from './newFeaturesMessage';
import { showAppRatingModalIfNeeded } from './ratingPrompt';
import { createOpening } from './usage';

export function useLaunchPrompts() {
  useEffect(() => {
    const mounted = new AbortController();
    const opening = createOpening(mounted.signal);
    void showAppRatingModalIfNeeded(opening);
    void showOneSignalInAppMessage(InAppMessagesTriggerKind.NewFeatures, opening);
    return () => mounted.abort();
  }, []);
}
