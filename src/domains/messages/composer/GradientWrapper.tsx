import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';
import { palette } from '#/designsystem';

function PositionedLinearGradient({ position }: { position: 'left' | 'right' }) {
  const id = useId();
  const [edge, inside] = position === 'left' ? [0, 1] : [1, 0];
  return (
    <View style={[styles.gradient, { [position]: 0 }]}>
      <Svg width="100%" height="100%">
        <LinearGradient id={id} x1={edge} x2={inside} y1={0} y2={0}>
          <Stop offset={0} stopColor={palette.neutral[900]} />
          <Stop offset={1} stopColor={palette.neutral[900]} stopOpacity={0} />
        </LinearGradient>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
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
