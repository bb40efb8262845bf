import { useRef } from 'react';
import type { SeekTouchHandlers } from '../seekBar/SeekArea';
import { WaveFormDefaultDrawingConfig } from './geometry';

export type SeekCallbacks = {
  internalSeekStart: () => void;
  /** Gets the touched share, which can lie outside 0 to 1. */
  onValueChange: (share: number) => void;
  internalSeekEnd: (seconds: number) => void;
};

export function useTouchHandlers(width: number, playbackDuration: number, seek: Partial<SeekCallbacks>) {
  const lastX = useRef(0);
  const follow = (x: number) => {
    lastX.current = x;
    seek.internalSeekStart?.();
    seek.onValueChange?.(x / width);
  };
  const finishAt = (share: number) => {
    seek.onValueChange?.(share);
    seek.internalSeekEnd?.(share * playbackDuration);
  };
  const touch: SeekTouchHandlers = {
    onStart: follow,
    onMove(x) {
      if (Math.abs(x - lastX.current) >= WaveFormDefaultDrawingConfig.barWidth) follow(x);
    },
    onEnd: (x) => finishAt(x / width),
    // Without an end, the caller would go on showing the touched share in place of the playing position.
    onCancel: (x) => finishAt(x / width),
  };
  return { touch, onStep: finishAt };
}
