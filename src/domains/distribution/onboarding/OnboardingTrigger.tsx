import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useIsFocused, useNavigation, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useOpenDistroShowcase } from './useDistroShowcaseCarousel';

/** Shows the showcase to a member without releases, once for each press on the tab. It draws nothing itself. */
export function OnboardingTrigger() {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const isFocused = useIsFocused();
  const { hasNoReleases, handleOpen } = useOpenDistroShowcase();
  const wasShown = useRef(false);

  const open = useEffectEvent(() => handleOpen(wasShown));
  useEffect(() => {
    if (isFocused && hasNoReleases) open();
  }, [isFocused, hasNoReleases]);
  useEffect(() => navigation.addListener('tabPress', () => void (wasShown.current = false)), [navigation]);
  return null;
}
