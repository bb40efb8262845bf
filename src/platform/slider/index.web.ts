import type { Slider } from './types';

const Directions: Record<string, -1 | 1> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };

// As texts, because animated props give numbers the unit "px".
export const sliderValueProps: Slider['valueProps'] = ({ now, max, text }) => {
  'worklet';
  return { 'aria-valuenow': String(now), 'aria-valuemax': String(max), 'aria-valuetext': text };
};

export const sliderStepProps: Slider['stepProps'] = (onStep) => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const direction = Directions[event.key];
    if (!direction) return;
    event.preventDefault();
    onStep(direction);
  },
});
