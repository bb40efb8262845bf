/*
 * Holds the releases of all users in one list, with the last serial and creation time given out.
 * Reading goes through the owner, so one user's lookup never meets another's release. Adding,
 * changing and removing work on the kept objects themselves.
 */
import { randomUUID } from 'node:crypto';
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { defineState, type World } from '../../kit/world';
import { findAccount } from '../identity/accounts';
import { demonstrationReleases } from './demonstration';
import { upcOf, type Release } from './release';

/**
 * The demonstration releases have used the serials up to their own number, so the next one is
 * free.
 */
export const discography = defineState('releases', () => {
  const releases = demonstrationReleases();
  return { releases, lastSerial: releases.length, lastCreationMs: 0 };
});

export const releasesOf = (world: World, userId: string) =>
  discography(world).releases.filter(({ ownerId }) => ownerId === userId);

/** Someone else's release is refused exactly like one that never was. */
export function ownRelease({ world, userId }: Asker, id: string) {
  const release = releasesOf(world, userId).find((candidate) => candidate.id === id);
  if (!release) throw problem('ReleaseNotFound');
  return release;
}

/** A draft unless told. No two share a creation time, so the order of a list never depends on chance. */
export function addRelease({ world, userId }: Asker, fields: Partial<Release>) {
  const kept = discography(world);
  // Two releases added in the same millisecond, say 1000, get 1000 and 1001.
  kept.lastCreationMs = Math.max(Date.now(), kept.lastCreationMs + 1);
  const time = new Date(kept.lastCreationMs).toISOString();
  const release: Release = {
    id: randomUUID(),
    ownerId: userId,
    upc: upcOf(++kept.lastSerial),
    state: 'Draft',
    title: '',
    artist: findAccount(world, userId)?.displayName ?? '',
    tracks: [],
    hasCoverSong: false,
    creationTime: time,
    lastUpdateTime: time,
    popularity: 40,
    ...fields,
  };
  kept.releases.push(release);
  return release;
}

/**
 * The time is applied last and wins over one in the changes. Even empty changes renew it.
 */
export const changeRelease = (release: Release, changes: Partial<Release>): Release =>
  Object.assign(release, changes, { lastUpdateTime: new Date().toISOString() });

export function removeReleases(world: World, isRemoved: (release: Release) => boolean) {
  const kept = discography(world);
  // Puts a new array in place of the old one, so an array read earlier still shows the removed
  // releases. lastSerial stays, and no serial is given out twice.
  kept.releases = kept.releases.filter((release) => !isRemoved(release));
}
