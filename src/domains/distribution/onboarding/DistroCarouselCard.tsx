import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ShowcaseCardProps } from '#/core/components/ShowcaseCarousel/ShowcaseCarousel';
import { Button, getTransparentColor, palette, spacing, Text } from '#/designsystem';
import { ArrowForwardOutlined } from '../icons';

type Props = ShowcaseCardProps & {
  image: ReactNode;
  /** Lies on the picture, but neither grows nor fades with it. */
  overlay?: ReactNode;
  title: string;
  body: ReactNode;
  buttonPrimaryText?: string;
  buttonPrimaryOnPress?: () => unknown;
  isButtonPrimaryLoading?: boolean;
  buttonSecondaryText?: string;
  buttonSecondaryOnPress?: () => unknown;
};

const Ground = palette.neutral[1000];
const ZoomIn = { duration: 50_000, easing: Easing.out(Easing.circle) };
const ZoomOut = { duration: 1000, easing: Easing.in(Easing.circle) };

function useZoom({ index, activeIndex }: ShowcaseCardProps) {
  const scale = useSharedValue(1);
  // Without motion the picture would jump to its full size.
  const isStill = useReducedMotion();
  useAnimatedReaction(
    () => !isStill && activeIndex.get() === index,
    (isGrowing) => scale.set(isGrowing ? withTiming(1.5, ZoomIn) : withTiming(1, ZoomOut)),
  );
  return useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
}

export function DistroCarouselCard(props: Props) {
  const { image, title, body, buttonPrimaryText, buttonSecondaryText } = props;
  const zoom = useZoom(props);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.card}>
      <View style={styles.fill}>
        <View style={styles.picture}>
          <Animated.View style={[styles.fill, zoom]}>
            <View style={styles.image}>{image}</View>
            {/* Over the picture, so that the progress bars and the cross stand out from it. */}
            <LinearGradient
              colors={['black', 'transparent']}
              locations={[0, 0.5]}
              style={[styles.layer, styles.shade]}
            />
          </Animated.View>
          <LinearGradient
            colors={[getTransparentColor(Ground, 0), Ground]}
            locations={[0.25, 0.95]}
            style={styles.layer}
          />
          {props.overlay}
        </View>
        <View style={styles.texts}>
          <Text size="xl" role="heading" maxFontSizeMultiplier={1.2} style={styles.title}>
            {title}
          </Text>
          {body}
        </View>
      </View>
      <View style={[styles.buttons, { paddingBottom: Math.max(bottom, spacing.md) }]}>
        {!!buttonPrimaryText && (
          <Button
            isRounded
            title={buttonPrimaryText}
            icon={buttonSecondaryText ? undefined : { Element: ArrowForwardOutlined }}
            isLoading={props.isButtonPrimaryLoading}
            onPress={props.buttonPrimaryOnPress}
            style={styles.button}
          />
        )}
        {!!buttonSecondaryText && (
          <Button
            isRounded
            variant="secondary"
            title={buttonSecondaryText}
            onPress={props.buttonSecondaryOnPress}
            style={styles.button}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden', backgroundColor: Ground },
  fill: { flex: 1 },
  layer: { position: 'absolute', inset: 0 },
  shade: { opacity: 0.7 },
  picture: { flex: 1, overflow: 'hidden' },
  image: { flex: 1, marginBottom: spacing.sm },
  // 1.4 parts against the picture's one. On a small phone the words take more.
  texts: {
    minHeight: '58%',
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.lg,
  },
  title: {
    fontWeight: '500',
    lineHeight: 32,
    textShadowColor: 'rgba(255, 255, 255, 0.35)',
    textShadowRadius: 16,
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: spacing.xs, padding: spacing.md },
  button: { flexGrow: 1, flexShrink: 1, flexBasis: 0, maxWidth: 256, paddingHorizontal: spacing.xs },
});
