import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { palette, Text } from '#/designsystem';
import { numberWithCommas } from '../figures/numbers';
import { MainChartColor, SecondaryChartColor, type ChartConfig } from './chartConfig';
import { DataPointLabel, formatDataPointDate } from './DataPointLabel';
import { PlotBottom, PlotHeight, PlotTop, type ChartGeometry } from './geometry';

type Props = { geometry: ChartGeometry; config: ChartConfig };

const FocusMs = 4000;
const NarrowestColumn = 5;
const CountWidth = 90;

function FocusedPoint({
  index,
  count,
  color,
  geometry,
  config,
}: Props & { index: number; count?: number; color: string }) {
  if (count === undefined) return null;
  const radius = config.dataPointRadius;
  const dot = { width: 2 * radius, height: 2 * radius, borderRadius: radius, backgroundColor: color };
  return (
    <View
      style={[
        styles.point,
        { left: geometry.xOf(index) - CountWidth / 2, top: geometry.yOf(count) - radius },
      ]}
    >
      <View style={dot} />
      {config.showTextOnFocus && (
        <Text size="sm" allowFontScaling={false} style={styles.count}>
          {count}
        </Text>
      )}
    </View>
  );
}

function describe({ streams, downloads, dateOf }: ChartGeometry, index: number) {
  const counted = (count: number | undefined, what: string) =>
    count !== undefined && `${numberWithCommas(count)} ${what}`;
  return [
    formatDataPointDate(dateOf(index)),
    counted(streams[index]?.count, 'streams'),
    counted(downloads[index]?.count, 'downloads'),
  ]
    .filter(Boolean)
    .join(', ');
}

/** One button for each point, as high as the chart: easy to hit, and a screen reader can walk through the values. */
function Columns({
  geometry,
  onFocus,
}: {
  geometry: ChartGeometry;
  onFocus: (focus: { index: number }) => void;
}) {
  const indices = geometry.indicesApart(NarrowestColumn);
  const width = indices.length > 1 ? indices[1]! * geometry.spacing : 44;
  return indices.map((index) => (
    <Pressable
      key={index}
      role="button"
      aria-label={describe(geometry, index)}
      onPress={() => onFocus({ index })}
      style={[styles.column, { left: geometry.xOf(index) - width / 2, width }]}
    />
  ));
}

export function ChartTouchLayer(props: Props) {
  const { geometry, config } = props;
  // A record, so that touching the same point again starts its time anew.
  const [focus, setFocus] = useState<{ index: number }>();
  useEffect(() => {
    if (!focus) return undefined;
    const timer = setTimeout(() => setFocus(undefined), FocusMs);
    return () => clearTimeout(timer);
  }, [focus]);

  return (
    <>
      <Columns geometry={geometry} onFocus={setFocus} />
      {focus && (
        <View aria-hidden style={styles.marks}>
          {config.showStripOnFocus && (
            <View style={[styles.strip, { left: geometry.xOf(focus.index) - 0.5 }]} />
          )}
          <FocusedPoint
            {...props}
            {...focus}
            count={geometry.downloads[focus.index]?.count}
            color={SecondaryChartColor}
          />
          <FocusedPoint
            {...props}
            {...focus}
            count={geometry.streams[focus.index]?.count}
            color={MainChartColor}
          />
          <DataPointLabel key={focus.index} index={focus.index} geometry={geometry} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0, height: PlotBottom + 60 },
  marks: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  strip: {
    position: 'absolute',
    top: PlotTop,
    height: PlotHeight,
    width: 1,
    backgroundColor: palette.neutral[400],
  },
  point: { position: 'absolute', width: CountWidth, alignItems: 'center' },
  count: {
    position: 'absolute',
    top: -21,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: palette.neutral[1000],
  },
});
