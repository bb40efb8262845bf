/*
 * Draws the parts of a state view: icon, words, link and button. The icon and the link vanish when
 * they have nothing to show, whereas the two lines of words keep their place.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons';
import type { IconComponent } from '../icons';
import { Text } from '../text';
import { palette, spacing } from '../tokens';

/**
 * Without `Component` no icon is drawn. The size falls back to 100 and the colour to
 * `palette.neutral[50]`.
 */
export type GenericStateIcon = { Component?: IconComponent; size?: number; color?: string };

function StateIcon({ icon }: { icon?: GenericStateIcon }) {
  if (!icon?.Component) return null;
  return (
    <View style={styles.icon}>
      <icon.Component size={icon.size ?? 100} color={icon.color ?? palette.neutral[50]} />
    </View>
  );
}

/**
 * Both lines are rendered even when empty, at least 32 and 24 high. An empty title loses its
 * `header` role, so it is not announced as a heading.
 */
function StateHeader({ title, subtitle }: { title?: string; subtitle?: string }) {
  return (
    <View style={styles.lines}>
      <Text size="xl" accessibilityRole={title ? 'header' : undefined} style={styles.title}>
        {title}
      </Text>
      <Text contrast="low" style={styles.subtitle}>
        {subtitle}
      </Text>
    </View>
  );
}

function StateLink({
  title,
  isInProgress,
  onPress,
}: {
  title?: string;
  isInProgress?: boolean;
  onPress?: () => void;
}) {
  if (!title) return null;
  return (
    <Text isLink contrast="low" disabled={isInProgress} onPress={onPress} style={styles.subtitle}>
      {title}
    </Text>
  );
}

/**
 * `memo` compares props by identity, so an `icon` object built anew in each render is drawn again,
 * while equal title and subtitle strings are not.
 */
export const MemorizedGenericStateIcon = memo(StateIcon);
export const MemorizedGenericStateHeader = memo(StateHeader);
export const MemorizedGenericStateLink = memo(StateLink);

type ButtonProps = {
  title?: string;
  onPress?: () => unknown;
  isLoading?: boolean;
  isDisabled?: boolean;
  isFullWidth?: boolean;
  isSecondary?: boolean;
};

/**
 * `rest` carries the press action and the loading and disabled flags. It is spread first, so the
 * fixed look that follows takes precedence.
 */
export function GenericStateButton({ title = '', isFullWidth, isSecondary, ...rest }: ButtonProps) {
  return (
    <Button
      {...rest}
      isRounded
      title={title}
      variant={isSecondary ? 'ghost' : 'primary'}
      style={[isSecondary && styles.secondary, isFullWidth && styles.fullWidth]}
    />
  );
}

const styles = StyleSheet.create({
  icon: { marginBottom: spacing.xs },
  lines: { gap: spacing.xxs, maxWidth: '100%' },
  title: { textAlign: 'center', lineHeight: 32, minHeight: 32 },
  subtitle: { textAlign: 'center', minHeight: 24, marginTop: spacing.xxs, marginHorizontal: spacing.md },
  secondary: { marginTop: spacing.sm },
  fullWidth: { width: '100%' },
});
