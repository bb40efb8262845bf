import { area, curveLinear, curveMonotoneX, line } from 'd3-shape';
import { useId, useState, type ComponentType, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import type { TrendPoint } from '../figures/history';
import { MainChartColor, SecondaryChartColor, type ChartConfig } from './chartConfig';
import { PlotBottom, type ChartGeometry } from './geometry';

type Props = { geometry: ChartGeometry; config: ChartConfig };

const FlatThickness = 5;
const DataChangeMs = 30;
const DrawIn = { from: { width: '0%' }, to: { width: '100%' } } as const;

// The library's types for the browser forget that it takes children.
const Definitions = Defs as ComponentType<PropsWithChildren>;

function Series({
  points,
  color,
  geometry,
  config,
}: Props & { points: readonly TrendPoint[]; color: string }) {
  const { xOf, yOf, isFlat, spacing } = geometry;
  const fillId = useId().replace(/\W/g, '');
  const places = points.map(({ count }, index): [number, number] => [xOf(index), yOf(count)]);
  const curve = config.isCurved ? curveMonotoneX : curveLinear;
  // Dots that overlapped would hide the line; the touched one always has its full size.
  const radius = Math.min(config.dataPointRadius, spacing / 3.5);
  return (
    <>
      {config.isAreaChart && (
        <>
          <Definitions>
            <LinearGradient id={fillId} x1="0" y1="0" x2="0" y2="1">
              <Stop offset={0} stopColor={color} stopOpacity={0.5} />
              <Stop offset={1} stopColor={color} stopOpacity={0.2} />
            </LinearGradient>
          </Definitions>
          <Path d={area().y0(PlotBottom).curve(curve)(places) ?? ''} fill={`url(#${fillId})`} />
        </>
      )}
      <Path
        d={line().curve(curve)(places) ?? ''}
        fill="none"
        stroke={color}
        strokeWidth={isFlat ? FlatThickness : config.thickness}
        strokeLinejoin="round"
      />
      {!isFlat &&
        radius >= config.thickness &&
        places.map(([x, y]) => <Circle key={x} cx={x} cy={y} r={radius} fill={color} />)}
    </>
  );
}

/** Drawn once, whole. What moves is only the window that shows it. */
export function ChartLines(props: Props) {
  const { geometry, config } = props;
  const [firstMaximum] = useState(geometry.maxValue);
  const hasChanged = config.animateOnDataChange && geometry.maxValue !== firstMaximum;
  const mountDuration = config.animateOnMount ? config.animationOnMountDuration : 0;
  return (
    <Animated.View
      key={hasChanged ? geometry.maxValue : 'first'}
      aria-hidden
      testID="chart-lines"
      style={[
        styles.window,
        { animationName: DrawIn, animationDuration: hasChanged ? DataChangeMs : mountDuration },
      ]}
    >
      <View style={styles.drawing}>
        <Svg width={geometry.width} height={PlotBottom + config.dataPointRadius}>
          {!geometry.isFlat && <Series {...props} points={geometry.downloads} color={SecondaryChartColor} />}
          <Series {...props} points={geometry.streams} color={MainChartColor} />
        </Svg>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { position: 'absolute', top: 0, bottom: 0, left: 0, width: '100%', overflow: 'hidden' },
  drawing: { position: 'absolute' },
});
