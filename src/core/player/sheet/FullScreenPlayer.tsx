import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isLargeScreen, palette, spacing } from '#/designsystem';
import type { AnalyticsInfo } from '../analyticsInfo';
import { PlayerButtons } from '../components/PlayerButtons';
import { AudioSlider } from '../slider/AudioSlider';
import { useCurrentItemFromStore } from '../store/playerStore';
import { GoogleCastButton } from './GoogleCastButton';
import { MenuIcon, type ItemMenus } from './MenuIcon';
import { RepeatButton } from './RepeatButton';
import { useItemSummary, type ItemSummary } from './useItemSummary';

/** Below this the usual gap leaves the waveform too flat to be read or touched. */
const ShortWindow = 480;

export type FullScreenPlayerProps = ItemMenus & { ItemInfo: ComponentType<ItemSummary> };

export function FullScreenPlayer({
  analyticsInfo,
  ItemInfo,
  ...menus
}: FullScreenPlayerProps & { analyticsInfo: AnalyticsInfo }) {
  const { height } = useWindowDimensions();
  const { bottom, left, right } = useSafeAreaInsets();
  const { currentItem } = useCurrentItemFromStore();
  const summary = useItemSummary();
  return (
    <LinearGradient
      colors={[palette.neutral[900], palette.neutral[1000]]}
      style={[styles.content, { paddingLeft: spacing.xxl + left, paddingRight: spacing.xxl + right }]}
    >
      <View style={styles.player}>
        <View style={{ height: height / 3, gap: height < ShortWindow ? spacing.sm : spacing.jb }}>
          <AudioSlider item={currentItem} />
          <ItemInfo {...summary} />
        </View>
        <View style={[styles.row, styles.buttons]}>
          <PlayerButtons
            analyticsInfo={analyticsInfo}
            shouldRenderEmptyElements
            playIconContainerSize={64}
            playIconSize={36}
            navigateIconContainerSize={48}
            navigateIconSize={24}
          />
        </View>
      </View>
      <View style={[styles.row, { marginBottom: bottom + spacing.lg }]}>
        <RepeatButton />
        <GoogleCastButton />
        <MenuIcon {...menus} />
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  player: { flex: 1, justifyContent: 'center', gap: spacing.xl },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: isLargeScreen ? spacing.mg : spacing.jb,
  },
  buttons: { padding: spacing.xl },
});
