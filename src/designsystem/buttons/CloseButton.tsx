import { StyleSheet } from 'react-native';
import { CloseOutlined } from '../icons';
import { hitSlopFor, palette } from '../tokens';
import { TouchableBackgroundColor } from './TouchableBackgroundColor';

type Props = {
  onPress?: () => unknown;
  size?: number;
  hideBackground?: boolean;
  disabled?: boolean;
  accessibilityLabel?: string;
};

export function CloseButton({
  onPress,
  size = 32,
  hideBackground,
  disabled,
  accessibilityLabel = 'Close',
}: Props) {
  return (
    <TouchableBackgroundColor
      accessibilityLabel={accessibilityLabel}
      onPress={() => onPress?.()}
      disabled={disabled}
      hitSlop={hitSlopFor(size)}
      defaultColor={hideBackground ? 'transparent' : palette.neutral[800]}
      pressedColor={palette.neutral[700]}
      style={[styles.circle, { width: size, height: size, borderRadius: Math.floor(size / 2) }]}
    >
      <CloseOutlined size={Math.floor((size * 3) / 4)} color={palette.neutral[50]} />
    </TouchableBackgroundColor>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
