export { AppBackground } from './AppBackground';
export { BarGround } from './BarGround';
export {
  Breakpoint,
  getBreakpoint,
  getBreakpointMatchList,
  isFnStylesTypeGuard,
  type BreakpointName,
  type Responsive,
} from './breakpoints';
export { Container } from './Container';
export { fadeIn } from './fadeIn';
export { isEqualByValue, memoByValue } from './memoByValue';
export { isIosTablet, isLargeScreen, isSmallScreen } from './screenClass';
export { TopRadialGradient } from './TopRadialGradient';
export { useBreakpoint } from './useBreakpoint';
export { useComponentSize } from './useComponentSize';
export { useWindowArea, WindowAreaContext } from './useWindowArea';
