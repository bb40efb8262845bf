import { useEffect, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { CoverableComponent, UseFocusOnArrival } from './types';

const Dialog = '[role=dialog]';

// A sheet takes the focus while it is still below the window's edge.
const focus = (element: HTMLElement) => element.focus({ preventScroll: true });

export const Coverable: CoverableComponent = ({ isCovered, ...props }) => {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const area = view.current;
    if (!isCovered || !(area instanceof HTMLElement)) return undefined;
    const focused = document.activeElement;
    area.inert = true;
    return () => {
      area.inert = false;
      // Later than React's own restoring of the focus, which ends each drawing.
      if (focused instanceof HTMLElement && area.contains(focused)) queueMicrotask(() => focus(focused));
    };
  }, [isCovered]);
  return <View {...props} ref={view} />;
};

export const useFocusOnArrival: UseFocusOnArrival = () => {
  const view = useRef<View>(null);
  useEffect(() => {
    const area = view.current;
    if (!(area instanceof HTMLElement) || area.contains(document.activeElement)) return;
    const dialog = area.matches(Dialog) ? area : area.querySelector<HTMLElement>(Dialog);
    if (!dialog) return;
    dialog.tabIndex = -1;
    dialog.style.outline = 'none';
    focus(dialog);
  }, []);
  return view;
};
