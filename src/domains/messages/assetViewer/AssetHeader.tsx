import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AudioSlider,
  playerGoOnAlone,
  playerPlay,
  playerReset,
  playerStore,
  PlayPauseButton,
  type PlayerItem,
} from '#/core/player';
import { LoadingIndicator, spacing, useBreakpoint, useKeyboardValuesFromStore } from '#/designsystem';
import { AnalyticsApplication, InteractionSource } from '#/foundation/analytics';

const analyticsInfo = {
  interactionSource: InteractionSource.AssetActionMain,
  analyticsApplication: AnalyticsApplication.Messages,
};

/** Below this the times would be drawn over the comments. */
const LowestSlider = 44;

function useSizes() {
  const { width, height, orientation } = useBreakpoint();
  const { isKeyboardWillShow } = useKeyboardValuesFromStore();
  const isLandscape = orientation === 'landscape';
  const isPhone = width <= (isLandscape ? 1280 : 768);
  const partsOnPhone = isKeyboardWillShow ? 20 : 7;
  const partsOnTablet = !isLandscape && width <= 1440 ? 5 : 6;
  return {
    buttonSize: isLandscape && isPhone ? 36 : 48,
    sliderHeight: Math.max(height / (isPhone ? partsOnPhone : partsOnTablet), LowestSlider),
  };
}

/**
 * Also on coming back from a screen that has played something else: the comments' times are this track's. When the
 * library plays it already, the music goes on, but not with the library's next track.
 */
function usePreparedPlayer(item: PlayerItem) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    function prepare() {
      if (playerStore.getState().currentItem?.id === item.id) return void playerGoOnAlone(item);
      // A file that is still being processed has no address yet.
      void (item.url ? playerPlay(item, { prepareOnly: true }) : playerReset());
    }
    if (navigation?.isFocused() ?? true) prepare();
    return navigation?.addListener('focus', prepare);
  }, [navigation, item]);
}

export function AssetHeader({ playerItem }: { playerItem: PlayerItem }) {
  const { buttonSize, sliderHeight } = useSizes();
  usePreparedPlayer(playerItem);
  return (
    <View style={styles.row}>
      {playerItem.url ? (
        <PlayPauseButton item={playerItem} size={buttonSize} iconSize={24} analyticsInfo={analyticsInfo} />
      ) : (
        <LoadingIndicator size={buttonSize} />
      )}
      <View style={[styles.slider, { height: sliderHeight }]}>
        <AudioSlider item={playerItem} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
  },
  slider: { flex: 1 },
});
