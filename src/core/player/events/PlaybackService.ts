import { EventIds, log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import type { RemoteEvent } from '#/platform/backgroundPlayer/types';

async function jumpBy(seconds: number) {
  const { position } = await backgroundPlayer.getStatus();
  await backgroundPlayer.seekTo(position + seconds);
}

function perform(event: RemoteEvent) {
  switch (event.type) {
    case 'play':
      return backgroundPlayer.play();
    case 'pause':
      return backgroundPlayer.pause();
    case 'next':
      return backgroundPlayer.skipToNext();
    case 'previous':
      return backgroundPlayer.skipToPrevious();
    case 'seek':
      return backgroundPlayer.seekTo(event.position);
    case 'jumpForward':
      return jumpBy(event.interval);
    case 'jumpBackward':
      return jumpBy(-event.interval);
  }
}

/** Answers remote controls. The store learns of what they did from the player's reports. */
export function PlaybackService(event: RemoteEvent) {
  perform(event).catch((error) =>
    log.error('Player - Failed to execute remote action', EventIds.PlayerFailedRemoteAction, error),
  );
}
