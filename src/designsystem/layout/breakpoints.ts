/** Window widths, narrowest first: the lookups depend on the order. */
export const Breakpoint = {
  xs: 320,
  sm: 480,
  ms: 600,
  md: 768,
  ml: 960,
  lg: 1024,
  xl: 1280,
  xxl: 1330,
  xxxl: 1440,
} as const;

export type BreakpointName = keyof typeof Breakpoint;
type WindowSize = { width: number; height: number };
type ByBreakpoint<Value> = Partial<Record<BreakpointName, Value>>;

/** A key applies to windows at most as wide as its breakpoint. With `any`, the orientations are not looked at. */
type ResponsiveValues<Value> = {
  default: Value;
  any?: ByBreakpoint<Value>;
  portrait?: ByBreakpoint<Value>;
  landscape?: ByBreakpoint<Value>;
};
type ResponsiveFunction<Value> = (window: WindowSize) => ResponsiveValues<Value>;
export type Responsive<Value> = ResponsiveValues<Value> | ResponsiveFunction<Value>;

const names = Object.keys(Breakpoint) as BreakpointName[];

export const getBreakpointMatchList = (width: number) => names.filter((name) => Breakpoint[name] >= width);

export const getBreakpoint = (width: number) => getBreakpointMatchList(width)[0] ?? 'xxxl';

export const getOrientation = ({ width, height }: WindowSize) => (width > height ? 'landscape' : 'portrait');

export const isFnStylesTypeGuard = <Value>(styles: Responsive<Value>): styles is ResponsiveFunction<Value> =>
  typeof styles === 'function';

export function chooseResponsiveValue<Value>(responsive: Responsive<Value>, window: WindowSize): Value {
  const values = isFnStylesTypeGuard(responsive) ? responsive(window) : responsive;
  const candidates = values.any ?? values[getOrientation(window)] ?? {};
  const name = getBreakpointMatchList(window.width).find((each) => each in candidates);
  return name ? (candidates[name] as Value) : values.default;
}
