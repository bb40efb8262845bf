/*
 * Draws a tab that hugs one side of a message and holds an annotation's content, pressable only
 * when `press` is given. Alignment picks both the side and the lower corner of the strip that is
 * rounded. The press handlers move one shared opacity, and the animated style applies it to the
 * outer view, so tab and strip dim together.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { CommonBorderRadius, spacing } from '#/designsystem';
import { useOnPressAnimation } from './useOnPressAnimation';

/**
 * Translucent, so two layers of it would show darker where they overlap. The strip therefore
 * begins exactly where the box ends: it is 15 high and sits at `bottom: -15`.
 */
const AnnotationBackgroundColor = 'rgba(44,60,77,0.48)';

type Props = {
  isRightAlignment: boolean;
  children: ReactNode;
  /**
   * Handler and label come as a pair and are spread onto the `Pressable`, so a tab that can be
   * pressed has a label too. Without the pair the children stand in a plain `View` with no button
   * role.
   */
  press?: { onPress: () => void; accessibilityLabel: string };
};

/** Reaches down behind the bubble, and joins it to the anchor. */
const AdditionalSpacingComponent = ({ isRightAlignment }: Pick<Props, 'isRightAlignment'>) => (
  <View style={[styles.strip, isRightAlignment ? styles.rightStrip : styles.leftStrip]} />
);

/** A tab on top of a message's bubble. */
export function AnchorBox({ isRightAlignment, children, press }: Props) {
  const { startAnimation, reverseAnimation, opacityStyle } = useOnPressAnimation({
    startValue: 1,
    endValue: 0.2,
  });
  return (
    <Animated.View style={[styles.anchor, isRightAlignment ? styles.right : styles.left, opacityStyle]}>
      <AdditionalSpacingComponent isRightAlignment={isRightAlignment} />
      {press ? (
        <Pressable
          role="button"
          {...press}
          hitSlop={{ top: spacing.md, left: spacing.xs, right: spacing.xs }}
          onPressIn={startAnimation}
          onPressOut={reverseAnimation}
          style={styles.box}
        >
          {children}
        </Pressable>
      ) : (
        <View style={styles.box}>{children}</View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  anchor: { marginTop: spacing.md, maxWidth: '100%' },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  box: {
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.xs,
    borderTopLeftRadius: CommonBorderRadius.md,
    borderTopRightRadius: CommonBorderRadius.md,
    backgroundColor: AnnotationBackgroundColor,
  },
  strip: {
    position: 'absolute',
    bottom: -15,
    left: 0,
    right: 0,
    height: 15,
    backgroundColor: AnnotationBackgroundColor,
  },
  leftStrip: { borderBottomRightRadius: CommonBorderRadius.md },
  rightStrip: { borderBottomLeftRadius: CommonBorderRadius.md },
});
