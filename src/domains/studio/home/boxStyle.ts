/*
 * A plain style object for a bordered box, sharing its line colour.
 */
import { palette, spacing } from '#/designsystem';

export const LineColor = palette.neutral[700];

export const boxStyle = {
  borderWidth: 1,
  borderRadius: spacing.md,
  borderColor: LineColor,
  backgroundColor: palette.neutral[900],
};
