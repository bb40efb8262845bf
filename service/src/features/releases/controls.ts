/*
 * Lets a test or another caller of the controls fill a user's discography, end a review at once
 * and read the list, with Alex as the user when none is named. It goes through the same functions
 * as the resolvers where it can.
 */
import { HttpError } from '../../kit/http';
import type { World } from '../../kit/world';
import { Alex } from '../identity/accounts';
import { addRelease, ownRelease } from './discography';
import { listReleases } from './list';
import type { Release } from './release';
import { approve, isInReview, reject } from './review';

type Owner = { userId?: string };

export const releaseControls = {
  /** "Release 0001" is the newest, so the list reads in rising order. */
  addReleases(
    world: World,
    { userId = Alex, count, ...fields }: Owner & Partial<Release> & { count: number },
  ) {
    // Counts down because later additions are newer: a count of 3 adds 0003, 0002 and then 0001,
    // which ends up newest.
    for (let number = count; number > 0; number--) {
      const title = `Release ${String(number).padStart(4, '0')}`;
      addRelease({ world, userId }, { title, coverSeed: `added-${number % 24}`, ...fields });
    }
  },
  endReview(world: World, { userId = Alex, id, issue }: Owner & { id: string; issue?: string }) {
    const release = ownRelease({ world, userId }, id);
    if (!isInReview(release)) throw new HttpError(409, 'That release is not in review.');
    // Any issue text rejects the release; without one, or with an empty one, it is approved.
    if (issue) reject(world, release, issue);
    else approve(world, release);
  },
  releases: (world: World, { userId = Alex, searchPattern }: Owner & { searchPattern?: string } = {}) =>
    listReleases({ world, userId }, { searchPattern, paging: { offset: 0, limit: Infinity } }).items,
};
