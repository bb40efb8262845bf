/*
 * Holds the rights of one channel at a time, together with the id of the channel that they belong
 * to. A write replaces the id, the rights and the loading flag in one step, so a reader doesn't
 * meet one channel's id with another's rights. A reset returns to the loading state without an id.
 */
import { EventIds, log } from '#/foundation/logging';
import { createStore } from '#/foundation/store';

export type ChannelPermissions = {
  canDownloadFiles: boolean;
  canUploadFiles: boolean;
  canStartSession: boolean;
  canLeaveChannel: boolean;
  canInviteUsersToChannel: boolean;
  canEditChannelProperties: boolean;
  canSeeChannelProperties: boolean;
  canAddComment: boolean;
};

type State = { isLoading: boolean; channelId?: string; permissions?: ChannelPermissions };

/** What the member may do in the open channel. */
export const [channelPermissionsStore, useChannelPermissionsStore] = createStore<State>(
  'channelPermissionsStore',
  { isLoading: true },
);

export function setPermissions(channelId: string, permissions: ChannelPermissions) {
  const held = channelPermissionsStore.getState();
  // Logs the first write after a reset. Later writes find isLoading false and stay silent, even
  // for another channel.
  if (held.isLoading && held.channelId !== channelId)
    log.debug('Channel permissions updated', EventIds.ChannelPermissionsTrace, {
      channelId,
      perms: permissions,
    });
  channelPermissionsStore.set('setPermissions', { channelId, permissions, isLoading: false });
}

export function resetPermissions() {
  // Without an id there is nothing to clear, so repeated resets leave a single log entry.
  if (channelPermissionsStore.getState().channelId)
    log.debug('Channel permissions reset', EventIds.ChannelPermissionsTrace);
  channelPermissionsStore.reset();
}

export const useChannelPermissionsFromStore = () =>
  useChannelPermissionsStore(({ isLoading, channelId, permissions }) => ({
    isLoading,
    channelId,
    permissions,
  }));
