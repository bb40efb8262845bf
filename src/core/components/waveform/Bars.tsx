/*
 * Cuts a waveform into tiles and draws each as a single SVG path. `useDrawingData` prepares the
 * tiles for a range that the caller picks, and `Bars` places them side by side in one colour, so
 * the same tiles can be drawn twice in different colours.
 */
import { View } from 'react-native';
import type { DerivedValue } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { useMirroredValue } from '../useMirroredValue';
import { barsPath, type DrawingConfig, type WaveformData } from './geometry';

/** Android keeps each drawing as one bitmap, so a long waveform is cut into tiles of moderate width. */
export const BarsPerTile = 250;

/**
 * A plain string is fixed, while a derived value can change and redraws the bars when it does.
 */
export type BarColor = string | DerivedValue<string>;
type Tile = { left: number; width: number; path: string };
type Drawing = { data: WaveformData; max: number; height: number; config: DrawingConfig };

export function useDrawingData({ data, max, height, config }: Drawing, firstTile: number, tileCount: number) {
  const pitch = config.barWidth + config.barGap;
  return Array.from({ length: tileCount }, (_, index): Tile => {
    // With a pitch of 4, tile 2 starts at bar 500 and lies 2000 points from the left. A range may
    // run past the data: the slice is then empty, its width is 0 and the filter drops it.
    const start = (firstTile + index) * BarsPerTile;
    const values = data.slice(start, start + BarsPerTile);
    return { left: start * pitch, width: values.length * pitch, path: barsPath(values, max, height, config) };
  }).filter((tile) => tile.width > 0);
}

export function Bars({ tiles, height, color }: { tiles: Tile[]; height: number; color: BarColor }) {
  const isFixed = typeof color === 'string';
  // A fixed colour passes no source, so it is returned as it is. An animated one is transparent
  // until its first value reaches React.
  const fill = useMirroredValue(isFixed ? undefined : color, isFixed ? color : 'transparent');
  return tiles.map(({ left, width, path }) => (
    <View key={left} style={{ position: 'absolute', left }}>
      <Svg width={width} height={height}>
        <Path d={path} fill={fill} />
      </Svg>
    </View>
  ));
}
