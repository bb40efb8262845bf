/*
 * Draws one stretch of the ruler as two SVG paths, tall ticks for whole seconds and short ones
 * between them, with the labels as text on top. Only the container knows where the stretch lies on
 * the time axis; ticks and labels inside count from its own left edge.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { palette, Text } from '#/designsystem';
import { PLAYBACK_TIMELINE_HEIGHT, WIDTH_PER_SECOND } from '../constants';

const TIMELINE_VIEW_STEP_PER_SECOND = 4;
/**
 * 32 px per second over 4 steps make 8 px.
 */
export const WIDTH_PER_STEP = WIDTH_PER_SECOND / TIMELINE_VIEW_STEP_PER_SECOND;
const FONT_SIZE = 12;
const LabelInset = 5;

const range = (count: number) => Array.from({ length: count }, (_, index) => index);

/**
 * Each tick is a closed shape, 1 px wide, that rises from the bottom edge: step 5 at height 13
 * gives `M40 40v-13h1v13z`.
 */
const ticks = (steps: number[], height: number) =>
  steps
    .map((step) => `M${step * WIDTH_PER_STEP} ${PLAYBACK_TIMELINE_HEIGHT}v-${height}h1v${height}z`)
    .join('');

/** The ticks and labels of some whole seconds, at their place on the project's time axis. */
export const RulerBatch = memo(function RulerBatch({ from, seconds }: { from: number; seconds: number }) {
  // 10 seconds give steps 0 to 39. The tick at the end is left to the next batch, which begins
  // with it.
  const steps = range(seconds * TIMELINE_VIEW_STEP_PER_SECOND);
  const isWholeSecond = (step: number) => step % TIMELINE_VIEW_STEP_PER_SECOND === 0;
  const between = steps.filter((step) => !isWholeSecond(step));
  return (
    <View style={[styles.batch, { left: from * WIDTH_PER_SECOND }]}>
      <Svg width={seconds * WIDTH_PER_SECOND} height={PLAYBACK_TIMELINE_HEIGHT}>
        <Path d={ticks(steps.filter(isWholeSecond), PLAYBACK_TIMELINE_HEIGHT)} fill="#647281" />
        <Path d={ticks(between, Math.floor(PLAYBACK_TIMELINE_HEIGHT / 3))} fill="#36485c" />
      </Svg>
      {range(seconds).map((index) => (
        <Text
          key={index}
          allowFontScaling={false}
          style={[styles.label, { left: index * WIDTH_PER_SECOND + LabelInset }]}
        >
          {from + index}
        </Text>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  batch: { position: 'absolute' },
  label: {
    position: 'absolute',
    color: palette.neutral[300],
    fontFamily: 'serif',
    fontSize: FONT_SIZE,
    fontWeight: '500',
    lineHeight: FONT_SIZE + 4,
  },
});
