import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import type { IconComponent } from '../icons';
import { spacing, type ButtonVariant } from '../tokens';
import { getButtonIconColor } from './buttonLooks';
import { ButtonText } from './ButtonText';

type ButtonIcon = { Element: IconComponent; position?: 'left' | 'right'; size?: number };

export type ButtonContentProps = {
  title?: string;
  variant?: ButtonVariant;
  icon?: ButtonIcon;
  isDisabled?: boolean;
  titleStyle?: StyleProp<TextStyle>;
};

export function ButtonTextWithIcon({ title, variant, icon, isDisabled, titleStyle }: ButtonContentProps) {
  const text = <ButtonText title={title} variant={variant} isDisabled={isDisabled} style={titleStyle} />;
  if (!icon) return text;

  const { Element, position = 'right', size = spacing.lg } = icon;
  const drawing = <Element size={size} color={getButtonIconColor({ variant, isDisabled })} />;
  if (!title) return drawing;
  return (
    <View style={styles.row}>
      {position === 'left' && drawing}
      {text}
      {position === 'right' && drawing}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, maxWidth: '100%' },
});
