import { palette } from './palette';

export type ButtonVariant = 'primary' | 'secondary' | 'ghost' | 'subtle' | 'danger' | 'for-onboarding';

/** Appends an opacity from 0 to 1 to a colour of six hexadecimal digits. */
export function getTransparentColor(color: string, opacity: number) {
  const alpha = Math.round(Math.min(Math.max(opacity, 0), 1) * 255);
  return color + alpha.toString(16).toUpperCase().padStart(2, '0');
}

const DarkVariants = new Set<ButtonVariant | undefined>(['subtle', 'ghost', 'danger', 'for-onboarding']);

export const isDarkVariant = (variant?: ButtonVariant) => DarkVariants.has(variant);

/** The colour of a button's title. */
export function getTextColor({ variant, isDisabled }: { variant?: ButtonVariant; isDisabled?: boolean }) {
  if (isDisabled) return palette.neutral[500];
  return isDarkVariant(variant) ? palette.neutral[50] : palette.neutral[900];
}
