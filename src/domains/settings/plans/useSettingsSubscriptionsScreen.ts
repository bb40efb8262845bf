/*
 * Loads the account from the network rather than the cache, and hands out the mapped result, a
 * failure flag and a refresh.
 */
import { useQuery } from '@apollo/client/react';
import { useBusyAction } from '#/designsystem';
import { settled } from '#/foundation/async';
import {
  GetAccountInformationDefinition,
  accountInformationQueryMapper,
  accountInformationVariables,
} from '#/identity';

export function useSettingsSubscriptionsScreen() {
  const { data, error, refetch } = useQuery(GetAccountInformationDefinition, {
    variables: accountInformationVariables,
    fetchPolicy: 'network-only',
  });
  // Busy only during a call of `refresh`; the first load shows as an `account` that is still
  // undefined.
  const [isRefreshing, whileRefreshing] = useBusyAction();
  return {
    account: data && accountInformationQueryMapper(data),
    hasFailed: Boolean(error),
    isRefreshing,
    // A failure comes back as the query's `error`.
    refresh: () => whileRefreshing(() => settled(refetch())),
  };
}
