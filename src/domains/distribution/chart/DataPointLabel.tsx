import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { fadeIn, palette, spacing } from '#/designsystem';
import { formatPointDate } from '../figures/history';
import { truncate } from '../figures/numbers';
import { MainChartColor, SecondaryChartColor } from './chartConfig';
import { DataPointRow } from './ChartHeader';
import { getLabelShift, type ChartGeometry } from './geometry';

const Width = 156;
/** Its lower edge stays above the point's own text. */
const Lift = 100;

export const formatDataPointDate = (date: string) => formatPointDate(date, 'MMM DD YYYY');

export function DataPointLabel({ index, geometry }: { index: number; geometry: ChartGeometry }) {
  const { streams, downloads, xOf, yOf, dateOf, width } = geometry;
  const short = (input?: number) => truncate({ input, amountOfDigitsAfterDot: 1 });
  const date = formatDataPointDate(dateOf(index));
  const left = Math.min(Math.max(xOf(index) + getLabelShift(index, downloads.length), 0), width - Width);
  const top = Math.max(yOf(downloads[index]?.count ?? 0) - Lift, 0);
  return (
    <Animated.View testID="chart-label" style={[styles.box, { left, top }, fadeIn(200)]}>
      {!!date && <DataPointRow title={date} />}
      {streams[index] && (
        <DataPointRow title={`Streams: ${short(streams[index].count)}`} iconColor={MainChartColor} />
      )}
      {downloads[index] && (
        <DataPointRow title={`Downloads: ${short(downloads[index].count)}`} iconColor={SecondaryChartColor} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    width: Width,
    paddingVertical: 6,
    paddingHorizontal: spacing.sm,
    borderRadius: spacing.xs,
    backgroundColor: palette.neutral[800],
  },
});
