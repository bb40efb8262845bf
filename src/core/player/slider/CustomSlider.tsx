/*
 * Draws a seek bar, a filled track with a round thumb, that moves through animated styles as
 * `share` changes, without redrawing. Touches arrive as an x position and are divided by the
 * measured width into a share of the track, while a step from SeekArea is taken as a share
 * already. Starting and moving change just what is shown; the end of a touch, a cancelled touch or
 * a step also seeks the player.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { SeekArea } from '#/core/components/seekBar/SeekArea';
import { palette, useComponentSize } from '#/designsystem';
import type { useSeeking } from './useSeeking';

const ThumbSize = 16;

type Props = ReturnType<typeof useSeeking> & { playbackDuration: number };

/** For an item that has no waveform. */
export function CustomSlider({ share, dragTo, seekTo, playbackDuration }: Props) {
  const [{ width }, onLayout] = useComponentSize(false);
  // The fill is as wide as the track and is pushed left by the unplayed part. At a share of 0.25
  // and a width of 200 it moves by -150, so 50 points show and the track's hidden overflow cuts
  // off the rest.
  const fill = useAnimatedStyle(() => ({ transform: [{ translateX: (share.get() - 1) * width }] }));
  // Half the thumb's size is taken off so that its centre, not its left edge, marks the share:
  // 0.25 of 200 puts the edge at 42 and the centre at 50.
  const thumb = useAnimatedStyle(() => ({
    transform: [{ translateX: share.get() * width - ThumbSize / 2 }],
  }));

  // The order matters: dragTo raises the count of moves that seekTo then notes. The other way
  // round, seekTo would take this very move for a newer one and keep holding the thumb after the
  // player has moved.
  function finishAt(touched: number) {
    dragTo(touched);
    void seekTo(touched * playbackDuration);
  }
  const follow = (x: number) => dragTo(x / width);
  const finish = (x: number) => finishAt(x / width);

  return (
    <SeekArea
      aria-label="AudioSlider"
      style={styles.area}
      onLayout={onLayout}
      progress={share}
      durationSeconds={playbackDuration}
      isDisabled={!playbackDuration}
      touch={{ onStart: follow, onMove: follow, onEnd: finish, onCancel: finish }}
      onStep={finishAt}
    >
      <View style={styles.track}>
        <Animated.View style={[styles.fill, fill]} />
      </View>
      <Animated.View style={[styles.thumb, thumb]} />
    </SeekArea>
  );
}

const styles = StyleSheet.create({
  area: { height: 44, justifyContent: 'center' },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: palette.neutral[700] },
  fill: { flex: 1, backgroundColor: palette.neutral[50] },
  thumb: {
    position: 'absolute',
    width: ThumbSize,
    height: ThumbSize,
    borderRadius: ThumbSize / 2,
    backgroundColor: palette.neutral[50],
  },
});
