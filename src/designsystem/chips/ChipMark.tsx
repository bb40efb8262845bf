import { StyleSheet, View } from 'react-native';
import { Avatar } from '../avatar';
import { WarningFilled, type IconComponent } from '../icons';
import { LoadingIndicator } from '../loading';
import { palette, spacing } from '../tokens';

export type ChipMarkProps = {
  Icon?: { Component: IconComponent; color?: string };
  isError?: boolean;
  isLoading?: boolean;
  /** The name whose initials show when there is no picture. */
  fallback?: string | null;
  imageUrl?: string | null;
  isChecked?: boolean;
};

/** What leads a chip's label: the first of icon, error mark, spinner and avatar that applies. */
export function ChipMark({
  Icon,
  isError,
  isLoading,
  fallback,
  imageUrl,
  isChecked,
  isCompact,
}: ChipMarkProps & { isCompact: boolean }) {
  const size = isCompact ? spacing.lg : spacing.xl;
  if (Icon)
    return (
      <View style={isCompact && styles.compactIcon}>
        <Icon.Component size={size} color={Icon.color ?? palette.neutral[100]} />
      </View>
    );
  if (isError) return <WarningFilled size={size} color={palette.danger[500]} />;
  if (isLoading) return <LoadingIndicator size={size} style={styles.spinner} />;
  if (!fallback && !imageUrl) return null;
  return (
    <Avatar
      key={imageUrl}
      isRound
      size={spacing.xl}
      name={fallback}
      avatarUrl={imageUrl}
      style={isChecked && styles.checkedAvatar}
    />
  );
}

const styles = StyleSheet.create({
  compactIcon: { paddingLeft: 2 },
  spinner: { padding: 2 },
  checkedAvatar: { backgroundColor: palette.neutral[900] },
});
