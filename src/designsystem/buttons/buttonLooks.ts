import { isDarkVariant, type ButtonVariant } from '../tokens/colors';
import { palette } from '../tokens/palette';
import { spacing } from '../tokens/scales';

export type ButtonSize = 'md' | 'sm';
type State = { variant?: ButtonVariant; isDisabled?: boolean };

const { primary, neutral, danger } = palette;

const Backgrounds: Record<ButtonVariant, { atRest: string; pressed: string }> = {
  primary: { atRest: primary[500], pressed: primary[700] },
  secondary: { atRest: neutral[200], pressed: neutral[50] },
  ghost: { atRest: neutral[800], pressed: neutral[600] },
  subtle: { atRest: 'transparent', pressed: neutral[800] },
  danger: { atRest: danger[500], pressed: danger[700] },
  'for-onboarding': { atRest: neutral[1000], pressed: neutral[900] },
};

export function getButtonColor({ pressed, variant, isDisabled }: State & { pressed?: boolean }) {
  if (isDisabled) return neutral[800];
  return variant && Backgrounds[variant][pressed ? 'pressed' : 'atRest'];
}

export function getButtonIconColor({ variant, isDisabled }: State) {
  if (isDisabled) return neutral[600];
  return isDarkVariant(variant) ? neutral[50] : neutral[800];
}

export const getButtonPaddingVertical = (size: ButtonSize) => (size === 'sm' ? spacing.xs : spacing.md);

export function getButtonPaddingHorizontal({ title, size = 'md' }: { title?: string; size?: ButtonSize }) {
  if (!title) return getButtonPaddingVertical(size);
  return size === 'sm' ? spacing.sm : spacing.xxl;
}
