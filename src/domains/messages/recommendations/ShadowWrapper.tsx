import { useId, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';
import { palette, spacing } from '#/designsystem';

const Radius = spacing.sm;

export function ShadowWrapper({ children }: PropsWithChildren) {
  const gradient = useId();
  return (
    <View style={styles.card}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Svg width="100%" height="100%">
          <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={palette.neutral[800]} />
            <Stop offset="1" stopColor={palette.neutral[900]} />
          </LinearGradient>
          <Rect width="100%" height="100%" rx={Radius} fill={`url(#${gradient})`} />
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    margin: spacing.md,
    paddingVertical: spacing.xs,
    borderRadius: Radius,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
});
