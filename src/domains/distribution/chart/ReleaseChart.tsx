import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { fadeIn, Loading, palette, spacing, Text, useComponentSize, WarningOutlined } from '#/designsystem';
import type { History } from '../figures/history';
import type { TimeFilters } from '../figures/timeFilters';
import { ChartAxes } from './ChartAxes';
import { DefaultChartConfig, type ChartConfig } from './chartConfig';
import { ChartHeader } from './ChartHeader';
import { ChartLines } from './ChartLines';
import { ChartTouchLayer } from './ChartTouchLayer';
import { getChartGeometry } from './geometry';

type PlotProps = { data: History; timeFilter: TimeFilters; config?: Partial<ChartConfig> };

const ChartErrorState = () => (
  <View style={styles.error}>
    <WarningOutlined size={spacing.xxl} color={palette.danger[300]} />
    <Text size="xl" style={styles.centred}>
      Something went wrong
    </Text>
    <Text size="lg" contrast="low" style={styles.centred}>
      {"We couldn't load data"}
    </Text>
  </View>
);

function Plot({ data, timeFilter, width, config: overrides }: PlotProps & { width: number }) {
  const config = { ...DefaultChartConfig, ...overrides };
  const windowWidth = useWindowDimensions().width;
  const geometry = getChartGeometry({
    data,
    timeFilter,
    width,
    windowWidth,
    spacingValue: config.spacingValue,
  });
  return (
    <Animated.View
      role="group"
      accessible={geometry.isFlat}
      aria-label={geometry.isFlat ? 'No streams or downloads in this period' : 'Streams and downloads'}
      style={[styles.plot, fadeIn(300)]}
    >
      <ChartAxes geometry={geometry} config={config} timeFilter={timeFilter} />
      <ChartLines geometry={geometry} config={config} />
      {!geometry.isFlat && <ChartTouchLayer geometry={geometry} config={config} />}
    </Animated.View>
  );
}

export function ReleaseChart({
  isLoading,
  error,
  ...plot
}: PlotProps & { isLoading?: boolean; error?: unknown }) {
  const [{ width }, onLayout] = useComponentSize(false);
  const whenLoaded = error ? (
    <ChartErrorState />
  ) : (
    width > 0 && <Plot key={plot.timeFilter} {...plot} width={width} />
  );
  return (
    <View>
      <ChartHeader />
      <View onLayout={onLayout} style={styles.area}>
        {isLoading ? <Loading /> : whenLoaded}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { height: 416, paddingTop: spacing.md },
  plot: { flex: 1 },
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.xxs },
  centred: { textAlign: 'center' },
});
