export const MainChartColor = '#32CBCB';
export const SecondaryChartColor = '#3C6ED7';
export const RuleColor = 'rgba(255,255,255,0.2)';

export const DefaultChartConfig = {
  showVerticalLines: false,
  hideRules: false,
  animateOnDataChange: false,
  animateOnMount: true,
  animationOnMountDuration: 500,
  isCurved: false,
  isAreaChart: false,
  thickness: 2,
  /** A fixed distance between points, in place of the one that fits the width. */
  spacingValue: undefined as number | undefined,
  hideYAxisText: false,
  showStripOnFocus: true,
  showTextOnFocus: true,
  dataPointRadius: 6,
};

export type ChartConfig = typeof DefaultChartConfig;
