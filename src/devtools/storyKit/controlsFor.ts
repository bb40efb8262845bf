import type { ArgTypes, ControlType } from './types';

/** A control for each arg, of the kind of its value. */
export const controlsFor = (args: Record<string, string | number | boolean>): ArgTypes =>
  Object.fromEntries(
    Object.entries(args).map(([name, value]) => [
      name,
      { control: typeof value === 'string' ? 'text' : (typeof value as ControlType) },
    ]),
  );
