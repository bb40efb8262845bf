import { useEffect, useState } from 'react';

const LongestTapMs = 600;

/** Keeps the order while a tap lasts: a browser gives the press to whichever row has moved under the finger. */
export function useSteadyRows<Rows>(rows: Rows | undefined, answeredText: string | undefined) {
  const [held, setHeld] = useState<{ rows?: Rows; answeredText?: string }>();
  useEffect(() => {
    if (!held) return;
    const timer = setTimeout(() => setHeld(undefined), LongestTapMs);
    return () => clearTimeout(timer);
  }, [held]);

  // Another search is another list.
  const shown = held?.rows && held.answeredText === answeredText ? held.rows : rows;
  function onStartShouldSetResponderCapture() {
    setHeld({ rows: shown, answeredText });
    return false;
  }
  return [shown, { onStartShouldSetResponderCapture }] as const;
}
