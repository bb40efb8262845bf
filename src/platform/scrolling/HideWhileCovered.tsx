import { useIsFocused } from '@react-navigation/native';
import { Activity, useLayoutEffect, useState, type ReactNode } from 'react';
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

/** In a browser the rows of a covered screen measure 0, so a list would draw them all and lose its position. */
export const HideWhileCovered: RestWhileCoveredComponent = ({ children, isBesideFocusedScreen, isEmpty }) => {
  const isShown = useIsFocused() || !!isBesideFocusedScreen || !!isEmpty;
  const list = useHeldWhileHidden(children, isShown);
  return <Activity mode={isShown ? 'visible' : 'hidden'}>{list}</Activity>;
};
