import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';

type WayOut = (navigation: ScreenProps<ScreenName>['navigation']) => void;

/**
 * For a screen that leaves when its request has ended. By then the member may have gone back, or opened something
 * above it: the way out is taken only while the screen is in front, so it never closes another one.
 */
export function useLeaveScreen() {
  const navigation = useNavigation<Parameters<WayOut>[0]>();
  const isFocused = useIsFocused();
  const [wayOut, setWayOut] = useState<WayOut>();

  useEffect(() => {
    if (isFocused && navigation.isFocused()) wayOut?.(navigation);
  }, [isFocused, navigation, wayOut]);
  return (way: WayOut) => setWayOut(() => way);
}
