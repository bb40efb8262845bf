import { EventIds, log } from '#/foundation/logging';
import { createStore } from '#/foundation/store';
import type { GetAccountInformationQuery, SubscriptionFragment } from './account.generated';

export type AccountInformation = {
  userPreferences?: GetAccountInformationQuery['userPreferences'];
  userSubscriptions?: { hasSubscriptions: boolean; subscriptions: SubscriptionFragment[] };
};

const [accountInformationStore, useSelection] = createStore<AccountInformation>(
  'accountInformationStore',
  {},
);

export { accountInformationStore };

export const useAccountInformationStore = () => useSelection((information) => information);

export const AccountInformationStore = {
  setAccountInformation({ userPreferences, userSubscriptions }: AccountInformation) {
    accountInformationStore.set('setAccountInformation', { userPreferences, userSubscriptions });
    log.debug('User AccountInformation retrieved', EventIds.AccountInformationTrace, {
      userPreferences,
      userSubscriptions,
    });
  },
  resetAccountInformation: () =>
    accountInformationStore.set('resetAccountInformation', {
      userPreferences: undefined,
      userSubscriptions: undefined,
    }),
};
