/*
 * Sells a master in two steps. The first works out the terms of each format for a recipe and gives
 * a token to those that can be had; the second redeems a token and starts the mastering. Between
 * them the quotes are held in memory, bound to the member who asked. Both steps use the same
 * calculation of terms, so an offer and its check cannot drift apart.
 */
import { randomUUID } from 'node:crypto';
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { defineMemory, type World } from '../../kit/world';
import type { MasterPurchaseMobileAppFormat } from '../../schema.generated';
import { creditsOf, hasCredit, spendCredit } from '../account';
import type { AudioItem, MasterFormat, Recipe } from '../library/items';
import { itemsOf } from '../library/shelf';
import { isKnownRecipe, isSameRecipe } from './engine';
import { beginMaster, masteringStep, mastersOf } from './masters';
import { ownOriginal } from './previews';

const Formats: MasterFormat[] = ['mp3', 'wav', 'hdwav'];
/**
 * The first of these that has a token becomes the default, so MP3 is suggested only when neither
 * WAV format can be had.
 */
const PreferredFormats: MasterFormat[] = ['wav', 'hdwav', 'mp3'];

type Quote = { ownerId: string; assetId: string; recipe: Recipe; format: MasterFormat; isFree: boolean };

const quotes = defineMemory(() => new Map<string, Quote>());

/**
 * Running jobs count as well, or a member could order several free masters before the first is
 * finished.
 */
const hasNoMaster = (world: World, userId: string) =>
  !itemsOf(world, userId).some(({ master }) => master) &&
  !masteringStep.running(world).some(({ ownerId }) => ownerId === userId);

/**
 * A master blocks only its own format: an MP3 of the same recipe leaves WAV available. An original
 * without a bit depth counts as lossy and is refused for hdwav alone.
 */
function unavailabilityReason(world: World, original: AudioItem, recipe: Recipe, format: MasterFormat) {
  const isMade = mastersOf(world, original).some(
    (master) => master.productCode === format && isSameRecipe(master, recipe),
  );
  if (isMade) return 'AlreadyMastered';
  const isLossy = !original.audio.bitDepth;
  return format === 'hdwav' && isLossy ? 'OverCompressed' : undefined;
}

function termsOf(world: World, original: AudioItem, recipe: Recipe, format: MasterFormat) {
  const { ownerId, audio } = original;
  const { isUnlimited, totalBalance } = creditsOf(world, ownerId, format);
  const reason = unavailabilityReason(world, original, recipe, format);
  // A new member has no credits, and gets to try one MP3.
  const isFree = format === 'mp3' && hasNoMaster(world, ownerId);
  // isOverCompressed does not decide availability. A 16-bit original has it set for hdwav and can
  // still be bought; one without a bit depth counts as 0 here and is refused by the reason above.
  return {
    type: format,
    isFree,
    isUnlimited,
    creditsInBalance: totalBalance,
    isOverCompressed: format === 'hdwav' && (audio.bitDepth ?? 0) < 24,
    isAvailable: !reason && (isFree || hasCredit(world, ownerId, format)),
    unavailabilityReason: reason,
  } satisfies MasterPurchaseMobileAppFormat;
}

export function preparePurchase(asker: Asker, assetId: string, { style, intensity }: Recipe) {
  const { world, userId: ownerId } = asker;
  const original = ownOriginal(asker, assetId);
  const recipe = { style, intensity };
  if (!isKnownRecipe(recipe)) throw problem('UnknownMasteringSettings');
  const items = Formats.map((format) => {
    const terms = termsOf(world, original, recipe, format);
    const token = terms.isAvailable ? randomUUID() : undefined;
    // A format without a token cannot be ordered. The quote remembers whether it was offered free,
    // which submitPurchase needs later.
    if (token) quotes(world).set(token, { ownerId, assetId, recipe, format, isFree: terms.isFree });
    return { ...terms, token };
  });
  const defaultFormat = PreferredFormats.find((format) =>
    items.some(({ type, token }) => type === format && token),
  );
  return { items, defaultFormat };
}

/** The terms are checked again: another device may have used the credit or ordered this master meanwhile. */
export function submitPurchase(asker: Asker, token: string) {
  const { world, userId } = asker;
  const quote = quotes(world).get(token);
  // An unknown token has no owner and so fails the same comparison as somebody else's.
  if (quote?.ownerId !== userId) throw problem('InvalidPurchaseToken');
  // Removed before the remaining checks, so a token works once, and a refused order needs a new
  // quote.
  quotes(world).delete(token);
  const { recipe, format } = quote;
  const original = ownOriginal(asker, quote.assetId);
  const { isFree, isUnlimited, unavailabilityReason: reason } = termsOf(world, original, recipe, format);
  if (reason) throw problem(reason);
  const tookCredit = !isFree && !isUnlimited;
  // What was offered free must not quietly cost a credit. With two free MP3 tokens for different
  // recipes, ordering the first ends the free offer, and the second is refused here.
  if (tookCredit && quote.isFree) throw problem('InvalidPurchaseToken');
  // The credit is taken after the other checks, so none of those refusals costs one.
  if (tookCredit && !spendCredit(world, userId, format)) throw problem('NotEnoughCredits');
  // Formats of one recipe share a version: a WAV ordered after the MP3 takes over its versionId.
  const versionId =
    mastersOf(world, original).find((master) => isSameRecipe(master, recipe))?.versionId ?? randomUUID();
  beginMaster(world, original, { ...recipe, productCode: format, versionId }, tookCredit);
  return true;
}
