/*
 * Makes sure that touching one swipeable row closes the one touched before it. Rows reach their
 * group through the context and register a function that closes them.
 */
import { useFocusEffect } from '@react-navigation/native';
import { createContext, use, useState, type PropsWithChildren } from 'react';

function createSwipeableGroup() {
  let current: { id: string; close(): void } | undefined;
  return {
    closeCurrent: () => current?.close(),
    makeCurrent(id: string, close: () => void) {
      // A row that registers again just renews its function; closing it here would shut it under
      // the finger.
      if (current?.id !== id) current?.close();
      current = { id, close };
    },
  };
}

/**
 * Rows without a provider above them share this one default group.
 */
const SwipeableItemContext = createContext(createSwipeableGroup());

export const useSwipeableItemContext = () => use(SwipeableItemContext);

/** Of the swipeable rows below it, only the one touched last can be open. */
export function SwipeableItemProvider({ children }: PropsWithChildren) {
  const [group] = useState(createSwipeableGroup);
  // Closes the open row when the screen gains focus. The function stays the same between renders,
  // so a redraw does not run the effect again.
  useFocusEffect(group.closeCurrent);
  return <SwipeableItemContext value={group}>{children}</SwipeableItemContext>;
}
