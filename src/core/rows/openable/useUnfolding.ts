import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { closePreviousOpenableListItem, setClosePreviousOpenableListItem } from './openableListItemStore';

const Duration = 500;
const easing = Easing.inOut(Easing.exp);

type Phase = 'closed' | 'open' | 'closing';

/** An open row is always the one in the store: whoever takes its place there closes it first. */
export function useUnfolding() {
  const [phase, setPhase] = useState<Phase>('closed');
  const progress = useSharedValue(0);
  const isOpen = useRef(false);

  const endClosing = () => setPhase((current) => (current === 'closing' ? 'closed' : current));

  function fold(duration: number) {
    progress.set(
      withTiming(0, { duration, easing }, (isFinished) => {
        if (isFinished) scheduleOnRN(endClosing);
      }),
    );
  }

  function close(duration?: number) {
    if (!isOpen.current) return;
    isOpen.current = false;
    setPhase('closing');
    fold(duration || Duration);
  }

  // In a browser a covered list is put to rest, which stops a fold halfway. Its effects run again when it is back.
  const finishFolding = useEffectEvent(() => phase === 'closing' && fold(0));
  useEffect(() => void finishFolding(), []);

  function toggle() {
    const wasOpen = isOpen.current;
    closePreviousOpenableListItem();
    setClosePreviousOpenableListItem(wasOpen ? undefined : close);
    if (wasOpen) return close();
    isOpen.current = true;
    setPhase('open');
    progress.set(withTiming(1, { duration: Duration, easing }));
  }

  return { phase, progress, toggle, close };
}
