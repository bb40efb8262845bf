import { showFailure, useBusyAction } from '#/designsystem';
import { waitForPromises } from '#/foundation/async';

/** Figures are asked for once. A refresh keeps them on the screen, so it doesn't count as loading. */
export const FigureQueryOptions = { fetchPolicy: 'cache-first', notifyOnNetworkStatusChange: false } as const;

/** Refetches side by side, and tells of failure once however many fail. */
export function useRefreshAll(refetches: (() => Promise<unknown>)[]) {
  const [refreshing, whileRefreshing] = useBusyAction();
  async function onRefresh() {
    await whileRefreshing(() => waitForPromises(refetches.map((refetch) => refetch()))).catch(() =>
      showFailure(),
    );
  }
  return { refreshing, onRefresh };
}
