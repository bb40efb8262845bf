/*
 * Lets a row be swiped to the left to show action buttons at its right end. useSwipe supplies the
 * gesture, the distance moved and the phase. The distance drives both the row's face and the
 * sliding actions on each frame, while the phase decides what is mounted and can be pressed. A
 * revealed row is covered by a button, so a tap on it closes the row and does not reach the
 * content.
 */
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { ignoreSecondTap } from '#/designsystem';
import { ActionWidth, SwipeableElement, type RightAction } from './SwipeableElement';
import { useSwipe } from './useSwipe';

type Props = { rightActions: RightAction[] };

export function SwipeableListItem({ children, rightActions }: PropsWithChildren<Props>) {
  const { pan, shift, phase, close } = useSwipe(rightActions.length * ActionWidth);
  // `shift` grows as the row moves left, hence the minus.
  const face = useAnimatedStyle(() => ({ transform: [{ translateX: -shift.get() }] }));
  const isRevealed = phase === 'revealed';

  // Serves the cover over the row and each action that succeeds. An action may end after the row
  // was closed by hand, and `close` then finds a shift of 0 and does nothing.
  function closeAfterPress() {
    ignoreSecondTap();
    close();
  }

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View collapsable={false} style={styles.frame}>
        <Animated.View style={face}>
          {children}
          {isRevealed && (
            <Pressable
              role="button"
              aria-label="Hide actions"
              onPress={closeAfterPress}
              style={StyleSheet.absoluteFill}
            />
          )}
        </Animated.View>
        {/* Kept once drawn: an action that still runs must be busy when the row is opened again. */}
        {phase !== 'untouched' && (
          <Actions {...{ rightActions, shift, isRevealed }} close={closeAfterPress} />
        )}
      </View>
    </GestureDetector>
  );
}

type ActionsProps = Props & { shift: SharedValue<number>; isRevealed: boolean; close: () => void };

function Actions({ rightActions, shift, isRevealed, close }: ActionsProps) {
  const width = rightActions.length * ActionWidth;
  // The actions travel with the row's edge. With two actions the width is 140, and a shift of 70
  // gives a progress of 0.5, so they are still 70 to the right and half transparent. The cap at 1
  // holds them in place when the row is pulled further than 140.
  const slide = useAnimatedStyle(() => {
    const progress = Math.min(shift.get() / width, 1);
    return { opacity: progress, transform: [{ translateX: (1 - progress) * width }] };
  });
  // Hidden by style and not unmounted, so the buttons keep their state while closed yet cannot be
  // pressed. The texts serve as keys and must differ within a row.
  return (
    <Animated.View style={[styles.actions, !isRevealed && styles.hidden, slide]}>
      {rightActions.map((action) => (
        <SwipeableElement key={action.text} {...action} onDone={close} />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  actions: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
  hidden: { display: 'none' },
});
