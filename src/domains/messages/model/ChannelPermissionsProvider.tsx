import { skipToken, useQuery } from '@apollo/client/react';
import { useLayoutEffect, type ComponentType, type PropsWithChildren } from 'react';
import type { Channel } from '../client/types';
import { useChannelState } from '../connection/channelHooks';
import { isProjectChannel, isUserChannel } from './channelInformation';
import { resetPermissions, setPermissions, type ChannelPermissions } from './channelPermissionsStore';
import { useChatStore } from './chatStore';
import { useDisableInputConnectionRequest } from './networkChannelData';
import { ProjectPermissionsQuery } from './project.generated';

type ProjectPermissions = NonNullable<ProjectPermissionsQuery['projectById']>['permissions'];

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

const Nothing: ChannelPermissions = { ...inProject(), canSeeChannelProperties: false };
const BeforeConnecting: ChannelPermissions = { ...Nothing, canDownloadFiles: true, canAddComment: true };
const Connected: ChannelPermissions = { ...BeforeConnecting, canUploadFiles: true, canStartSession: true };

export function useChannelPermissionsQuery(channel: Channel | undefined) {
  const projectId = useChannelState(channel, ({ data }) => data.projectId);
  const isProject = isProjectChannel(channel?.type);
  const { data, loading } = useQuery(
    ProjectPermissionsQuery,
    isProject && projectId ? { variables: { projectId }, fetchPolicy: 'cache-and-network' } : skipToken,
  );
  const awaitsConnection = useDisableInputConnectionRequest();

  if (isProject) return { loading, permissions: inProject(data?.projectById?.permissions) };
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
    if (channelId && !loading) setPermissions(channelId, permissions);
    else resetPermissions();
  }, [channelId, loading, permissions]);

  return loading && LoadingComponent ? <LoadingComponent /> : children;
}
