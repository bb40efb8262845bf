import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { palette } from '../tokens';
import { Letters } from './letters';

const DesignWidth = 320;
const Ink = palette.neutral[50];
const EaseInOut = Easing.inOut(Easing.quad);
const EaseOut = Easing.out(Easing.cubic);

type Letter = [letter: keyof typeof Letters, x: number];
const OuterLetters: Letter[] = [
  ['T', 26],
  ['O', 268],
];
const InnerLetters: Letter[] = [
  ['A', 88],
  ['V', 146],
  ['R', 202],
];

/** Runs from 0 to 1, once. */
function useEntrance(delay: number, duration: number, easing = EaseInOut) {
  const progress = useSharedValue(0);
  useEffect(
    () => progress.set(withDelay(delay, withTiming(1, { duration, easing }))),
    [progress, delay, duration, easing],
  );
  return progress;
}

function Ring({ scale, direction }: { scale: number; direction: number }) {
  const parting = useEntrance(350, 1000);
  const shift = direction * Math.trunc(32 * scale);
  const moving = useAnimatedStyle(() => ({ transform: [{ translateX: parting.get() * shift }] }));
  const borderWidth = Math.trunc(8 * scale);
  const size = 2 * Math.trunc(124 * scale) + borderWidth;
  return (
    <Animated.View
      style={[styles.ring, { width: size, height: size, borderRadius: size / 2, borderWidth }, moving]}
    />
  );
}

function LetterGroup({ scale, letters, delay }: { scale: number; letters: Letter[]; delay: number }) {
  const opacity = useEntrance(delay, 1000);
  const baseline = 128 * scale + Math.trunc(18 * scale);
  const place = (x: number) =>
    `translate(${Math.round(x * scale)} ${baseline}) scale(${Math.trunc(46 * scale) / 46})`;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <Svg width="100%" height="100%">
        {letters.map(([letter, x]) => (
          <Path key={letter} d={Letters[letter]} fill={Ink} transform={place(x)} />
        ))}
      </Svg>
    </Animated.View>
  );
}

function AnimatedLogo({ width }: { width: number }) {
  const scale = width / DesignWidth;
  const growth = useEntrance(0, 3400, EaseOut);
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: 0.4 + 0.6 * growth.get() }] }));
  return (
    <Animated.View
      role="img"
      aria-label="TAVRO"
      style={[styles.logo, { width, height: 0.8 * width }, growing]}
    >
      <Ring scale={scale} direction={-1} />
      <Ring scale={scale} direction={1} />
      <LetterGroup scale={scale} letters={OuterLetters} delay={1000} />
      <LetterGroup scale={scale} letters={InnerLetters} delay={1300} />
    </Animated.View>
  );
}

/** A new width plays the entrance again. */
export const TavroLogo = ({ width }: { width: number }) => <AnimatedLogo key={width} width={width} />;

const styles = StyleSheet.create({
  logo: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', borderColor: Ink },
});
