import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { palette, spacing } from '#/designsystem';
import { useDragAnimation } from './useDragAnimation';

type Props = {
  /** The text field. */
  children: ReactNode;
  /** One line without a handle. The field stays mounted either way, so that it keeps the keyboard. */
  isCompact?: boolean;
  textHeight?: number;
};

export function DragInputHeight({ children, isCompact = false, textHeight = 0 }: Props) {
  const { handleGestureEvent, animatedHeightStyle } = useDragAnimation({ isShown: !isCompact, textHeight });
  return (
    <View style={styles.column}>
      {!isCompact && (
        <GestureDetector gesture={handleGestureEvent}>
          <View testID="input-height-handle" style={styles.grip}>
            <View style={styles.handle} />
          </View>
        </GestureDetector>
      )}
      <Animated.View style={[styles.field, animatedHeightStyle]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', flexShrink: 1 },
  // Above a keyboard there may be less room than the text asks for.
  field: { flexShrink: 1, minHeight: 36 },
  // Only the strip of the handle drags: in the field a finger scrolls and selects text.
  grip: { alignItems: 'center', paddingVertical: spacing.xs, marginTop: -spacing.xs },
  handle: { width: 60, height: 5, borderRadius: 10, backgroundColor: palette.neutral[500] },
});
