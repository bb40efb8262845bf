import { useIsFocused } from '@react-navigation/native';
import { useVideoPlayer } from 'expo-video';
import { useEffect, useRef, useState } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { soundAlone } from '#/foundation/sound';
import { isWebAddress } from '#/foundation/web/openOutside';

export function useVideoPlayback(videoUrl: string) {
  const isPlayable = isWebAddress(videoUrl);
  const player = useVideoPlayer(isPlayable ? videoUrl : null);
  const [status, setStatus] = useState(player.status);
  const [hasStarted, setHasStarted] = useState(false);
  const [isPlaying, setIsPlaying] = useState(false);

  useEffect(() => {
    const subscription = player.addListener('statusChange', (change) => {
      setStatus(change.status);
      if (change.status === 'readyToPlay') setHasStarted(true);
      if (change.error) log.error('Failed to play a video', EventIds.ChatVideoPlayerError, change.error);
    });
    return () => subscription.remove();
  }, [player]);

  useEffect(() => {
    let endTurn: (() => void) | undefined;
    const subscription = player.addListener('playingChange', (change) => {
      setIsPlaying(change.isPlaying);
      endTurn?.();
      endTurn = change.isPlaying ? soundAlone(() => player.pause()) : undefined;
    });
    return () => {
      subscription.remove();
      endTurn?.();
    };
  }, [player]);

  // Not before it is ready, since a browser throws for a source it can't play, and not again after each seek.
  const wasReady = hasStarted || status === 'readyToPlay';
  const isFocused = useIsFocused();
  const hasPlayed = useRef(false);
  useEffect(() => {
    if (!wasReady) return;
    // A push can open a screen above this one, which leaves no control to stop the sound with.
    if (!isFocused) return player.pause();
    if (!hasPlayed.current) player.play();
    hasPlayed.current = true;
  }, [player, wasReady, isFocused]);

  const hasFailed = !isPlayable || status === 'error';
  return {
    player,
    wasReady,
    isPlaying,
    hasFailed,
    isLoading: !hasFailed && (!wasReady || status === 'loading'),
  };
}
