/*
 * Turns what a member hears in a master into corrections in decibels and has a new master made
 * from the same original, without taking a credit.
 */
import { randomUUID } from 'node:crypto';
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import type { CreateMasterRevisionInput } from '../../schema.generated';
import type { Corrections } from '../library/items';
import { findItem, ownAudio } from '../library/shelf';
import { NoCorrections } from './engine';
import { beginMaster, mastersOf } from './masters';

/** The decibels that answer each complaint. */
const Remedies = {
  good: 0,
  tooLoud: -2,
  tooQuiet: 2,
  boomy: -3,
  thin: 3,
  muddy: -3,
  weak: 3,
  harsh: -3,
  dull: 3,
};

/** Starts from the original again, with the corrections of earlier revisions added up. */
export function beginRevision(asker: Asker, { assetId, ...heard }: CreateMasterRevisionInput) {
  const { world } = asker;
  const { master, originalId } = ownAudio(asker, assetId);
  if (!master) throw problem('NotAMaster');
  const original = findItem(world, originalId);
  if (!original) throw problem('OriginalNotFound');

  // Copied, because the loop adds in place and would otherwise change the earlier master or the
  // shared defaults. An aspect without an answer counts as good and adds 0. Lows at -3 that are
  // still boomy become -6; if they are now thin, they return to 0.
  const corrections = { ...(master.corrections ?? NoCorrections) };
  for (const aspect of Object.keys(corrections) as (keyof Corrections)[])
    corrections[aspect] += Remedies[heard[aspect] ?? 'good'];
  // Counts across all masters of the original, whatever their recipe. The 0 makes the first
  // revision number 1.
  const revision = Math.max(0, ...mastersOf(world, original).map((each) => each.revision ?? 0)) + 1;
  return beginMaster(world, original, { ...master, corrections, revision, versionId: randomUUID() }, false);
}
