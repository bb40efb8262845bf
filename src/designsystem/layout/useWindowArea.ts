import { createContext, use } from 'react';
import { useWindowDimensions, type LayoutRectangle } from 'react-native';

/** Given by a view that stands in for the window to what it holds, with its place in the real one. */
export const WindowAreaContext = createContext<LayoutRectangle | undefined>(undefined);

/** Not the safe area's frame, which in a browser keeps its first size when the phone is turned. */
export function useWindowArea(): LayoutRectangle {
  const { width, height } = useWindowDimensions();
  return use(WindowAreaContext) ?? { x: 0, y: 0, width, height };
}
