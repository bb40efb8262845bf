/**
 * Shortens figures to a unit of thousands or more, or groups their digits with commas. The largest
 * unit must come first, because the search takes the first one that fits.
 */
const Units = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

type Shortening = { amountOfDigitsAfterDot?: number };

/** Cuts and never rounds: 999,999 streams are not a million yet. */
export function truncateNumber({ input, amountOfDigitsAfterDot }: Shortening & { input: number }) {
  const [size, sign] = Units.find(([unit]) => unit <= Math.abs(input)) ?? [];
  if (!size) return { value: input, sign };
  // The length counts a minus or a point too. For 12,345 the scale is 100, so 12.345 becomes 1234
  // and then 12.34.
  const scale = 10 ** (amountOfDigitsAfterDot ?? (String(input).length <= 5 ? 2 : 1));
  return { value: Math.trunc((input / size) * scale) / scale, sign };
}

export function truncate({
  input,
  shouldRemoveMinus,
  amountOfDigitsAfterDot,
}: Shortening & { input?: number | null; shouldRemoveMinus?: boolean }) {
  if (typeof input !== 'number' || Number.isNaN(input)) return undefined;
  const { value, sign = '' } = truncateNumber({ input, amountOfDigitsAfterDot });
  return `${shouldRemoveMinus ? Math.abs(value) : value}${sign}`;
}

/**
 * Needs whole numbers, as groups of three are counted from the end of the text. `\B` prevents a
 * leading comma in "999".
 */
export const numberWithCommas = (value: number) => String(value).replace(/\B(?=(\d{3})+$)/g, ',');
