/*
 * Names the problems the distribution service reports and gives the payout ones their words. The
 * table of messages does double duty: its keys also define which errors count as a payout refusal.
 * An error is first checked against those keys, then the message of its first type is looked up,
 * with the general failure text as the fallback.
 */
import { GeneralFailure } from '#/designsystem';
import { BaseApolloErrorsHelper, problemType } from '#/identity';

/**
 * Errors are matched against the values made by `problemType`, so it is the quoted name, not the
 * key, that must agree with the service.
 */
export const DistributionHandledErrorType = {
  ReleaseNotFound: problemType('ReleaseNotFound'),
  UserBlacklistedFromDistribution: problemType('UserBlacklistedFromDistribution'),
  ResumeDistributionNotAllowed: problemType('ResumeDistributionNotAllowed'),
  HasPendingDspStates: problemType('HasPendingDspStates'),
  PayoutRequestNotAllowed: problemType('PayoutRequestNotAllowed'),
  UserBlacklistedFromRoyalties: problemType('UserBlacklistedFromRoyalties'),
  PayoutFailed: problemType('PayoutFailed'),
  MaximumAmountExceeded: problemType('MaximumAmountExceeded'),
  InsufficientFunds: problemType('InsufficientFunds'),
  MinimumAmountLessThanZero: problemType('MinimumAmountLessThanZero'),
  RecipientNotAllowed: problemType('RecipientNotAllowed'),
  PayoutMustBeGreaterThanZero: problemType('PayoutMustBeGreaterThanZero'),
  TaxFormNotSubmitted: problemType('TaxFormNotSubmitted'),
  FeesExceedAmountToBePaid: problemType('FeesExceedAmountToBePaid'),
  UserHasUnpaidInvoices: problemType('UserHasUnpaidInvoices'),
};

const Type = DistributionHandledErrorType;
/**
 * Shared by two types, so the user can't tell a blacklisted account from a recipient that isn't
 * allowed.
 */
const AccountRefused =
  'We are unable to process payouts for your account. Reach out to our Support team for more information.';
const BelowMinimum = 'The amount requested is below the minimum threshold.';

/**
 * An entry added here changes more than the wording: its type then counts as a refusal, on which
 * `useReleasesEarnings` reloads the earnings. `PayoutRequestNotAllowed` has no entry because
 * `withdraw` answers it with a sheet instead of a toast.
 */
export const payoutErrorMessages: Record<string, string | undefined> = {
  [Type.UserBlacklistedFromRoyalties]: AccountRefused,
  [Type.PayoutFailed]:
    'We are unable to process this payout. Please try again or reach out to our Support team for assistance.',
  [Type.MaximumAmountExceeded]:
    'The amount requested exceeds the limit. Please reach out to our Support team for assistance.',
  [Type.InsufficientFunds]:
    'We are unable to process this payout at the moment. Please try again later or reach out to our Support team for assistance.',
  [Type.MinimumAmountLessThanZero]: BelowMinimum,
  [Type.RecipientNotAllowed]: AccountRefused,
  [Type.PayoutMustBeGreaterThanZero]: BelowMinimum,
  [Type.TaxFormNotSubmitted]:
    "You must fill-out your tax information to be able to withdraw your earning. Please click on 'Edit tax and payout information'",
  [Type.FeesExceedAmountToBePaid]:
    'The amount available to withdraw is below the minimum threshold of the payout method you have selected.',
  [Type.UserHasUnpaidInvoices]:
    'Please wait for your current withdrawal to be completed before making another withdrawal.',
};

class DistributionApolloErrorsHelper extends BaseApolloErrorsHelper {
  /**
   * Taking the keys from the table keeps the check and the texts from drifting apart.
   */
  isRoyaltiesPayoutRequestError(error: unknown) {
    return this.isProblemDetailsError(error, Object.keys(payoutErrorMessages));
  }
}

export const DistributionErrors = new DistributionApolloErrorsHelper();

/**
 * Takes any thrown value, network failures included. Only the first type picks the words: an error
 * with `InsufficientFunds` and then `PayoutFailed` gets the text of `InsufficientFunds`. A first
 * type without an entry falls through `||` to the general failure.
 */
export function getPayoutErrorMessage(error: unknown) {
  const [firstType = ''] = DistributionErrors.getProblemDetailsTypes(error);
  return (
    (DistributionErrors.isRoyaltiesPayoutRequestError(error) && payoutErrorMessages[firstType]) ||
    GeneralFailure
  );
}
