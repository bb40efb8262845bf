/*
 * Draws a short text in a small rounded box. The caller's styles follow the defaults in each array
 * and win property by property, so a badge that passes only a background colour keeps the padding,
 * radius and margin.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { spacing, Text } from '#/designsystem';

export type LibraryBadgeProps = {
  text: string;
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

export function LibraryBadge({ text, containerStyles, textStyles }: LibraryBadgeProps) {
  return (
    <View style={[styles.box, containerStyles]}>
      <Text size="xs" style={[styles.text, textStyles]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xxs,
    marginRight: spacing.xxs,
    borderRadius: 10,
    backgroundColor: 'rgba(67, 82, 97, 0.48)',
  },
  text: { fontSize: 11, lineHeight: 16 },
});
