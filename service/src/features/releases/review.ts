/*
 * Carries a release, or the revision of a live one, through its review. Beginning a review stores
 * when it ends and sets a timer, which approves the release unless the review was ended or
 * replaced meanwhile. Approval and rejection change the release first and then notify its owner,
 * so the message is built from the new state.
 */
import { pacedMs } from '../../kit/time';
import type { World } from '../../kit/world';
import { findAccount } from '../identity/accounts';
import { sendMail } from '../mailbox';
import { sendPush } from '../push';
import { changeRelease, discography } from './discography';
import { editionOf, isScheduled, type Release } from './release';
import { markInLibrary } from './tracks';

const ReviewSeconds = 30;

/**
 * A revision is reviewed while the release itself keeps its state, so the state alone doesn't
 * tell.
 */
export const isInReview = ({ state, revision }: Release) =>
  state === 'InProgress' || revision?.uiState === 'InReview';

function tell(world: World, { ownerId, upc, title, releaseDate }: Release, kind: string, body: string) {
  // Only an approved release has a screen of its own to lead to.
  const payload = releaseDate ? { upcCode: upc, albumTitle: title } : {};
  sendPush(world, { userId: ownerId, kind, title, body, payload });
}

export function approve(world: World, release: Release) {
  const { revision, targetDate = '' } = release;
  // A timer from awaitReview may still be pending. It compares this value with the one it was set
  // for, so clearing it keeps the release from being approved twice.
  release.reviewEndsAt = undefined;
  if (revision) {
    // editionOf copies only what the wizard edits, so the revision's own id, state and issue don't
    // end up on the release.
    changeRelease(release, { ...editionOf(revision), revision: undefined, wasEdited: true });
    return tell(world, release, 'ReleaseUpdatesAccepted', 'Your changes were approved.');
  }
  // A missing or unreadable target date counts as 0, so the present wins, as it does over a date
  // in the past. A target next week is kept, and the release becomes scheduled.
  const releaseDate = new Date(Math.max(Date.parse(targetDate) || 0, Date.now())).toISOString();
  changeRelease(release, { state: 'Released', releaseDate });
  markInLibrary(world, release, true);
  const news = isScheduled(release) ? 'Your release is approved and scheduled.' : 'Your release is live!';
  tell(world, release, 'ReleaseLinkReady', news);
}

export function reject(world: World, release: Release, issue: string) {
  const { revision, title, ownerId } = release;
  // A rejected revision leaves the live release as it is; only a first submission changes the
  // release's own state.
  const outcome: Partial<Release> = revision
    ? { revision: { ...revision, uiState: 'Rejected', issue } }
    : { state: 'Rejected', issue };
  changeRelease(release, { ...outcome, reviewEndsAt: undefined });
  const to = findAccount(world, ownerId)?.email;
  if (to) sendMail(world, { to, subject: `We found an issue with “${title}”`, paragraphs: [issue] });
  tell(world, release, 'ReleaseRejected', 'We found an issue with your release.');
}

export function awaitReview(world: World, release: Release) {
  const { reviewEndsAt } = release;
  if (!reviewEndsAt) return;
  // An end that has already passed gives a delay of 0, so a review that ran out while the service
  // was down is approved soon after this call.
  world.after(Math.max(reviewEndsAt - Date.now(), 0), () => {
    // Meanwhile the review may have been cancelled and begun anew, or the release deleted.
    if (release.reviewEndsAt === reviewEndsAt && discography(world).releases.includes(release))
      approve(world, release);
  });
}

/**
 * The end must be stored before awaitReview reads it. An issue from an earlier rejection is
 * cleared, since it no longer applies to what is now submitted.
 */
export function beginReview(world: World, release: Release) {
  const reviewEndsAt = Date.now() + pacedMs(world, ReviewSeconds);
  if (release.revision) Object.assign(release.revision, { uiState: 'InReview', issue: undefined });
  else Object.assign(release, { state: 'InProgress', issue: undefined });
  awaitReview(world, changeRelease(release, { reviewEndsAt }));
}
