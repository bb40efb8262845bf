import { useApolloClient } from '@apollo/client/react';
import { createStore } from '#/foundation/store';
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
    try {
      await client.mutate({
        mutation: CreateRoyaltiesPayoutRequestMutation,
        variables: { input: { amount, currencyCode } },
      });
      outcomeStore.set('submitted', { isSubmitted: true });
    } catch (error) {
      outcomeStore.set('failed', { error });
      throw error;
    } finally {
      // After a failure too, since it may be just the answer that was lost.
      void Promise.allSettled([client.refetchQueries({ include: [ReleasesEarningsQuery] })]);
    }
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
