/*
 * Shows one top release with its cover, name, streams and downloads. Pressing the row opens the
 * release's info screen with the chosen period; the share button lies over the row as its sibling
 * and handles its own press.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { spacing, Text } from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { keyboard } from '#/platform/keyboard';
import { numberWithCommas } from '../figures/numbers';
import type { TimeFilters } from '../figures/timeFilters';
import type { ReleaseInfoParams } from '../params';
import { PromoLinkIcon } from '../share/PromoLinkIcon';
import { ReleaseImage } from '../visuals/ReleaseImage';
import type { TopRelease } from './useReleasesTrendsScreen';

function useHandleOnPress() {
  function handleOnPress(params: ReleaseInfoParams) {
    // The keyboard goes first, so it doesn't stay open over the next screen.
    keyboard.dismiss();
    navigate(ScreenName.ReleaseInfo, params);
  }
  return { handleOnPress };
}

export function ReleaseListItem({
  item,
  selectedTimeFilter,
}: {
  item: TopRelease;
  /**
   * Handed on to the info screen, so it can start with the period the user was looking at.
   */
  selectedTimeFilter: TimeFilters;
}) {
  // These fields are also what the info screen receives, so it has a name and a cover before it
  // loads anything itself.
  const { upc, name, coverUrl, promoLink, streams, downloads } = item;

  const { handleOnPress } = useHandleOnPress();

  return (
    <View testID="top-release-row">
      <Pressable
        role="button"
        onPress={() => handleOnPress({ upc, name, coverUrl, promoLink, selectedTimeFilter })}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <ReleaseImage uri={coverUrl} />
        <View style={styles.texts}>
          <Text size="lg" numberOfLines={1} style={!!promoLink && styles.beforeShare}>
            {name}
          </Text>
          <View>
            <Text contrast="low">{numberWithCommas(streams)} streams</Text>
            <Text contrast="low">{numberWithCommas(downloads)} downloads</Text>
          </View>
        </View>
      </Pressable>
      {/* Over the row: inside it, a screen reader could not reach it. */}
      <View style={styles.share}>
        <PromoLinkIcon
          promoLink={promoLink}
          releaseName={name}
          isReleaseDateInTheFuture={item.releaseDateIsInTheFuture}
        />
      </View>
    </View>
  );
}

/**
 * beforeShare and share belong together: the button is positioned absolutely and takes no room in
 * the row, so the name needs a margin to end before it. Without a promo link there is no button,
 * and the name gets the full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.md, paddingVertical: spacing.sm },
  pressed: { opacity: 0.5 },
  texts: { flex: 1, justifyContent: 'space-between' },
  beforeShare: { marginRight: spacing.xxl },
  share: { position: 'absolute', top: spacing.xxs, right: -spacing.xs },
});
