import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getTransparentColor, palette } from '#/designsystem';

const Fade = [palette.neutral[900], getTransparentColor(palette.neutral[900], 0)] as const;

function PositionedLinearGradient({ position }: { position: 'left' | 'right' }) {
  const [edge, inside] = position === 'left' ? [0, 1] : [1, 0];
  return (
    <LinearGradient
      colors={Fade}
      start={{ x: edge, y: 0.5 }}
      end={{ x: inside, y: 0.5 }}
      style={[styles.gradient, { [position]: 0 }]}
    />
  );
}

/** Several waiting items scroll from edge to edge of the composer, and fade out there. */
export function GradientWrapper({
  hasSeveralItems,
  children,
}: {
  hasSeveralItems: boolean;
  children: ReactNode;
}) {
  return (
    <View style={hasSeveralItems && styles.wide}>
      {children}
      {hasSeveralItems && <PositionedLinearGradient position="left" />}
      {hasSeveralItems && <PositionedLinearGradient position="right" />}
    </View>
  );
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: -15 },
  gradient: { position: 'absolute', top: 0, bottom: 0, width: 18, pointerEvents: 'none' },
});
