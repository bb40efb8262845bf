import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { BugsnagIntegration } from '#/foundation/crashReports';
import type { OperatingSystemName } from '../schema.generated';
import { GetAccountInformationQuery, type GetAccountInformationQueryVariables } from './account.generated';
import { AccountInformationStore } from './accountInformationStore';

export const getOperatingSystem = (): OperatingSystemName => 'Android';

export const accountInformationVariables: GetAccountInformationQueryVariables = {
  subscriptionDetailsInput: { platform: 'Mobile', operatingSystem: getOperatingSystem() },
};

export function keepAccountInformation({
  userPreferences,
  subscriptionsDetails: subscriptions,
}: GetAccountInformationQuery) {
  BugsnagIntegration.addMetadata('user', {
    subscription_plan: subscriptions.map(({ current }) => current.code),
  });
  AccountInformationStore.setAccountInformation({
    userPreferences,
    userSubscriptions: { hasSubscriptions: subscriptions.length > 0, subscriptions },
  });
}

export function useLoadAccountInformation() {
  const { data, loading, refetch } = useQuery(GetAccountInformationQuery, {
    variables: accountInformationVariables,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: false,
  });

  useEffect(() => {
    if (data) keepAccountInformation(data);
  }, [data]);

  return {
    isLoading: loading && !data,
    /** Never fails: the client has logged the failure, and the store keeps what it had. */
    refetch: () =>
      refetch().then(
        () => undefined,
        () => undefined,
      ),
  };
}
