/*
 * Checks which tiles a long waveform mounts as its window moves. The test reads the tile numbers
 * back from the drawn paths, then takes the scrolling away and expects all 20 tiles.
 */
import { renderAsync, screen, waitFor } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import { Waveform } from './Waveform';

/** Each tile of 250 bars is one point higher than the one before, so its height tells its number. */
const waveformData = Array.from({ length: 5000 }, (_, bar) => Math.floor(bar / 250) + 1);
/**
 * The largest value is 20 and so is the height, so a bar is as many points high as its value. The
 * first `v` of a path less 1 is then the tile's index.
 */
const tilesDrawn = () =>
  screen.UNSAFE_queryAllByType(Path).map(({ props }) => Number(/v(\d+)/.exec(props.d as string)![1]) - 1);

test('a scrolling waveform draws only the tiles around its window, and a still one draws all', async () => {
  const scroll = { visibleStartTime: makeMutable(0), barsPerSecond: 8, nbVisibleBars: makeMutable(40) };
  await renderAsync(<Waveform waveformData={waveformData} height={20} dynamicScrollConfig={scroll} />);
  await waitFor(() => expect(tilesDrawn()).toEqual([0, 1, 2, 3]));
  // Bar 2600 lies in tile 10, so drawing starts one earlier, at 9, and covers four tiles.
  scroll.visibleStartTime.set(2600 / 8);
  await waitFor(() => expect(tilesDrawn()).toEqual([9, 10, 11, 12]));
  // The window stops at bar 4960, in tile 19. Four tiles from 18 would reach 21, but 20 and 21
  // have no bars.
  scroll.visibleStartTime.set(9999);
  await waitFor(() => expect(tilesDrawn()).toEqual([18, 19]));

  await screen.rerenderAsync(<Waveform waveformData={waveformData} height={20} />);
  await waitFor(() => expect(tilesDrawn()).toHaveLength(20));
});
