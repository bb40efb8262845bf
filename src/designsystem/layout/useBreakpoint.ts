import { useWindowDimensions } from 'react-native';
import {
  chooseResponsiveValue,
  getBreakpoint,
  getBreakpointMatchList,
  getOrientation,
  type BreakpointName,
  type Responsive,
} from './breakpoints';

export function useBreakpoint() {
  const { width, height } = useWindowDimensions();
  return {
    width,
    height,
    orientation: getOrientation({ width, height }),
    breakpoint: getBreakpoint(width),
    dynamicStyles: <Value>(responsive: Responsive<Value>) =>
      chooseResponsiveValue(responsive, { width, height }),
    /** Whether the window is no wider than the breakpoint. */
    isBreakpointMatch: (name: BreakpointName) => getBreakpointMatchList(width).includes(name),
  } as const;
}
