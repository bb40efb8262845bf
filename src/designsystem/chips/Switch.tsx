import { Pressable, StyleSheet, Switch as SystemSwitch, View } from 'react-native';
import { palette } from '../tokens';
import { SmallestTarget } from '../tokens/touchArea';

type Props = { accessibilityLabel: string; value: boolean; onValueChange: (value: boolean) => void };

const Colors = {
  trackColor: { false: palette.neutral[500], true: palette.primary[500] },
  thumbColor: palette.neutral[100],
  // The browser's switch has a colour of its own for the thumb while it is on.
  activeThumbColor: palette.neutral[100],
};

/** The system's switch is lower than a finger and knows no `hitSlop`, so the room around it takes presses too. */
export const Switch = ({ accessibilityLabel, value, onValueChange }: Props) => (
  <View style={styles.area}>
    <Pressable
      aria-hidden
      accessible={false}
      tabIndex={-1}
      onPress={() => onValueChange(!value)}
      style={StyleSheet.absoluteFill}
    />
    <SystemSwitch {...Colors} aria-label={accessibilityLabel} value={value} onValueChange={onValueChange} />
  </View>
);

const styles = StyleSheet.create({
  area: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SmallestTarget,
    minHeight: SmallestTarget,
  },
});
