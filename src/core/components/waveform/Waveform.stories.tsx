/*
 * Shows the single waveform in its variations: scales, progress, animated colours, bar sizes and a
 * long scrolling recording. Most stories hand over fixed or random data and leave the rest to
 * defaults. The last one ties a drag to the scroll position through shared values, so that
 * `Waveform` can move its window without a redraw for each movement.
 */
import { useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { clamp, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { CenterViewDecorator, type Meta } from '#/devtools/storyKit';
import { createRandomWaveform } from './stories/createRandomWaveform';
import { Waveform } from './Waveform';

export default { title: 'Core/Player/Waveform', decorators: [CenterViewDecorator] } satisfies Meta;

const Height = 80;
/**
 * Rises evenly from 0 and stops short of 1: a length of 4 gives 0, 0.25, 0.5 and 0.75.
 */
const ramp = (length: number) => Array.from({ length }, (_, index) => index / length);

export const Default = () => (
  <View style={{ flex: 1, gap: 10, maxHeight: 200 }}>
    <Waveform height={Height} waveformData={ramp(60)} />
    <Waveform height={Height} waveformData={createRandomWaveform(60, 100)} />
  </View>
);

/**
 * With `waveformMax` at 1 the bars are scaled against 1 instead of the largest random value, so
 * even the tallest may not fill the height.
 */
export function RelativePosition() {
  const value = useSharedValue(0.3);
  return (
    <Waveform height={Height} waveformData={createRandomWaveform()} waveformMax={1} progress={{ value }} />
  );
}

/**
 * One value in seven is 1 and the others are 0. The zeros still show, as bars one point high.
 */
export const EmptyData = () => (
  <Waveform height={Height} waveformData={Array.from({ length: 60 }, (_, index) => (index % 7 ? 0 : 1))} />
);

export function UpdatedColor() {
  const value = useSharedValue(0.3);
  // Colours in shared values take the animated path in `Bars`, which starts out transparent and
  // fills in once the value arrives.
  const playedColor = useSharedValue('yellow');
  const barColor = useSharedValue('red');
  return (
    <Waveform
      height={Height}
      waveformData={createRandomWaveform()}
      waveformMax={1}
      drawingConfig={{ barWidth: 2, barGap: 2 }}
      progress={{ value, barColor: playedColor }}
      barColor={barColor}
    />
  );
}

export const UpdatedBarConfig = () => (
  <Waveform
    height={Height}
    waveformData={createRandomWaveform()}
    drawingConfig={{ barWidth: 4, barGap: 1 }}
  />
);

const HugeLength = 10_000;
/**
 * Built once for the module, so redraws of the story reuse the same 10,000 values.
 */
const HugeRamp = ramp(HugeLength);

export function HugeData() {
  const { width } = useWindowDimensions();
  const visibleStartTime = useSharedValue(0);
  const nbVisibleBars = useDerivedValue(() => Math.floor(width / 2));
  // Every update takes the whole way so far, so a long drag gathers speed.
  const pan = Gesture.Pan().onUpdate(({ translationX }) => {
    // A drag to the left has a negative translation, so subtracting it moves forward: from 100, a
    // translation of -5 gives 105.
    visibleStartTime.set(clamp(Math.floor(visibleStartTime.get() - translationX), 0, HugeLength - width));
  });
  return (
    <GestureDetector gesture={pan}>
      <View style={{ flex: 1, height: Height }}>
        <Waveform
          height={Height}
          waveformData={HugeRamp}
          dynamicScrollConfig={{ visibleStartTime, barsPerSecond: 4, nbVisibleBars }}
        />
      </View>
    </GestureDetector>
  );
}
