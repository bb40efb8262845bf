import { createContext, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { spacing } from '../tokens';

export const BottomSheetPadding = spacing.md;

/** A sheet that sizes itself to its content takes at most this much of the window. */
export const TallestSheetShare = 0.95;

export const HandleBar = { width: 56, height: 4, padding: 10 };

export function useHandleLayout() {
  const barMarginTop = useSafeAreaInsets().top ? spacing.md : spacing.lg;
  return { barMarginTop, handleHeight: barMarginTop + HandleBar.height + 2 * HandleBar.padding };
}

/** As it was when the sheet came: the presenter misplaces a sheet whose inset changes, as on a turned phone. */
export function useTopInset(isPresented: boolean) {
  const { top } = useSafeAreaInsets();
  const [topInset, setTopInset] = useState(top);
  if (!isPresented && topInset !== top) setTopInset(top);
  return topInset;
}

/** The room below the handle at the stop where the sheet rests; none for a sheet that sizes itself. */
export const SheetContentHeightContext = createContext<number | undefined>(undefined);
