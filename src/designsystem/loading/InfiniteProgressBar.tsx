import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { progressStyles } from './progressStyles';

function RunningBar() {
  const { width } = useWindowDimensions();
  return (
    <View accessible role="progressbar" aria-label="Loading" style={progressStyles.track}>
      <Animated.View
        style={[
          progressStyles.fill,
          {
            width: width / 3,
            animationName: {
              from: { transform: [{ translateX: -width / 3 }] },
              to: { transform: [{ translateX: width }] },
            },
            animationDuration: 1400,
            animationTimingFunction: 'ease-in-out',
            animationIterationCount: 'infinite',
          },
        ]}
      />
    </View>
  );
}

export const InfiniteProgressBar = memo(RunningBar);
