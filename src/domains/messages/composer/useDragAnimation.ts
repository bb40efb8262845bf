import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { ScreenName } from '#/foundation/navigation';
import { getMaxInputHeight, withinBounds } from './inputHeight';

/** The field grows with its text until the user has dragged it to a height of their own. */
export function useDragAnimation({ isShown, textHeight }: { isShown: boolean; textHeight: number }) {
  const isAssetViewer = use(NavigationRouteContext)?.name === ScreenName.AssetViewer;
  const maxHeight = getMaxInputHeight(isAssetViewer, useWindowDimensions().height);
  const draggedHeight = useSharedValue<number | undefined>(undefined);
  const heightAtStart = useSharedValue(0);
  useEffect(() => draggedHeight.set(undefined), [isShown, draggedHeight]);

  const handleGestureEvent = Gesture.Pan()
    .hitSlop(10)
    .onStart(() => {
      heightAtStart.set(withinBounds(draggedHeight.get() ?? textHeight, maxHeight));
      draggedHeight.set(heightAtStart.get());
    })
    .onUpdate(({ translationY }) =>
      draggedHeight.set(withSpring(withinBounds(heightAtStart.get() - translationY, maxHeight))),
    );

  const animatedHeightStyle = useAnimatedStyle(() => ({
    height: isShown ? withinBounds(draggedHeight.get() ?? textHeight, maxHeight) : 36,
  }));
  return { handleGestureEvent, animatedHeightStyle };
}
