import { useWindowDimensions } from 'react-native';
import { useComponentSize } from '#/designsystem';

/** For a view that mostly fills the window: its first frame is right without waiting for a measurement. */
export function useOwnWidth() {
  const { width: windowWidth } = useWindowDimensions();
  const [{ width }, onLayout] = useComponentSize(false);
  return [width || windowWidth, onLayout] as const;
}
