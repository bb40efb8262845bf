import { StyleSheet, View } from 'react-native';
import { palette } from '#/designsystem';
import { RepeatMode } from '#/platform/backgroundPlayer/types';
import { toggleRepeatMode_notThrowable } from '../actions/repeat';
import { RepeatOneOutlined, RepeatOutlined } from '../icons';
import { usePlayerRepeatModeFromStore } from '../store/playerStore';
import { MenuButton } from './MenuButton';

const Labels = { Off: 'Repeat: off', Queue: 'Repeat: all', Track: 'Repeat: one' };

export function RepeatButton() {
  const { repeatMode, isRepeatModeOn, isChangingRepeatMode } = usePlayerRepeatModeFromStore();
  return (
    <View>
      <MenuButton
        testID="menu-button-testId"
        accessibilityLabel={Labels[repeatMode]}
        Icon={repeatMode === RepeatMode.Track ? RepeatOneOutlined : RepeatOutlined}
        iconColor={isRepeatModeOn ? palette.success[500] : undefined}
        isDisabled={isChangingRepeatMode}
        onPress={() => void toggleRepeatMode_notThrowable()}
      />
      {isRepeatModeOn && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: palette.success[500],
    pointerEvents: 'none',
  },
});
