import { Pressable, StyleSheet } from 'react-native';
import { CommonHitSlopProps, InfoFilled, modalStore, palette, spacing, Text } from '#/designsystem';
import type { PurchaseFormat } from './formatTexts';

const LargeInfo = () => <InfoFilled size={48} color={palette.warning[500]} />;

const handleOnPressDisclaimerWarning = () =>
  modalStore.open({
    header: { title: 'Audio quality', Icon: LargeInfo },
    content: { text: 'Get better results with 24 bit files or higher for HD-WAV masters.' },
    footer: { submitButton: { title: 'Got it' } },
  });

export function DisclaimerText({ selectedFormat }: { selectedFormat?: PurchaseFormat }) {
  if (!selectedFormat?.isOverCompressed) return null;
  return (
    <Pressable
      role="button"
      hitSlop={CommonHitSlopProps}
      style={styles.note}
      onPress={handleOnPressDisclaimerWarning}
    >
      <InfoFilled size={20} color={palette.warning[500]} />
      <Text size="sm" contrast="low">
        24 bit file recommended
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: spacing.xs },
});
