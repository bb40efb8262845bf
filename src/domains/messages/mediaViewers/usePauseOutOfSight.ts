import type { useVideoPlayer } from 'expo-video';
import { useLayoutEffect, useRef } from 'react';
import { AppState } from 'react-native';

type Player = ReturnType<typeof useVideoPlayer>;

/** Long enough for the way into the small window, which the phone reports only once it is there. */
const GraceMs = 2000;

function watch(player: Player, isInSight: () => boolean) {
  let seenAt = Date.now();
  // In the background the player's clock goes on, and timers don't.
  const subscription = player.addListener('timeUpdate', () => {
    if (isInSight()) seenAt = Date.now();
    else if (Date.now() - seenAt > GraceMs) player.pause();
  });
  player.timeUpdateEventInterval = 0.5;
  return () => {
    subscription.remove();
    player.timeUpdateEventInterval = 0;
  };
}

/**
 * Nobody else pauses a video that may go on in a small window: not behind a locked screen, not before Android 12, which
 * opens no such window by itself, and not once that window is closed. Gives what its view has to report.
 */
export function usePauseOutOfSight(player: Player) {
  const hasOwnWindow = useRef(false);
  // Its end comes before that of the player, which then takes no more settings.
  useLayoutEffect(
    () => watch(player, () => hasOwnWindow.current || AppState.currentState !== 'background'),
    [player],
  );

  const leave = () => void (hasOwnWindow.current = true);
  const comeBack = () => void (hasOwnWindow.current = false);
  return {
    onPictureInPictureStart: leave,
    onPictureInPictureStop: comeBack,
    onFullscreenEnter: leave,
    onFullscreenExit: comeBack,
  };
}
