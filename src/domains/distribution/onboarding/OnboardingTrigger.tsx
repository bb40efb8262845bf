import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useIsFocused, useNavigation, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { watchPlace } from '#/designsystem';
import { useOpenDistroShowcase } from './useDistroShowcaseCarousel';

/** Shows the showcase to a member without releases, once for each press on the tab. It draws nothing itself. */
export function OnboardingTrigger() {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const isFocused = useIsFocused();
  const { hasNoReleases, lookAgain, handleOpen } = useOpenDistroShowcase();
  const wasShown = useRef(false);
  const wasFocused = useRef(isFocused);
  const isStillHere = useRef<() => boolean>(() => true);

  const follow = useEffectEvent(() => {
    const hasReturned = isFocused && !wasFocused.current;
    wasFocused.current = isFocused;
    if (!isFocused || !hasNoReleases) return;
    if (hasReturned) {
      // A first release may have been made elsewhere. The answer comes back here.
      isStillHere.current = watchPlace();
      void lookAgain();
    } else if (isStillHere.current()) handleOpen(wasShown);
  });
  useEffect(() => follow(), [isFocused, hasNoReleases]);
  useEffect(() => navigation.addListener('tabPress', () => void (wasShown.current = false)), [navigation]);
  return null;
}
