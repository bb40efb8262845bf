import { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useBusyAction } from '#/designsystem';
import { settled } from '#/foundation/async';
import { SessionsReservationsQuery } from './sessions.generated';

export type SessionRoom = SessionsReservationsQuery['sessionsReservations']['data'][number];

export function useSessionRooms() {
  const { data, error, networkStatus, refetch } = useQuery(SessionsReservationsQuery);
  const [isRefetching, whileBusy] = useBusyAction();
  // A failure comes back as the query's error.
  const refetchSessions = () => whileBusy(() => settled(refetch()));
  return {
    data: data?.sessionsReservations.data ?? [],
    // A retry after a failed first load has nothing to show yet either.
    isLoading: !data && networkStatus < NetworkStatus.ready,
    error,
    isRefetching,
    refetch: refetchSessions,
  };
}
