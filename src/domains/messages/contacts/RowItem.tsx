/*
 * Draws a row with an optional icon disc, pressable only if a handler is given.
 */
import { StyleSheet, View } from 'react-native';
import { palette, TouchableBackgroundColor, type IconComponent } from '#/designsystem';
import { rowStyles, RowTexts } from '../people/RowTexts';

type Props = { title: string; subtitle?: string; Icon?: IconComponent; onPress?: () => void };

export function RowItem({ title, subtitle, Icon, onPress }: Props) {
  const content = (
    <>
      {Icon && (
        <View style={styles.disc}>
          <Icon size={24} color={palette.neutral[50]} />
        </View>
      )}
      <RowTexts title={title} subtitle={subtitle} />
    </>
  );
  // Without a handler the row is a plain view, so it neither reacts to touch nor shows a pressed
  // colour.
  if (!onPress) return <View style={rowStyles.row}>{content}</View>;
  return (
    <TouchableBackgroundColor
      onPress={() => onPress()}
      pressedColor={palette.neutral[800]}
      style={rowStyles.row}
    >
      {content}
    </TouchableBackgroundColor>
  );
}

/**
 * A radius of 18 is half of 36, which makes the disc a circle; the icon of 24 leaves 6 on each
 * side.
 */
const styles = StyleSheet.create({
  disc: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.neutral[700],
  },
});
