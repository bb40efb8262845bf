import { showFailure, watchPlace } from '#/designsystem';
import type { PayeeStatus } from '#/identity/schema.generated';
import { DistributionErrors, DistributionHandledErrorType, getPayoutErrorMessage } from '../errors';
import { openPayeeStatusBottomSheet, openPayoutRequestBottomSheet } from './payout/sheetStores';
import type { ReleasesEarningsStore } from './useReleasesEarnings';

function explainRefusal(error: unknown) {
  if (!DistributionErrors.isProblemDetailsError(error, DistributionHandledErrorType.PayoutRequestNotAllowed))
    return showFailure(getPayoutErrorMessage(error));
  const details = DistributionErrors.getFirstProblemDetailsError(error)?.errors as
    { payeeStatus?: PayeeStatus } | undefined;
  openPayeeStatusBottomSheet(details?.payeeStatus);
}

/** Asks what a payout of the whole balance would give, and shows that or the reason against it. */
export async function withdraw({ fetchPayoutRequest }: ReleasesEarningsStore['actions']) {
  // Elsewhere, "Confirm" would come up under a finger that is aiming at something else.
  const isStillHere = watchPlace();
  try {
    const payoutRequest = await fetchPayoutRequest();
    if (!isStillHere()) return;
    if (payoutRequest) openPayoutRequestBottomSheet(payoutRequest);
    else showFailure();
  } catch (error) {
    if (isStillHere()) explainRefusal(error);
  }
}
