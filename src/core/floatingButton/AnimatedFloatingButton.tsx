import type { ComponentProps } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useCurrentItemFromStore } from '#/core/player';
import { AddFloatingButton, Plus, useKeyboardVisibleFromStore, type IconComponent } from '#/designsystem';
import { fadeOutOnExit } from '#/platform/exitAnimation';
import { useIsInternetReachable } from '#/platform/network';

export type AnimatedFloatingButtonProps = {
  /** Slides the button away while the list is scrolled. */
  animatedStyle?: ComponentProps<typeof Animated.View>['style'];
  buttonStyle?: StyleProp<ViewStyle>;
  Icon?: IconComponent;
  accessibilityLabel?: string;
  onPress: () => void;
};

export function AnimatedFloatingButton({
  animatedStyle,
  buttonStyle,
  Icon = Plus,
  accessibilityLabel = 'Add',
  onPress,
}: AnimatedFloatingButtonProps) {
  const { currentItem } = useCurrentItemFromStore();
  const { isKeyboardVisible } = useKeyboardVisibleFromStore();
  const isOffline = useIsInternetReachable() === false;
  // Between the keyboard and the mini player, too little of the list is left to cover any of it.
  if (isOffline || (currentItem && isKeyboardVisible)) return null;

  return (
    <Animated.View pointerEvents="box-none" entering={FadeIn} exiting={fadeOutOnExit} style={styles.layer}>
      <Animated.View pointerEvents="box-none" style={[styles.layer, animatedStyle]}>
        <AddFloatingButton
          Icon={Icon}
          accessibilityLabel={accessibilityLabel}
          onPress={onPress}
          style={buttonStyle}
        />
      </Animated.View>
    </Animated.View>
  );
}

// Android gives no touch to a child that lies outside its parent, so the layers cover the list.
// "box-none" is a prop of theirs, because in a browser an animated view's style can't carry it.
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
