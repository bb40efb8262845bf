import { Pressable, StyleSheet, View } from 'react-native';
import { CheckIcon, CommonBorderRadius, palette, spacing, Text } from '#/designsystem';

type Props = { isVolumeMatchChecked: boolean; setIsVolumeMatchChecked: (isChecked: boolean) => void };

const CheckboxCheckIcon = () => <CheckIcon size={20} color={palette.neutral[1000]} />;

export function VolumeCheckbox({ isVolumeMatchChecked: isChecked, setIsVolumeMatchChecked }: Props) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      hitSlop={{ top: 10, bottom: 10 }}
      style={styles.row}
      onPress={() => setIsVolumeMatchChecked(!isChecked)}
    >
      <View style={[styles.box, isChecked && styles.checked]}>{isChecked && <CheckboxCheckIcon />}</View>
      <Text>Volume match</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: spacing.xs },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: CommonBorderRadius.sm,
    borderColor: palette.neutral[400],
  },
  checked: { backgroundColor: palette.primary[500], borderColor: palette.primary[500] },
});
