/*
 * Draws one bar for each value, with an optional played part on top and an optional scrolling
 * window. Scrolling runs on two levels: the animated style shifts the content with each change of
 * the start, while React hears of it only when another tile comes first. `useWindow` supplies both
 * the exact start and the range of tiles, and `useDrawingData` turns that range into paths.
 */
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, type DerivedValue } from 'react-native-reanimated';
import { palette } from '#/designsystem';
import { useMirroredValue } from '../useMirroredValue';
import { Bars, BarsPerTile, useDrawingData, type BarColor } from './Bars';
import {
  largestOf,
  WaveFormDefaultDrawingConfig,
  windowStart,
  type DrawingConfig,
  type WaveformData,
} from './geometry';
import { PlayedWindow } from './PlayedWindow';

type DynamicScrollConfig = {
  /**
   * In seconds; multiplied by `barsPerSecond` it gives the first visible bar.
   */
  visibleStartTime: DerivedValue<number>;
  barsPerSecond: number;
  nbVisibleBars: DerivedValue<number>;
};

type Props = {
  /** One bar for each value. */
  waveformData: WaveformData;
  waveformMax?: number;
  height: number;
  drawingConfig?: DrawingConfig;
  /**
   * `value` is the played share, where 1 means all bars.
   */
  progress?: { value: DerivedValue<number>; barColor?: BarColor };
  barColor?: BarColor;
  dynamicScrollConfig?: DynamicScrollConfig;
};

/** Where the window stands, and the tiles that it can touch. */
function useWindow(barCount: number, scroll: DynamicScrollConfig | undefined) {
  // While scrolling, the count is 0 until the animated value reaches React, and nothing is drawn
  // until then. Without scrolling, all bars count as visible.
  const visibleBars = Math.min(useMirroredValue(scroll?.nbVisibleBars, scroll ? 0 : barCount), barCount);
  const start = useDerivedValue(() =>
    scroll ? windowStart(scroll.visibleStartTime.get(), scroll.barsPerSecond, visibleBars, barCount) : 0,
  );
  // One tile more on each side is ready before a scroll reaches it.
  const tileBefore = useDerivedValue(() => Math.max(Math.floor(start.get() / BarsPerTile) - 1, 0));
  // Mirrors the tile number, not the start itself, so a scroll redraws the component once in 250
  // bars instead of on every frame.
  const firstTile = useMirroredValue(tileBefore, 0);
  // A window of 40 bars fits in one tile but can straddle two. With a spare on each side that
  // makes 1 + 3 = 4.
  return { start, firstTile, tileCount: visibleBars && Math.ceil(visibleBars / BarsPerTile) + 3 };
}

export function Waveform(props: Props) {
  const {
    waveformData: data,
    height,
    progress,
    drawingConfig: config = WaveFormDefaultDrawingConfig,
  } = props;
  const pitch = config.barWidth + config.barGap;
  // Taken from all the data, not from the mounted tiles, so bars keep their height while others
  // scroll in.
  const max = props.waveformMax ?? largestOf(data);
  const { start, firstTile, tileCount } = useWindow(data.length, props.dynamicScrollConfig);
  const tiles = useDrawingData({ data, max, height, config }, firstTile, tileCount);
  // The start can be a fraction of a bar, which keeps the movement smooth: 82.4 bars at a pitch of
  // 4 shift the content by 329.6 points.
  const scrolled = useAnimatedStyle(() => ({ transform: [{ translateX: -start.get() * pitch }] }));

  return (
    <View aria-hidden style={{ width: '100%', height, overflow: 'hidden' }}>
      <Animated.View style={[{ width: data.length * pitch, height }, scrolled]}>
        <Bars tiles={tiles} height={height} color={props.barColor ?? palette.neutral[500]} />
        {progress && (
          <PlayedWindow share={progress.value} barCount={data.length} pitch={pitch}>
            <Bars tiles={tiles} height={height} color={progress.barColor ?? palette.primary[500]} />
          </PlayedWindow>
        )}
      </Animated.View>
    </View>
  );
}
