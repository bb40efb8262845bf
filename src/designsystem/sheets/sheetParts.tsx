import {
  BottomSheetFooter,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetFooterProps,
  type BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import { useState, type ComponentType } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { getTransparentColor, palette, spacing } from '../tokens';
import { TopRadialGradient } from '../layout';
import { HandleBar } from './sheetLayout';

export type SheetGradientVariant = 'success' | 'warning' | 'danger';

const GlowOpacity = 0.24;

export function getGradientColor(variant: string) {
  const ramp = variant === 'success' || variant === 'warning' ? variant : 'danger';
  return getTransparentColor(palette[ramp][500], GlowOpacity);
}

export function SheetBackground({
  style,
  variant,
}: BottomSheetBackgroundProps & { variant?: SheetGradientVariant }) {
  const [height, setHeight] = useState(0);
  if (!variant) return <View style={[style, styles.background]} />;
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      aria-label="Bottom Sheet"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[style, styles.background]}
    >
      {/* The glow is slow to follow a new size, and a sheet finds its height only after the first layout. */}
      <TopRadialGradient
        key={height}
        horizontalRadiusPercentage={70}
        verticalRadiusPercentage={25}
        colors={[getGradientColor(variant), getTransparentColor(palette.neutral[900], GlowOpacity)]}
      />
    </View>
  );
}

type HandleProps = BottomSheetHandleProps & {
  style?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
};

export function SheetHandle(props: HandleProps) {
  return (
    <View style={[styles.handle, props.style]}>
      <View style={[styles.bar, props.indicatorStyle]} />
    </View>
  );
}

/** Without `onPress` it only keeps touches from the screen behind. */
export function SheetBackdrop({
  animatedIndex,
  style,
  onPress,
}: BottomSheetBackdropProps & { onPress?: () => void }) {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 0.5], 'clamp'),
  }));
  return (
    <Animated.View style={[style, styles.backdrop, fade]}>
      {onPress && (
        <Pressable role="button" aria-label="Dismiss" onPress={onPress} style={StyleSheet.absoluteFill} />
      )}
    </Animated.View>
  );
}

type FooterProps = BottomSheetFooterProps & { Footer: ComponentType; onHeight: (height: number) => void };

export function SheetFooter({ Footer, onHeight, ...props }: FooterProps) {
  return (
    <BottomSheetFooter {...props} style={styles.footer}>
      <View onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
        <Footer />
      </View>
    </BottomSheetFooter>
  );
}

const styles = StyleSheet.create({
  background: {
    backgroundColor: palette.neutral[900],
    borderTopLeftRadius: spacing.sm,
    borderTopRightRadius: spacing.sm,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  handle: { padding: HandleBar.padding, alignItems: 'center' },
  bar: { width: HandleBar.width, height: HandleBar.height, borderRadius: HandleBar.height / 2 },
  backdrop: { backgroundColor: 'black' },
  footer: { backgroundColor: palette.neutral[900] },
});
