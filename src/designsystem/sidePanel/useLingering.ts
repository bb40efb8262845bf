import { useEffect, useState } from 'react';
import { SIDE_PANEL_ANIMATION_DURATION } from './SidePanelViewProvider';

/** Gives `value`, and once that has gone the last one, for as long as a panel takes to slide away. */
export function useLingering<Value>(value: Value | undefined) {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);

  const isGone = value === undefined;
  useEffect(() => {
    if (!isGone) return;
    const timer = setTimeout(() => setLast(undefined), SIDE_PANEL_ANIMATION_DURATION);
    return () => clearTimeout(timer);
  }, [isGone]);
  return value ?? last;
}
