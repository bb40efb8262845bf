/*
 * Holds the two stores through which payout sheets are opened and closed from outside any
 * component. What a sheet is opened with travels as the store's data.
 */
import { BottomSheetKeys, createSheetStore } from '#/designsystem';
import type { PayeeStatus } from '#/identity/schema.generated';
import type { RoyaltiesPayoutRequestFragment } from '../earnings.generated';
import { forgetPayoutOutcome } from './useCreatePayoutRequest';

/**
 * Undefined is allowed because a refusal may come without a payee status.
 */
export const [payeeStatusBottomSheetStore, usePayeeStatusBottomSheet] = createSheetStore<
  PayeeStatus | undefined
>('payeeStatusBottomSheetStore', BottomSheetKeys.PAYEE_STATUS);

export const { open: openPayeeStatusBottomSheet, close: closePayeeStatusBottomSheet } =
  payeeStatusBottomSheetStore;

export const [payoutRequestBottomSheetStore, usePayoutRequestBottomSheet] = createSheetStore<
  RoyaltiesPayoutRequestFragment | undefined
>('payoutRequestBottomSheetStore', BottomSheetKeys.PAYOUT_REQUEST);

/** Without a request it shows the running payout, and how that ends. */
export function openPayoutRequestBottomSheet(payoutRequest?: RoyaltiesPayoutRequestFragment) {
  // The outcome outlives the sheet, so one left by an earlier payout would still be there when the
  // sheet opens anew.
  forgetPayoutOutcome();
  payoutRequestBottomSheetStore.open(payoutRequest);
}

export const closePayoutRequestBottomSheet = payoutRequestBottomSheetStore.close;
