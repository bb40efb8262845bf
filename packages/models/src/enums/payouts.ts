/**
 * Lists the detailed states of a payout, a coarser set of three, and the upper limits for PayPal
 * payouts.
 */
export enum ReleasePayoutStatusEnum {
  Created = 'Created',
  Denied = 'Denied',
  Pending = 'Pending',
  Processing = 'Processing',
  Completed = 'Completed',
  Canceled = 'Canceled',
  Failed = 'Failed',
  UnClaimed = 'UnClaimed',
  Returned = 'Returned',
  OnHold = 'OnHold',
  Blocked = 'Blocked',
  PendingApproval = 'PendingApproval',
  Refunded = 'Refunded',
}

/**
 * Only Completed and Pending recur in the detailed list; Error has no entry of that name there.
 */
export enum ReleasePayoutGlobalStatusEnum {
  Completed = 'Completed',
  Pending = 'Pending',
  Error = 'Error',
}

/**
 * A bare number without a currency: the caller must compare it with an amount in the matching
 * unit. The limit for Japanese payouts is separate and 1000 lower.
 */
export const MaxPaypalPayoutAmount = 9520;
export const MaxPaypalPayoutAmountForJapanese = 8520;
