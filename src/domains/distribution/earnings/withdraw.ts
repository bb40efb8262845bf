import { showFailure } from '#/designsystem';
import { currentRouteKey } from '#/foundation/navigation';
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
  const askedOn = currentRouteKey();
  // On another screen, "Confirm" would come up under a finger that is aiming at something else.
  const hasLeft = () => currentRouteKey() !== askedOn;
  try {
    const payoutRequest = await fetchPayoutRequest();
    if (hasLeft()) return;
    if (payoutRequest) openPayoutRequestBottomSheet(payoutRequest);
    else showFailure();
  } catch (error) {
    if (!hasLeft()) explainRefusal(error);
  }
}
