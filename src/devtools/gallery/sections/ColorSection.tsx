/*
 * Draws the whole palette as labelled swatches, one row per ramp, followed by a sample of the
 * radial gradient.
 */
import { StyleSheet, View } from 'react-native';
import { getTransparentColor, palette, spacing, Text, TopRadialGradient } from '#/designsystem';
import { Row, Stage } from '../Specimens';

/**
 * Two stops of one colour, from 0.54 opacity down to 0, so the glow fades out without changing
 * hue.
 */
const Glow = [0.54, 0].map((opacity) => getTransparentColor(palette.primary[500], opacity));

export function ColorSection() {
  // Walks the palette object itself: outer keys become row labels, inner keys swatch captions. A
  // ramp added there appears here unasked.
  const ramps = Object.entries(palette).map(([ramp, shades]) => (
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
  return (
    <>
      {ramps}
      <Row label="Glow">
        <Stage height={160}>
          <TopRadialGradient horizontalRadiusPercentage={50} verticalRadiusPercentage={100} colors={Glow} />
        </Stage>
      </Row>
    </>
  );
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
