/*
 * Builds the refresh icon component from inline path data and names it.
 */
import { outlined, withIcon } from '#/designsystem';

export const RefreshFilled = withIcon(
  outlined(
    '<path d="M17.2 15A6 6 0 0 0 12 6h-1.5M13 3.5 10.5 6 13 8.5M6.8 9A6 6 0 0 0 12 18h1.5M11 15.5l2.5 2.5-2.5 2.5"/>',
  ),
  'RefreshFilled',
);
