import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { fadeIn, isEqualByValue, memoByValue, useComponentSize } from '../layout';
import { BorderRadius, ButtonGroupElements, Height } from './ButtonGroupElements';

type ButtonGroupElement<Value> = { element: Value; displayValue: string; isDefault?: boolean };

type Props<Value> = {
  elements: readonly ButtonGroupElement<Value>[];
  /** Also called with the current element once the width is known, and when the width or the list changes. */
  onSelect: (element: Value) => void;
};

const slideTo = (offset: number) => ({
  transform: [{ translateX: offset }],
  transitionProperty: 'transform' as const,
  transitionDuration: 200,
  transitionTimingFunction: 'ease-in-out' as const,
});

/** Keeps the value it had for as long as the new one says the same. */
function useStableValue<Value>(value: Value) {
  const [stable, setStable] = useState(value);
  if (!isEqualByValue(stable, value)) setStable(value);
  return stable;
}

function SegmentedControl<Value>({ elements: givenElements, onSelect }: Props<Value>) {
  const elements = useStableValue(givenElements);
  const [size, onLayout] = useComponentSize();
  const defaultIndex = Math.max(
    elements.findIndex(({ isDefault }) => isDefault),
    0,
  );
  const [chosenIndex, setChosenIndex] = useState(defaultIndex);
  const currentIndex = chosenIndex < elements.length ? chosenIndex : defaultIndex;

  function report(index: number) {
    const entry = elements[index];
    if (entry) onSelect(entry.element);
  }
  function select(index: number) {
    setChosenIndex(index);
    report(index);
  }
  const reportCurrent = useEffectEvent(() => report(currentIndex));
  useEffect(() => {
    if (size.width > 0) reportCurrent();
  }, [size, elements]);

  const labels = elements.map(({ displayValue }) => displayValue);
  const segmentWidth = labels.length ? Math.round(size.width / labels.length) : 0;
  const offset = currentIndex * segmentWidth;

  return (
    <View style={styles.group} onLayout={onLayout}>
      <ButtonGroupElements
        variant="ghost"
        labels={labels}
        segmentWidth={segmentWidth}
        currentIndex={currentIndex}
        onPress={select}
      />
      {segmentWidth > 0 && (
        <Animated.View
          aria-hidden
          style={[styles.highlight, { width: segmentWidth }, fadeIn(200, 200), slideTo(offset)]}
        >
          <Animated.View style={[{ width: size.width }, slideTo(-offset)]}>
            <ButtonGroupElements labels={labels} segmentWidth={segmentWidth} />
          </Animated.View>
        </Animated.View>
      )}
    </View>
  );
}

// Wrapping forgets the type parameter.
export const ButtonGroup = memoByValue(SegmentedControl) as typeof SegmentedControl;

const styles = StyleSheet.create({
  group: { width: '100%', height: Height },
  highlight: {
    position: 'absolute',
    left: 0,
    height: Height,
    borderRadius: BorderRadius,
    backgroundColor: 'white',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
