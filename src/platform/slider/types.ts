type SliderValue = { now: number; max: number; text: string };

/** What makes a view a slider for people who don't point at it. */
export type Slider = {
  /** A worklet, for animated props: the value changes without the view being drawn again. */
  valueProps(value: SliderValue): object;
  /** Props that report a step back (-1) or forward (1). */
  stepProps(onStep: (direction: -1 | 1) => void): object;
};
