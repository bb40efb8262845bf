/*
 * Turns touches and accessibility steps into values from 0 to 1 and draws the value it is given.
 * It holds no value of its own: a touch goes through `moveTo` and `change` to the owner, and the
 * thumb moves once the owner passes the new value back. The one thing it remembers is the value
 * from before a touch, for a drag that gets cancelled.
 */
import { useRef } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { toFraction, useComponentSize } from '#/designsystem';
import { sliderStepProps, sliderValueProps } from '#/platform/slider';
import { useHorizontalTouch } from './useHorizontalTouch';

const TrackHeight = 4;
const StepsByKey = 20;

type Props = {
  /** From 0 to 1. */
  value: number;
  onValueChange: (value: number) => void;
  accessibilityLabel: string;
  /** Of the thumb and of the track before it. */
  color: string;
  trackColor: string;
  thumbSize: number;
  style?: StyleProp<ViewStyle>;
};

/** A fader: the thumb goes to wherever the finger is, and shows only what its owner has accepted. */
export function Slider({ value, onValueChange, color, trackColor, thumbSize, style, ...rest }: Props) {
  const [{ width }, onLayout] = useComponentSize(false);

  // A value equal to the current one is not reported, so a finger held still at one spot causes no
  // further updates.
  function change(wanted: number) {
    const next = toFraction(wanted);
    if (next !== value) onValueChange(next);
  }
  function moveTo(x: number) {
    // The thumb's centre travels from half a thumb inside one edge to half a thumb inside the
    // other. With a width of 200 and a thumb of 20, x = 10 gives 0, x = 100 gives 90 / 180 = 0.5
    // and x = 190 gives 1. Until the width exceeds the thumb there is no travel to divide by.
    if (width > thumbSize) change((x - thumbSize / 2) / (width - thumbSize));
  }
  // Steps land on multiples of 0.05: from 0.52 a step up gives round(11.4) / 20 = 0.55.
  const step = (direction: number) => change(Math.round(value * StepsByKey + direction) / StepsByKey);
  const valueBefore = useRef(value);
  const gesture = useHorizontalTouch({
    onStart(x) {
      // Must come before `moveTo`, which may make the owner change `value`. The ref outlives the
      // redraws that follow during the drag.
      valueBefore.current = value;
      moveTo(x);
    },
    onMove: moveTo,
    onEnd: moveTo,
    // The list has taken the finger after all.
    onCancel: () => change(valueBefore.current),
  });

  const percent = Math.round(value * 100);
  // The negative margins on both sides cancel the thumb's width in the row, so its centre sits at
  // the end of the fill.
  const thumb = { width: thumbSize, height: thumbSize, borderRadius: thumbSize, marginLeft: -thumbSize / 2 };
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View
        collapsable={false}
        pointerEvents="box-only"
        role="slider"
        {...rest}
        {...sliderValueProps({ now: percent, max: 100, text: `${percent}%` })}
        {...sliderStepProps(step)}
        onLayout={onLayout}
        style={[styles.area, { paddingHorizontal: thumbSize / 2 }, style]}
      >
        <View style={[styles.track, { backgroundColor: trackColor }]}>
          <View style={[styles.fill, { width: `${value * 100}%`, backgroundColor: color }]} />
          <View style={[thumb, { backgroundColor: color, flexShrink: 0, marginRight: -thumbSize / 2 }]} />
        </View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: { height: 44, justifyContent: 'center', cursor: 'pointer', userSelect: 'none' },
  track: { height: TrackHeight, borderRadius: TrackHeight / 2, flexDirection: 'row', alignItems: 'center' },
  fill: { height: TrackHeight, borderRadius: TrackHeight / 2 },
});
