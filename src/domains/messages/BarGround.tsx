import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { palette } from '#/designsystem';

/** The first child of a bar at the screen's end: carries its colour on beneath the system's own bars. */
export function BarGround() {
  const { left, right, bottom } = useSafeAreaInsets();
  return <View style={[styles.ground, { left: -left, right: -right, bottom: -bottom }]} />;
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, backgroundColor: palette.neutral[900], pointerEvents: 'none' },
});
