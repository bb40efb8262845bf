/*
 * Works out what the user may do in the open channel and writes it to the permissions store.
 * useChannelPermissionsQuery chooses by channel type: a project channel takes its rights from the
 * project, a user channel from one of two fixed sets, and other types get Nothing. The provider
 * copies the outcome into the store together with the channel's id, and resets the store while
 * there is no channel or the answer is still loading.
 */
import { useLayoutEffect, type ComponentType, type PropsWithChildren } from 'react';
import type { Channel } from '../client/types';
import { isProjectChannel, isUserChannel } from './channelInformation';
import { resetPermissions, setPermissions, type ChannelPermissions } from './channelPermissionsStore';
import { useChatStore } from './chatStore';
import { useDisableInputConnectionRequest } from './networkChannelData';
import type { ProjectPermissionsQuery } from './project.generated';
import { useProjectPermissions } from './useProjectPermissions';

type ProjectPermissions = NonNullable<ProjectPermissionsQuery['projectById']>['permissions'];

/**
 * A right that is missing or null counts as refused, so calling this without a project refuses
 * everything except seeing the properties.
 */
const inProject = (project: Partial<ProjectPermissions> = {}): ChannelPermissions => ({
  canDownloadFiles: !!project.canDownload,
  canUploadFiles: !!project.canUpload,
  canStartSession: !!project.canAddSession,
  canLeaveChannel: !!project.canLeave,
  canInviteUsersToChannel: !!project.canInviteCollaborator,
  canEditChannelProperties: !!project.canEdit,
  canSeeChannelProperties: true,
  canAddComment: !!project.canAddComment,
});

/**
 * The three sets build on each other, so a right granted in one also holds in those after it.
 * Seeing the properties has to be switched off here, because inProject grants it regardless.
 */
const Nothing: ChannelPermissions = { ...inProject(), canSeeChannelProperties: false };
const BeforeConnecting: ChannelPermissions = { ...Nothing, canDownloadFiles: true, canAddComment: true };
const Connected: ChannelPermissions = { ...BeforeConnecting, canUploadFiles: true, canStartSession: true };

/**
 * Both hooks run whatever the channel type, because hooks may not depend on a condition. Only a
 * project channel waits for the query, so the other types report loading as false.
 */
export function useChannelPermissionsQuery(channel: Channel | undefined) {
  const { loading, permissions } = useProjectPermissions(channel);
  const awaitsConnection = useDisableInputConnectionRequest();

  if (isProjectChannel(channel?.type)) return { loading, permissions: inProject(permissions) };
  if (!isUserChannel(channel?.type)) return { loading: false, permissions: Nothing };
  return { loading: false, permissions: awaitsConnection ? BeforeConnecting : Connected };
}

type Props = PropsWithChildren<{ LoadingComponent?: ComponentType }>;

export function ChannelPermissionsProvider({ LoadingComponent, children }: Props) {
  const channel = useChatStore((state) => state.channel);
  const { loading, permissions } = useChannelPermissionsQuery(channel);
  const channelId = channel?.id;

  // Before the paint, or the composer would show for a frame with the rights of the channel before.
  useLayoutEffect(() => {
    // While loading, a project's permissions may still be undefined, which inProject would turn
    // into refusals, so the store is reset instead.
    if (channelId && !loading) setPermissions(channelId, permissions);
    else resetPermissions();
  }, [channelId, loading, permissions]);

  // Without a LoadingComponent the children are rendered during loading too, and meet the reset
  // permissions.
  return loading && LoadingComponent ? <LoadingComponent /> : children;
}
