/*
 * Keeps a balance for each member and format, to be looked up, spent and refunded. Reads for a
 * balance go through `creditsOf`, and changes through `setCredits`. Nothing here awaits, so no
 * other request can slip in between checking a credit and taking it.
 */
import { defineState, type World } from '../../kit/world';
import type { CreditBalanceFormat, MasterPurchaseFormatType } from '../../schema.generated';
import { Alex } from '../identity/accounts';

export type CreditFormat = MasterPurchaseFormatType | 'samples';
export type CreditAmounts = Partial<Record<CreditFormat, number | 'unlimited'>>;

export const credits = defineState('credits', (): Record<string, CreditAmounts> => ({
  [Alex]: { mp3: 3, mp3watermark: 3, wav: 3, hdwav: 3 },
}));

export function setCredits(world: World, userId: string, amounts: CreditAmounts) {
  // Formats that `amounts` leaves out keep their balance, and a member without an entry gets one.
  credits(world)[userId] = { ...credits(world)[userId], ...amounts };
}

export function creditsOf(world: World, userId: string, format: CreditFormat): CreditBalanceFormat {
  // An unknown member or format counts as zero.
  const amount = credits(world)[userId]?.[format] ?? 0;
  return amount === 'unlimited'
    ? { isUnlimited: true, totalBalance: 0 }
    : { isUnlimited: false, totalBalance: amount };
}

export function hasCredit(world: World, userId: string, format: CreditFormat) {
  const { isUnlimited, totalBalance } = creditsOf(world, userId, format);
  return isUnlimited || totalBalance > 0;
}

/** Takes one credit. False when there is none to take. */
export function spendCredit(world: World, userId: string, format: CreditFormat) {
  if (!hasCredit(world, userId, format)) return false;
  const { isUnlimited, totalBalance } = creditsOf(world, userId, format);
  // A balance of 3 becomes 2. An unlimited one is left alone, since its reported total of 0 would
  // be stored as -1.
  if (!isUnlimited) setCredits(world, userId, { [format]: totalBalance - 1 });
  return true;
}

/** Gives back a credit that bought nothing. */
export function refundCredit(world: World, userId: string, format: CreditFormat) {
  const { isUnlimited, totalBalance } = creditsOf(world, userId, format);
  if (!isUnlimited) setCredits(world, userId, { [format]: totalBalance + 1 });
}
