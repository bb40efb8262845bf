import { StyleSheet, View, type DimensionValue } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { palette } from '../tokens';

/**
 * Lies behind a bar, and carries its colour on beneath what the system has at the sides; without a height also beneath
 * what it has at the screen's end.
 */
export function BarGround({ height }: { height?: DimensionValue }) {
  const { left, right, bottom } = useSafeAreaInsets();
  const reach = height === undefined ? { bottom: -bottom } : { height };
  return <View style={[styles.ground, { left: -left, right: -right }, reach]} />;
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, backgroundColor: palette.neutral[900], pointerEvents: 'none' },
});
