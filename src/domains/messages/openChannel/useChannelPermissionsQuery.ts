/*
 * Works out what the member may do in a channel from its type, its connection state and, for a
 * project, the rights that the project query returns. A user channel gets one of two fixed sets,
 * and a type that is neither gets nothing. Freezing is applied last, so it overrides whatever was
 * granted before.
 */
import type { Channel } from '../client/types';
import { useChannelState } from '../connection';
import { isProjectChannel, isUserChannel } from './channelInformation';
import type { ChannelPermissions } from './channelPermissionsStore';
import type { ProjectPermissionsQuery } from './project.generated';
import { useProjectPermissions } from './useProjectPermissions';

type ProjectPermissions = NonNullable<ProjectPermissionsQuery['projectById']>['permissions'];

/**
 * Without a project, as before the query answers, each right is false except seeing the
 * properties, which the channel type alone grants.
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

const Nothing: ChannelPermissions = { ...inProject(), canSeeChannelProperties: false };
/**
 * Commenting stays granted here although canWrite is false for such a chat, so canWrite is the one
 * to check before sending a reply.
 */
const BeforeConnecting: ChannelPermissions = { ...Nothing, canDownloadFiles: true, canAddComment: true };
/**
 * Each set extends the one before, so a right added to BeforeConnecting also reaches connected
 * chats.
 */
const Connected: ChannelPermissions = { ...BeforeConnecting, canUploadFiles: true, canStartSession: true };

/**
 * Lists just the rights that freezing removes. Others, such as downloading or leaving, keep their
 * value.
 */
const NoWriting = { canAddComment: false, canUploadFiles: false, canStartSession: false };

export function useChannelPermissionsQuery(channel: Channel | undefined) {
  const { loading, permissions: project } = useProjectPermissions(channel);
  const { isFrozen, awaitsConnection } = useChannelState(channel, ({ data }) => ({
    isFrozen: !!data.frozen,
    awaitsConnection: isUserChannel(channel?.type) && data.usersConnectedInNetwork === false,
  }));
  const inChat = awaitsConnection ? BeforeConnecting : Connected;
  const outsideProject = isUserChannel(channel?.type) ? inChat : Nothing;
  const granted = isProjectChannel(channel?.type) ? inProject(project) : outsideProject;
  // Spread order matters: NoWriting must come second to win. A frozen chat that awaits its
  // connection is left with downloading alone.
  const permissions = isFrozen ? { ...granted, ...NoWriting } : granted;
  return {
    loading,
    /** Before that, the permissions lack what only the project tells. */
    arePermissionsKnown: !loading || !!project,
    permissions,
    isFrozen,
    /** The service would take a reply, an edit or a reaction. */
    canWrite: permissions.canAddComment && !awaitsConnection,
  };
}
