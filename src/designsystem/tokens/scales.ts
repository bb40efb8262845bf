export const spacing = { xxs: 4, xs: 8, sm: 12, md: 16, lg: 20, xl: 24, xxl: 36, jb: 48, mg: 72 } as const;

export const fontSizes = {
  xs: 10,
  sm: 13,
  md: 15,
  lg: 18,
  xl: 24,
  xxl: 30,
  xxxl: 36,
  jb: 48,
  mg: 60,
} as const;

/** Line heights, under the step names of `fontSizes`. */
export const fontSpacing = {
  xs: 16,
  sm: 20,
  md: 24,
  lg: 28,
  xl: 36,
  xxl: 52,
  xxxl: 36,
  jb: 60,
  mg: 64,
} as const;
