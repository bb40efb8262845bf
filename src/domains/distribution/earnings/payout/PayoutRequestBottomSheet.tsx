import { BottomSheetKeys, BottomSheetModal, dismissBottomSheet } from '#/designsystem';
import { PayoutRequestBottomSheetViewContent } from './PayoutRequestBottomSheetViewContent';
import { usePayoutRequestBottomSheet } from './sheetStores';
import { useCreatePayoutRequest } from './useCreatePayoutRequest';
import { WithdrawSheetFrame } from './WithdrawSheetFrame';

export function PayoutRequestBottomSheetView({ onClose }: { onClose: () => void }) {
  const { data: payoutRequest } = usePayoutRequestBottomSheet();
  const { state, actions } = useCreatePayoutRequest();
  return (
    <WithdrawSheetFrame onClose={onClose} isBusy={state.isLoading}>
      <PayoutRequestBottomSheetViewContent
        {...state}
        payoutRequest={payoutRequest}
        onClose={onClose}
        onConfirm={actions.createPayoutRequest}
      />
    </WithdrawSheetFrame>
  );
}

export function PayoutRequestBottomSheet() {
  const { sheet } = usePayoutRequestBottomSheet();
  return (
    <BottomSheetModal {...sheet} isScrollable accessibilityLabel="Withdraw">
      <PayoutRequestBottomSheetView onClose={() => dismissBottomSheet(BottomSheetKeys.PAYOUT_REQUEST)} />
    </BottomSheetModal>
  );
}
