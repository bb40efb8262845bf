/*
 * Puts a rounded icon button at the bottom right, over the content. Its layer spans the full
 * width, but `box-none` lets touches beside the button reach what lies beneath.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { IconComponent } from '../icons';
import { spacing } from '../tokens';
import { Button } from './Button';

type Props = {
  Icon: IconComponent;
  onPress?: () => unknown;
  title?: string;
  /**
   * Without it and without a title, the button is named by the icon's `displayName`.
   */
  accessibilityLabel?: string;
  /** For the layer that places the button. */
  style?: StyleProp<ViewStyle>;
};

/**
 * `style` comes after the layer's own, so it can override the position.
 */
export function AddFloatingButton({ Icon, onPress, title = '', accessibilityLabel, style }: Props) {
  return (
    <View style={[styles.layer, style]}>
      <Button
        isRounded
        title={title}
        icon={{ Element: Icon, position: 'left', size: 28 }}
        onPress={onPress}
        accessibilityLabel={accessibilityLabel}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    bottom: spacing.md,
    right: spacing.md,
    width: '100%',
    alignItems: 'flex-end',
    zIndex: 50,
    pointerEvents: 'box-none',
  },
  button: { paddingVertical: spacing.sm, paddingHorizontal: spacing.sm },
});
