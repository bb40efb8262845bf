import { isValidElement, memo, type FunctionComponent } from 'react';

const isPlainData = (value: unknown): value is Record<string, unknown> =>
  Array.isArray(value) ||
  (typeof value === 'object' &&
    value !== null &&
    Object.getPrototypeOf(value) === Object.prototype &&
    !isValidElement(value));

/** Records and lists are compared by their content, all else (actions, components, elements) by identity. */
export function isEqualByValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!isPlainData(a) || !isPlainData(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length && keys.every((key) => key in b && isEqualByValue(a[key], b[key]))
  );
}

/** The component is not redrawn for a style or a record that is new but says the same. */
export const memoByValue = <Props extends object>(Component: FunctionComponent<Props>) =>
  memo(Component, isEqualByValue);
