import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { spacing, Text } from '#/designsystem';
import { formatPointDate } from '../figures/history';
import { TimeFilters } from '../figures/timeFilters';
import { RuleColor, type ChartConfig } from './chartConfig';
import {
  getValueLabels,
  PlotBottom,
  PlotHeight,
  PlotTop,
  Sections,
  ValueLabelsWidth,
  type ChartGeometry,
} from './geometry';

const DateWidth = 100;
const LineHeight = 20;
/** Below this distance two upright dates run into each other. */
const DatesApart = 13;

const heightOf = (section: number) => PlotBottom - (section * PlotHeight) / Sections;

const DateLabel = ({ date, x }: { date: string; x: number }) => (
  <Text
    size="sm"
    contrast="low"
    allowFontScaling={false}
    style={[styles.date, { left: x - DateWidth / 2 - 3 }]}
  >
    {formatPointDate(date, 'MMM DD')}
  </Text>
);

type Props = { geometry: ChartGeometry; config: ChartConfig; timeFilter: TimeFilters };

/** The date under a point, where the point has one. */
function YDateLabel({ index, geometry }: { index: number; geometry: ChartGeometry }) {
  const date = geometry.dateOf(index);
  return date ? <DateLabel date={date} x={geometry.xOf(index)} /> : null;
}

export function ChartAxes({ geometry, config, timeFilter }: Props) {
  const { width, maxValue, isFlat, xOf, indicesApart } = geometry;
  const rules = Array.from(
    { length: config.hideRules ? 1 : Sections + 1 },
    (_, section) => `M${ValueLabelsWidth} ${heightOf(section)}H${width}`,
  );
  const upright = (x: number) => `M${x} ${PlotTop}V${PlotBottom}`;
  const datesApart = Math.max(DatesApart, timeFilter === TimeFilters.OneMonth ? geometry.spacing * 1.5 : 0);

  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width={width} height={PlotBottom + 1}>
        <Path d={rules.join('') + upright(ValueLabelsWidth)} stroke={RuleColor} />
        {config.showVerticalLines && (
          <Path d={indicesApart(6).map(xOf).map(upright).join('')} stroke={RuleColor} strokeWidth={3} />
        )}
      </Svg>
      {!isFlat &&
        !config.hideYAxisText &&
        getValueLabels(maxValue).map((label, section) => (
          <Text
            key={section}
            size="sm"
            contrast="low"
            numberOfLines={1}
            allowFontScaling={false}
            style={[styles.value, { top: heightOf(section) - LineHeight / 2 }]}
          >
            {label}
          </Text>
        ))}
      {indicesApart(datesApart).map((index) => (
        <YDateLabel key={index} index={index} geometry={geometry} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  value: { position: 'absolute', left: 0, width: ValueLabelsWidth - spacing.xxs, textAlign: 'right' },
  date: {
    position: 'absolute',
    top: PlotBottom + spacing.lg + 2,
    width: DateWidth,
    textAlign: 'center',
    transform: [{ rotate: '278deg' }],
  },
});
