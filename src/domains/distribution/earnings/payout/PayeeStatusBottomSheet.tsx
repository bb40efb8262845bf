import { StyleSheet, View } from 'react-native';
import {
  BottomSheetKeys,
  BottomSheetModal,
  Button,
  ClockOutlined,
  dismissBottomSheet,
  GeneralFailure,
  InfoFilled,
  palette,
  spacing,
  Text,
  WarningOutlined,
  type IconComponent,
} from '#/designsystem';
import type { PayeeStatus } from '#/identity/schema.generated';
import { openWithdrawalsPage } from '../links';
import { usePayeeStatusBottomSheet } from './sheetStores';
import { WithdrawSheetFooter, WithdrawSheetFrame } from './WithdrawSheetFrame';

type Explanation = { Icon: IconComponent; color: string; title: string; description?: string };

const Problem = { Icon: InfoFilled, color: palette.danger[500] };
const Unexplained: Explanation = { Icon: WarningOutlined, color: palette.danger[300], title: GeneralFailure };

const Explanations: Partial<Record<PayeeStatus, Explanation>> = {
  Pending: {
    Icon: ClockOutlined,
    color: palette.primary[500],
    title: 'Tax form in review',
    description:
      'You will be notified by Tipalti via email when your approved. Once your information is validated, you will be able to withdraw your earnings.',
  },
  Suspended: {
    ...Problem,
    title: 'Tipalti account on hold',
    description:
      'In order for us to finalize your tax information please upload a proof of address document that was issued in the last 60 days. Make sure that it includes your full legal name as well.',
  },
  Blocked: {
    ...Problem,
    title: 'Tipalti account on hold',
    description: 'We are unable to process payouts for your account.',
  },
  InvalidPaymentMethod: {
    ...Problem,
    title: 'Action required',
    description:
      'We were unable to process your payment with the information you provided. Please update your payment information and try again.',
  },
};

export function PayeeStatusBottomSheetView({
  payeeStatus,
  onClose,
}: {
  payeeStatus?: PayeeStatus;
  onClose: () => void;
}) {
  const { Icon, color, title, description } = (payeeStatus && Explanations[payeeStatus]) ?? Unexplained;
  return (
    <WithdrawSheetFrame onClose={onClose}>
      <View style={styles.content}>
        <Icon size={40} color={color} />
        <Text size="lg" role="heading" style={styles.centred}>
          {title}
        </Text>
        {!!description && (
          <Text contrast="low" style={styles.centred}>
            {description}
          </Text>
        )}
        <Text contrast="low" style={styles.centred}>
          To initiate a withdrawal, please use the{' '}
          <Text isLink onPress={openWithdrawalsPage}>
            web app
          </Text>
          .
        </Text>
      </View>
      <WithdrawSheetFooter>
        <Button isRounded variant="subtle" title="Cancel" onPress={onClose} />
      </WithdrawSheetFooter>
    </WithdrawSheetFrame>
  );
}

export function PayeeStatusBottomSheet() {
  const { sheet, data: payeeStatus } = usePayeeStatusBottomSheet();
  return (
    <BottomSheetModal {...sheet} isScrollable accessibilityLabel="Withdraw">
      <PayeeStatusBottomSheetView
        payeeStatus={payeeStatus}
        onClose={() => dismissBottomSheet(BottomSheetKeys.PAYEE_STATUS)}
      />
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xxl,
    paddingHorizontal: spacing.xl,
  },
  centred: { textAlign: 'center' },
});
