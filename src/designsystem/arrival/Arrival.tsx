import { createContext, useEffect, useState, type PropsWithChildren } from 'react';
import { getLastPress, NoticedAfterMs, type Place } from './lastPress';

/** A motion can be held up by a finger, or by a tab that draws no frames. */
const MovesAtMostMs = 1000;

type Arriving = {
  /** Grows whenever something new has come to rest; 0 while it moves. */
  restCount: number;
  /** Where the finger was before. */
  place: Place | undefined;
};

/** Absent once what is there has been there for a moment. */
export const ArrivalContext = createContext<Arriving | undefined>(undefined);

/** Keeps a press that was meant for what was there before from what has just come to lie under the finger. */
export function Arrival({ restCount = 1, children }: PropsWithChildren<Partial<Arriving>>) {
  const [arriving, setArriving] = useState<Arriving>({ restCount, place: getLastPress() });
  const [noticed, setNoticed] = useState<Arriving>();
  if (arriving.restCount !== restCount) setArriving({ restCount, place: getLastPress() });

  useEffect(() => {
    const timer = setTimeout(() => setNoticed(arriving), arriving.restCount ? NoticedAfterMs : MovesAtMostMs);
    return () => clearTimeout(timer);
  }, [arriving]);

  const isOver = arriving === noticed || (restCount > 0 && !arriving.place);
  return <ArrivalContext value={isOver ? undefined : arriving}>{children}</ArrivalContext>;
}
