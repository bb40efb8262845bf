import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { fontSizes, fontSpacing, getTextColor, type ButtonVariant } from '../tokens';

type Props = { title?: string; variant?: ButtonVariant; isDisabled?: boolean; style?: StyleProp<TextStyle> };

export function ButtonText({ title, variant, isDisabled, style }: Props) {
  return (
    <Text
      allowFontScaling={false}
      style={[styles.title, { color: getTextColor({ variant, isDisabled }) }, style]}
    >
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: {
    fontSize: fontSizes.md,
    lineHeight: fontSpacing.sm,
    fontWeight: '500',
    letterSpacing: 0.25,
    textAlign: 'center',
    flexShrink: 1,
  },
});
