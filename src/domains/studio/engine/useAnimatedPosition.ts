import { useLayoutEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { audioEngineStore } from './state';

const currentSeconds = () => audioEngineStore.getState().positionMs / 1000;

/** The position in seconds as an animated value. It changes with every frame and redraws nothing. */
export function useAnimatedPosition() {
  const seconds = useSharedValue(currentSeconds());
  useLayoutEffect(() => {
    const follow = () => seconds.set(currentSeconds());
    follow();
    return audioEngineStore.subscribe(follow);
  }, [seconds]);
  return seconds;
}
