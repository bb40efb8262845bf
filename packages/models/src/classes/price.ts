/**
 * Holds an amount of money with its currency; an unset part of a price is null.
 */
export type Currency = { currencyCode: string; currencySymbol: string };

export class Price {
  value: number | null = null;
  currencyCode: string | null = null;
  currencySymbol: string | null = null;
}
