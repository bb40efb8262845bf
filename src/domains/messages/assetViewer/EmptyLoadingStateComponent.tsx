/*
 * Fills the comment list while it has nothing to show: a spinner during loading, otherwise a drawn
 * hint about timestamped comments. The hint gives way when the keyboard is up on a narrower
 * screen.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import {
  fadeIn,
  Loading,
  palette,
  spacing,
  Text,
  useBreakpoint,
  useKeyboardValuesFromStore,
} from '#/designsystem';

/**
 * One height per bar, each bar centred on y 72. The tallest, 32, spans 56 to 88 in a picture 89
 * high. The twentieth bar starts at 1 + 19 * 8 = 153 and ends at 157, within the width of 159, so
 * another bar would need a wider picture.
 */
const BarHeights = [8, 14, 22, 12, 26, 18, 30, 20, 12, 24, 32, 16, 26, 10, 20, 28, 14, 22, 12, 8];
/**
 * Ties the colours to the marker line at x 63: the eighth bar ends at 61 and the ninth starts at
 * 65, so the line stands between them. Changing this number means moving the line as well.
 */
const PlayedBars = 8;

/** A comment pinned to a waveform. */
const CommentsPicture = () => (
  <Svg width={159} height={89} aria-hidden>
    {BarHeights.map((height, index) => (
      <Rect
        key={index}
        x={1 + index * 8}
        y={72 - height / 2}
        width={4}
        height={height}
        rx={2}
        fill={index < PlayedBars ? palette.primary[500] : palette.neutral[600]}
      />
    ))}
    <Path d="M63 36v53" stroke={palette.neutral[50]} strokeWidth={1.5} />
    <Path
      d="M76 0h58a14 14 0 0 1 14 14v12a14 14 0 0 1-14 14H62V14A14 14 0 0 1 76 0"
      fill={palette.neutral[700]}
    />
    <Circle cx={81} cy={20} r={9} fill={palette.primary[500]} />
    <Path
      d="M81 15v5l3.5 2"
      stroke={palette.neutral[900]}
      strokeWidth={1.8}
      strokeLinecap="round"
      fill="none"
    />
    <Path d="M99 15h37M99 25h24" stroke={palette.neutral[300]} strokeWidth={4} strokeLinecap="round" />
  </Svg>
);

const AssetMessagesEmptyStateIndicator = () => (
  <Animated.View style={[styles.column, fadeIn(500)]}>
    <CommentsPicture />
    <Text size="xl" style={[styles.centred, styles.title]}>
      Timestamp your feedback
    </Text>
    <Text size="md" contrast="low" style={styles.centred}>
      Pin your comments to an exact moment in a track.
    </Text>
  </Animated.View>
);

export function EmptyLoadingStateComponent({ isLoading }: { isLoading: boolean }) {
  const { width, orientation } = useBreakpoint();
  const { isKeyboardWillShow } = useKeyboardValuesFromStore();
  // Comes before the check for room, so the spinner shows even with the keyboard up.
  if (isLoading) return <Loading />;
  // With the keyboard up, a width of 1200 drops the hint in landscape (limit 1440) but keeps it in
  // portrait (limit 1024).
  const composerNeedsRoom = isKeyboardWillShow && width <= (orientation === 'landscape' ? 1440 : 1024);
  return composerNeedsRoom ? null : <AssetMessagesEmptyStateIndicator />;
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
    overflow: 'hidden',
  },
  title: { marginTop: spacing.xl },
  centred: { textAlign: 'center' },
});
