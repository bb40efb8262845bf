import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { getUserSignal } from '#/foundation/store';
import type { Channel } from '../client/types';
import { useChannelState } from '../connection';

async function change(request: Promise<void>, message: string, eventId: number) {
  const user = getUserSignal();
  try {
    await request;
  } catch (error) {
    if (user.aborted) return;
    showFailure('Sorry an error occurred');
    log.error(message, eventId, error);
  }
}

/** Each gives the state that the channel is in afterwards, also after a failure. */
async function toggleHidden(channel: Channel) {
  const request = channel.data.hidden ? channel.show() : channel.hide();
  await change(request, 'Error while hiding a channel', EventIds.HideChannelError);
  return !!channel.data.hidden;
}

async function toggleMuted(channel: Channel) {
  const request = channel.muteStatus().muted ? channel.unmute() : channel.mute();
  await change(request, 'Error while muting a channel', EventIds.ErrorWhileMutingAChannel);
  return channel.muteStatus().muted;
}

/** The flags are the channel's own, so they also follow what another device does. */
export function useHandleChannelRightActions(channel: Channel) {
  const flags = useChannelState(channel, ({ data, isMuted }) => ({ isHidden: !!data.hidden, isMuted }));
  return {
    ...flags,
    handleHideShowClick: () => toggleHidden(channel),
    handleMuteUnmuteClick: () => toggleMuted(channel),
  };
}
