/*
 * Renders the subtitle line of a library item from the text and badges that getSubtitle works out.
 * When there is no subtitle yet, a skeleton or nothing takes its place.
 */
import { StyleSheet, View } from 'react-native';
import { getTransparentColor, palette, spacing } from '#/designsystem';
import { getSubtitle, type BadgeText, type SubtitleItem } from './getSubtitle';
import { LibraryBadge, type LibraryBadgeProps } from './LibraryBadge';
import { LoadingSkeleton } from './LoadingSkeleton';
import { SubtitleText } from './SubtitleText';

/**
 * 'ORIGINAL' and 'PREVIEW READY' have no entry; spreading undefined adds no props, so they keep
 * the default look of LibraryBadge.
 */
const BadgeLooks: Partial<Record<BadgeText, Omit<LibraryBadgeProps, 'text'>>> = {
  STEM: {
    containerStyles: { backgroundColor: getTransparentColor(palette.accent[600], 0.42) },
    textStyles: { color: palette.accent[200] },
  },
  RELEASED: {
    containerStyles: { backgroundColor: 'rgba(238, 194, 0, 0.24)' },
    textStyles: { color: 'rgb(246, 224, 127)' },
  },
};

type Props = { item: SubtitleItem; isLoading?: boolean; isDeleted?: boolean };

export function LibraryItemSubtitle({ item, isLoading, isDeleted }: Props) {
  const subtitle = getSubtitle(item, isDeleted);
  // isLoading counts only here: an item that already yields a text shows it even while loading.
  if (!subtitle) return isLoading ? <LoadingSkeleton /> : null;
  return (
    <View style={styles.line}>
      <SubtitleText text={subtitle.text} />
      {subtitle.badges.map((text) => (
        <LibraryBadge key={text} text={text} {...BadgeLooks[text]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs } });
