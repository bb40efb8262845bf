import { useIsFocused } from '@react-navigation/native';
import { Activity, useEffect, useLayoutEffect, useRef, useState, type ReactNode, type UIEvent } from 'react';
import type { RestWhileCoveredComponent } from './types';

/**
 * A hidden list's effects are taken down, and it breaks if it loses rows before they are up again.
 * So it keeps its last props until the drawing after the one that shows it.
 */
function useHeldWhileHidden(list: ReactNode, isShown: boolean) {
  const [held, setHeld] = useState(list);
  const [wasShown, setWasShown] = useState(isShown);
  // oxlint-disable-next-line react/set-state-in-effect -- the second drawing is the purpose, and it comes before the paint
  useLayoutEffect(() => setWasShown(isShown), [isShown]);
  if (isShown && wasShown && held !== list) setHeld(list);
  return held;
}

/**
 * The end of a scroll is reported a moment late. A list that is hidden by then reads its position as 0 and
 * draws the rows of its top, and the browser brings the position back without a word. So it is told again.
 */
function useRetoldPosition(isShown: boolean) {
  const scroller = useRef<EventTarget>(undefined);
  useEffect(() => {
    if (isShown) scroller.current?.dispatchEvent(new Event('scroll'));
  }, [isShown]);
  return ({ target }: UIEvent) => void (scroller.current = target);
}

const NoBox = { display: 'contents' };

/** In a browser the rows of a covered screen measure 0, so a list would draw them all and lose its position. */
export const HideWhileCovered: RestWhileCoveredComponent = ({ children, isBesideFocusedScreen, isEmpty }) => {
  const isShown = useIsFocused() || !!isBesideFocusedScreen || !!isEmpty;
  const list = useHeldWhileHidden(children, isShown);
  const noteScroller = useRetoldPosition(isShown);
  return (
    <div style={NoBox} onScrollCapture={noteScroller}>
      <Activity mode={isShown ? 'visible' : 'hidden'}>{list}</Activity>
    </div>
  );
};
