/*
 * Derives from a release's state, revision and age what its owner may do with it. The plain
 * permissions follow from the state alone. Editing a live release also depends on where its
 * revision stands and, without a pending or rejected one, on the days since the release date.
 */
import { DayMs } from '../../kit/time';
import type {
  EditAsDraftPermissionReason,
  EditAsRevisionPermission,
  ReleasePermissions,
} from '../../schema.generated';
import type { Release } from './release';

/** The stores need this long to take a release in, and refuse changes until then. */
const FirstEditAfterDays = 3;
const OldAfterDays = 730;

const DraftReasons: Partial<Record<Release['state'], EditAsDraftPermissionReason>> = {
  Draft: 'AllowedFinish',
  InProgress: 'AllowedEdit',
  Rejected: 'AllowedFixIssue',
};

function editAsRevision({ state, revision, releaseDate = '' }: Release): EditAsRevisionPermission {
  if (state !== 'Released' && state !== 'Paused') return { isAllowed: false };
  if (revision?.uiState === 'InReview') return { isAllowed: false, reason: 'UnallowedPendingApproval' };
  if (revision?.uiState === 'Rejected') return { isAllowed: true, reason: 'AllowedFixIssue' };
  // A scheduled release has a negative age, so it falls under the three-day wait as well. Without
  // a release date the age is NaN, both comparisons are false, and editing is allowed with no
  // reason given.
  const daysLive = (Date.now() - Date.parse(releaseDate)) / DayMs;
  if (daysLive < FirstEditAfterDays) return { isAllowed: false, reason: 'UnallowedNotEnoughTimePassed' };
  return { isAllowed: true, reason: daysLive > OldAfterDays ? 'AllowedOldReleases' : undefined };
}

export function permissionsOf(release: Release): ReleasePermissions {
  const { state } = release;
  const isInStores = state === 'Released';
  return {
    canDelete: !isInStores && state !== 'InProgress',
    canPause: isInStores,
    canResume: state === 'Paused',
    canManage: isInStores || state === 'Paused',
    canShare: isInStores,
    canSharePromolink: isInStores,
    editAsDraft: { isAllowed: state in DraftReasons, reason: DraftReasons[state] },
    editAsRevision: editAsRevision(release),
  };
}
