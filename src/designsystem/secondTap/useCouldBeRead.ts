import { useEffect, useState } from 'react';

/** With the motion in which it comes. */
const ReadAfterMs = 1500;

/** For a button that spends: false until what it costs could be read. A press before that was meant for something else. */
export function useCouldBeRead(isShown = true) {
  const [couldBeRead, setCouldBeRead] = useState(false);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setCouldBeRead(true), ReadAfterMs);
    return () => clearTimeout(timer);
  }, [isShown]);
  return couldBeRead;
}
