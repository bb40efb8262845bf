import { CombinedGraphQLErrors, type ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { withinTime } from '#/foundation/async';
import { createStore } from '#/foundation/store';
import { runMutation, useIsMutationRunning } from '#/identity';
import { getPayoutErrorMessage } from '../../errors';
import {
  CreateRoyaltiesPayoutRequestMutation,
  ReleasesEarningsQuery,
  type RoyaltiesPayoutRequestFragment,
} from '../earnings.generated';
import { reloadEarnings } from '../reloadEarnings';

const Key = 'payout';

export const useIsPayoutRunning = () => useIsMutationRunning(Key);

/** Not the sheet's own state: one that is swiped away and opened again must show the running payout, not offer a second. */
const [outcomeStore, useOutcome] = createStore<{ isSubmitted: boolean; error?: unknown }>(
  'payoutOutcomeStore',
  { isSubmitted: false },
);

export const forgetPayoutOutcome = outcomeStore.reset;

const showSubmitted = () => outcomeStore.set('submitted', { isSubmitted: true, error: undefined });

const LookAgainWithinMs = 5000;

const newestPayoutIn = (earnings?: ReleasesEarningsQuery | null) =>
  earnings?.royaltiesPayoutHistory.payouts[0];

async function sendPayout(client: ApolloClient, request: RoyaltiesPayoutRequestFragment) {
  // As new as the figures of the request, which brought the history along.
  const earlier = newestPayoutIn(client.readQuery({ query: ReleasesEarningsQuery }));
  const input = { amount: request.payoutAmount, currencyCode: request.currencyCode };
  try {
    await client.mutate({ mutation: CreateRoyaltiesPayoutRequestMutation, variables: { input } });
    void reloadEarnings(client);
  } catch (error) {
    const earnings = reloadEarnings(client);
    if (CombinedGraphQLErrors.is(error)) throw error;
    // No refusal, so perhaps only the answer was lost. The history tells whether the money is on its way.
    const isPaid = earnings
      .then(newestPayoutIn)
      .then(
        (newest) =>
          newest?.amountLabel === request.payoutAmountLabel && newest.creationTime !== earlier?.creationTime,
      );
    if (await withinTime(isPaid, LookAgainWithinMs, () => false)) return;
    void isPaid.then((isPaidAfterAll) => isPaidAfterAll && showSubmitted());
    throw error;
  }
}

export function useCreatePayoutRequest() {
  const client = useApolloClient();

  const pay = (request: RoyaltiesPayoutRequestFragment) =>
    sendPayout(client, request).then(showSubmitted, (error: unknown) => {
      outcomeStore.set('failed', { error });
      throw error;
    });

  const createPayoutRequest = (payoutRequest: RoyaltiesPayoutRequestFragment) =>
    runMutation({
      key: Key,
      run: () => pay(payoutRequest),
      failure: (error) => ({ toast: getPayoutErrorMessage(error) }),
    });

  const outcome = useOutcome((all) => all);
  return { state: { ...outcome, isLoading: useIsPayoutRunning() }, actions: { createPayoutRequest } };
}
