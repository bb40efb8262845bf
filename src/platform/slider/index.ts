import type { ViewProps } from 'react-native';
import type { Slider } from './types';

export const sliderValueProps: Slider['valueProps'] = ({ now, max, text }) => {
  'worklet';
  return { accessibilityValue: { min: 0, max, now, text } };
};

export const sliderStepProps: Slider['stepProps'] = (onStep): ViewProps => ({
  accessible: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
});
