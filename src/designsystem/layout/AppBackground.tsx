import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getTransparentColor, palette, ThemeBackgroundColor } from '../tokens';
import { TopRadialGradient } from './TopRadialGradient';

const Glow = [getTransparentColor(palette.primary[500], 0.54), getTransparentColor(palette.primary[500], 0)];

/** Drawn once, first in the root: every screen with a transparent background shows it. */
export function AppBackground() {
  const { width, height } = useWindowDimensions();
  return (
    <View style={[styles.background, { width, height: height + (StatusBar.currentHeight ?? 0) }]}>
      <TopRadialGradient horizontalRadiusPercentage={77.47} verticalRadiusPercentage={35.78} colors={Glow} />
    </View>
  );
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, left: 0, backgroundColor: ThemeBackgroundColor },
});
