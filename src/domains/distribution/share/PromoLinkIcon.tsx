/*
 * Draws a share button that hands its release to useShareRelease when pressed, and nothing at all
 * without a promo link.
 */
import { StyleSheet } from 'react-native';
import { palette, spacing, StartOutlined, TouchableIcon } from '#/designsystem';
import { useShareRelease, type SharedRelease } from './useShareRelease';

export function PromoLinkIcon({
  color = palette.neutral[400],
  ...release
}: SharedRelease & { color?: string }) {
  // Must stay above the early return, as hooks have to run in the same order on each render.
  const { handleOnShareRelease } = useShareRelease();
  if (!release.promoLink) return null;
  return (
    <TouchableIcon
      doNotIncreaseHitSlop
      Icon={StartOutlined}
      size={spacing.lg}
      color={color}
      accessibilityLabel={`Share ${release.releaseName}`}
      onPress={() => handleOnShareRelease(release)}
      style={styles.target}
    />
  );
}

/**
 * Fixes the touch area at 44 by 44, whatever the size of the icon.
 */
const styles = StyleSheet.create({
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
