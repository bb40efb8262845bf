import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { palette } from '../tokens';
import { toFraction } from './toFraction';

type Props = {
  size: number;
  strokeWidth: number;
  strokeColor: string;
  progress?: number;
  isIndeterminateProgress?: boolean;
  unfilledColor?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const TurningShare = 0.3;

const turning = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 900,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;

export function ProgressSpinner({
  size,
  strokeWidth,
  strokeColor,
  progress = 0,
  isIndeterminateProgress,
  unfilledColor,
  accessibilityLabel,
  style,
}: Props) {
  const centre = size / 2;
  const ring = { cx: centre, cy: centre, r: centre - strokeWidth / 2, strokeWidth, fill: 'none' };
  const circumference = 2 * Math.PI * ring.r;
  const share = isIndeterminateProgress ? TurningShare : toFraction(progress);

  return (
    <View
      accessible
      role="progressbar"
      aria-label={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={isIndeterminateProgress ? undefined : Math.round(share * 100)}
      style={style}
    >
      <Animated.View style={[{ width: size, height: size }, isIndeterminateProgress && turning]}>
        <Svg width={size} height={size}>
          <Circle {...ring} stroke={unfilledColor ?? palette.neutral[700]} />
          {share > 0 && (
            <Circle
              {...ring}
              stroke={strokeColor}
              strokeLinecap="round"
              strokeDasharray={[share * circumference, circumference]}
              transform={`rotate(-90 ${centre} ${centre})`}
            />
          )}
        </Svg>
      </Animated.View>
    </View>
  );
}
