import { useApolloClient } from '@apollo/client/react';
import { createStore, getUserSignal } from '#/foundation/store';
import { runMutation, useIsMutationRunning } from '#/identity';
import { getPayoutErrorMessage } from '../../errors';
import {
  CreateRoyaltiesPayoutRequestMutation,
  ReleasesEarningsQuery,
  type RoyaltiesPayoutRequestFragment,
} from '../earnings.generated';

const Key = 'payout';

/** Not the sheet's own state: one that is swiped away and opened again must show the running payout, not offer a second. */
const [outcomeStore, useOutcome] = createStore<{ isSubmitted: boolean; error?: unknown }>(
  'payoutOutcomeStore',
  { isSubmitted: false },
);

export const forgetPayoutOutcome = outcomeStore.reset;

export function useCreatePayoutRequest() {
  const client = useApolloClient();

  async function pay({ payoutAmount: amount, currencyCode }: RoyaltiesPayoutRequestFragment) {
    const userSignal = getUserSignal();
    const error = await client
      .mutate({
        mutation: CreateRoyaltiesPayoutRequestMutation,
        variables: { input: { amount, currencyCode } },
      })
      .then(
        () => undefined,
        (failure: unknown) => failure,
      );
    if (userSignal.aborted) return;
    outcomeStore.set('end', { isSubmitted: !error, error });
    // After a failure too, since it may be just the answer that was lost.
    void Promise.allSettled([client.refetchQueries({ include: [ReleasesEarningsQuery] })]);
    if (error) throw error;
  }

  const createPayoutRequest = (payoutRequest: RoyaltiesPayoutRequestFragment) =>
    runMutation({
      key: Key,
      run: () => pay(payoutRequest),
      failure: (error) => ({ toast: getPayoutErrorMessage(error) }),
    });

  const outcome = useOutcome((all) => all);
  return { state: { ...outcome, isLoading: useIsMutationRunning(Key) }, actions: { createPayoutRequest } };
}
