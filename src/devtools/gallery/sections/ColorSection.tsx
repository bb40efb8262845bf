import { StyleSheet, View } from 'react-native';
import { palette, spacing, Text } from '#/designsystem';
import { Row } from '../Specimens';

export function ColorSection() {
  return Object.entries(palette).map(([ramp, shades]) => (
    <Row key={ramp} label={ramp}>
      {Object.entries(shades).map(([shade, backgroundColor]) => (
        <View key={shade} style={styles.shade}>
          <View style={[styles.swatch, { backgroundColor }]} />
          <Text size="xs" contrast="low">
            {shade}
          </Text>
        </View>
      ))}
    </Row>
  ));
}

const styles = StyleSheet.create({
  shade: { alignItems: 'center' },
  swatch: {
    width: 32,
    height: 32,
    borderRadius: spacing.xs,
    borderWidth: 1,
    borderColor: palette.neutral[800],
  },
});
