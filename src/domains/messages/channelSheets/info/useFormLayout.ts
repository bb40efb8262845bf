import { spacing, useBreakpoint, useKeyboardValuesFromStore } from '#/designsystem';

/** A phone on its side has little room left above the keyboard. */
export function useFormLayout() {
  const { orientation, isBreakpointMatch } = useBreakpoint();
  const { isKeyboardWillShow } = useKeyboardValuesFromStore();
  const isLow = orientation === 'landscape' && isBreakpointMatch('xl');
  if (isLow && isKeyboardWillShow)
    return { betweenFields: spacing.xxs, inField: spacing.xxs, descriptionHeight: 60, showsOwner: false };
  return {
    betweenFields: isLow ? spacing.md : spacing.lg,
    inField: spacing.xs,
    descriptionHeight: 122,
    showsOwner: true,
  };
}
