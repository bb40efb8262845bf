import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';
import { palette } from '#/designsystem';
import { Picture } from '#/platform/picture';

/** Fades into its sheet, and what follows overlaps it. */
export function CoverImage({ coverUrl }: { coverUrl?: string | null }) {
  const fade = useId();
  if (!coverUrl) return null;
  return (
    <View aria-hidden style={styles.cover}>
      <Picture source={{ uri: coverUrl }} style={StyleSheet.absoluteFill} />
      {/* Positioned, or a browser draws it beneath the picture. */}
      <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
        <LinearGradient id={fade} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={palette.neutral[900]} stopOpacity={0} />
          <Stop offset="1" stopColor={palette.neutral[900]} />
        </LinearGradient>
        <Rect width="100%" height="100%" fill={`url(#${fade})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    width: '100%',
    height: 100,
    marginBottom: -35,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
});
