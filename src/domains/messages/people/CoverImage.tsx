/*
 * Draws a decorative cover, hidden from screen readers, with a gradient over it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { palette } from '#/designsystem';
import { Picture } from '#/platform/picture';

/**
 * Appending 00 makes the same colour fully transparent, which works only if the palette value is a
 * six-digit hex colour.
 */
const Fade = [`${palette.neutral[900]}00`, palette.neutral[900]] as const;

/** Fades into its sheet, and what follows overlaps it. */
export function CoverImage({ coverUrl }: { coverUrl?: string | null }) {
  if (!coverUrl) return null;
  return (
    <View aria-hidden style={styles.cover}>
      <Picture source={{ uri: coverUrl }} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={Fade} style={StyleSheet.absoluteFill} />
    </View>
  );
}

/**
 * Of the 100 in height, the negative margin gives 35 to what follows.
 */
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
