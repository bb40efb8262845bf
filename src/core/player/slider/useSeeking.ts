/*
 * Lets a finger's position override the playback position until a seek is done. dragTo sets the
 * override and counts the move; seekTo awaits the player and then clears the override, which hands
 * `share` back to the playback progress.
 */
import { useRef } from 'react';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { toFraction } from '#/designsystem';
import { playerSeekTo } from '../actions/transport';
import { playbackProgress } from '../store/playbackProgress';

/** `share` follows the finger from the touch until the player has moved, and the music otherwise. */
export function useSeeking(isCurrent: boolean) {
  const dragged = useSharedValue<number | null>(null);
  // A ref, because a change of the count needs no redraw.
  const moves = useRef(0);
  const share = useDerivedValue(() => dragged.get() ?? (isCurrent ? playbackProgress.get() : 0));

  function dragTo(touched: number) {
    moves.current += 1;
    dragged.set(toFraction(touched));
  }

  async function seekTo(seconds: number) {
    const movesBefore = moves.current;
    await playerSeekTo(Math.max(seconds, 0));
    // A drag made during the wait has raised the count, so its position stays in place for its own
    // seek to clear.
    if (moves.current === movesBefore) dragged.set(null);
  }

  return { share, dragTo, seekTo };
}
