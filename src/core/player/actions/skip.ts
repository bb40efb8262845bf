import { EventIds, log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import { resetRepeatOneMode_notThrowable } from './repeat';

export const playerSkipToPrevious = () =>
  backgroundPlayer
    .skipToPrevious()
    .then(resetRepeatOneMode_notThrowable, (error) =>
      log.error('Failed to play previous track', EventIds.PlayPreviousTrack, error),
    );

export const playerSkipToNext = () =>
  backgroundPlayer
    .skipToNext()
    .then(resetRepeatOneMode_notThrowable, (error) =>
      log.error('Failed to play next track', EventIds.PlayNextTrack, error),
    );
