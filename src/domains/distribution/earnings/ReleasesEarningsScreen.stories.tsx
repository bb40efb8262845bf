import { aRoyaltiesBalance, aRoyaltiesPayoutHistoryOutput } from '#/devtools/schemaMocks.generated';
import {
  aGraphQLError,
  NotCenterViewDecorator,
  SheetHostDecorator,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import { anApolloError } from '#/identity/graphql/mocks';
import type { PayeeStatus } from '#/identity/schema.generated';
import { DistributionHandledErrorType } from '../errors';
import { PayeeStatusBottomSheet } from './payout/PayeeStatusBottomSheet';
import { PayoutRequestBottomSheet } from './payout/PayoutRequestBottomSheet';
import { ReleasesEarningsScreenTemplate } from './ReleasesEarningsScreen';
import {
  aReleasesEarningsStore,
  aReleasesEarningsStoreActions,
  aReleasesEarningsStoreState,
} from './stories/mocks';
import type { ReleasesEarningsStore } from './useReleasesEarnings';

type Args = { store: ReleasesEarningsStore };
type State = ReleasesEarningsStore['state'];

const ReleasesEarningsScreenStory = ({ store }: Args) => (
  <>
    <PayeeStatusBottomSheet />
    <PayoutRequestBottomSheet />
    <ReleasesEarningsScreenTemplate store={store} />
  </>
);

export default {
  title: 'Domains/Distribution/Screens/ReleasesEarnings',
  component: ReleasesEarningsScreenStory,
  decorators: [SheetHostDecorator, NotCenterViewDecorator],
  args: { store: aReleasesEarningsStore() },
} satisfies Meta<Args>;

const inState = (state: Partial<State>): StoryObj<Args> => ({
  args: { store: aReleasesEarningsStore({ state: aReleasesEarningsStoreState(state) }) },
});

const withEarnings = (earnings: Partial<State['releasesEarnings']>) =>
  inState({ releasesEarnings: { isLoading: false, isRefetching: false, data: undefined, ...earnings } });

function refusedAs(payeeStatus: PayeeStatus): StoryObj<Args> {
  const refusal = aGraphQLError(DistributionHandledErrorType.PayoutRequestNotAllowed, {
    errors: { payeeStatus },
  });
  const fetchPayoutRequest = () => Promise.reject(anApolloError({ graphQLErrors: [refusal] }));
  return {
    args: {
      store: aReleasesEarningsStore({ actions: aReleasesEarningsStoreActions({ fetchPayoutRequest }) }),
    },
  };
}

export const DefaultScreen: StoryObj<Args> = {};
export const LoadingScreen = withEarnings({ isLoading: true });
export const ErrorScreen = withEarnings({});
export const EmptyBalanceScreen = withEarnings({
  data: {
    royaltiesBalance: aRoyaltiesBalance({ amount: 0 }),
    royaltiesPayoutHistory: aRoyaltiesPayoutHistoryOutput({ payouts: [] }),
  },
});
export const WithdrawInProgressScreen = inState({ payoutRequest: { isLoading: true } });
export const WithdrawNeedToFillTaxFormScreen = refusedAs('NeedToFill');
export const WithdrawPendingTaxFormScreen = refusedAs('Pending');
export const WithdrawBlockedTaxFormScreen = refusedAs('Blocked');
export const WithdrawSuspendedTaxFormScreen = refusedAs('Suspended');
export const WithdrawInvalidPaymentMethodTaxFormScreen = refusedAs('InvalidPaymentMethod');
