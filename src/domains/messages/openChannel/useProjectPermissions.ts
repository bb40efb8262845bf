/*
 * Loads the member's rights in a project and keeps them current. The query runs just for a project
 * channel with a project id; an effect then refetches at once when the role differs from the one
 * last asked with, or after a pause when the last request failed. A refetch isn't reported as
 * loading, so callers can go on showing the rights they have.
 */
import { NetworkStatus } from '@apollo/client';
import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useRef } from 'react';
import { settled } from '#/foundation/async';
import { useIsInternetReachable } from '#/platform/network';
import type { Channel } from '../client/types';
import { useChannelState, useChatClient } from '../connection';
import { isProjectChannel } from './channelInformation';
import { ProjectPermissionsQuery } from './project.generated';

const RetryAfterMs = 3000;

/** Asks again when the member's role changes, and after a failure. What is on screen stays meanwhile. */
export function useProjectPermissions(channel: Channel | undefined) {
  const userId = useChatClient().chatClient?.userId ?? '';
  const { projectId, role } = useChannelState(channel, ({ data, members }) => ({
    projectId: isProjectChannel(channel?.type) ? data.projectId : undefined,
    role: members[userId]?.role,
  }));
  const { data, loading, error, networkStatus, refetch } = useQuery(
    ProjectPermissionsQuery,
    projectId ? { variables: { projectId }, fetchPolicy: 'cache-and-network' } : skipToken,
  );

  const isOffline = useIsInternetReachable() === false;
  // Starts with the current role, so mounting doesn't send a second request. A ref suits this,
  // since changing it needs no redraw.
  const askedAs = useRef(role);
  useEffect(() => {
    // A role that changes during loading or offline isn't lost: the ref keeps the old role, and
    // the effect compares again once either state ends.
    if (!projectId || loading || isOffline) return;
    function askAgain() {
      askedAs.current = role;
      // A failure comes back as the query's state.
      void settled(refetch());
    }
    if (askedAs.current !== role) return askAgain();
    // Without an error there is no timer, and clearing undefined does nothing. The cleanup also
    // cancels a waiting retry when the project or role changes, or on unmount.
    const timer = error && setTimeout(askAgain, RetryAfterMs);
    return () => clearTimeout(timer);
  }, [projectId, loading, isOffline, role, error, refetch]);

  return {
    loading: loading && networkStatus !== NetworkStatus.refetch,
    permissions: data?.projectById?.permissions,
  };
}
