/*
 * Builds one release list item for each state a story shows, from draft to a paused release with a
 * rejected edit. Each goes through release and aBasicReleaseListItemMock, which fill in random
 * values first and let the given traits replace them. The permissions come from unreleased or
 * distributed, depending on whether a release is edited as a draft or as a revision.
 */
import {
  anEditAsDraftPermission,
  anEditAsRevisionPermission,
  aReleaseCoverUrls,
  aReleaseListItem,
  aReleasePermissions,
  aReleaseRevision,
} from '#/devtools/schemaMocks.generated';
import { placeholderCover } from '#/devtools/storyKit';
import type {
  EditAsDraftPermissionReason,
  EditAsRevisionPermissionReason,
  ReleaseListItem,
  ReleasePermissions,
  ReleaseUiState,
} from '#/identity/schema.generated';
import { generateName, getRandomCover, getRandomDate, getRandomId, getRandomTrackNumber } from './random';

/**
 * Some date from 1 January 2012 (months count from 0) up to the moment of the call.
 */
const someDay = () => getRandomDate(new Date(2012, 0, 1), new Date());

/**
 * Overrides replace whole fields: a permissions object given here is not merged with the default,
 * so its canDelete has to be set there if it matters.
 */
export const aBasicReleaseListItemMock = (overrides?: Partial<ReleaseListItem>) =>
  aReleaseListItem({
    id: getRandomId(10),
    title: generateName(),
    primaryArtistsLabel: generateName(),
    coverUrls: aReleaseCoverUrls({ small: getRandomCover() }),
    creationTime: someDay(),
    lastUpdateTime: someDay(),
    releaseDate: someDay(),
    releaseUIState: 'Released',
    numberOfTracks: getRandomTrackNumber(),
    permissions: aReleasePermissions({ canDelete: false }),
    ...overrides,
  });

/**
 * traits are spread last and win over the four tracks, as in coverSongReleaseMock, which has one.
 */
const release = (
  id: string,
  title: string,
  releaseUIState: ReleaseUiState,
  traits: Partial<ReleaseListItem>,
) =>
  aBasicReleaseListItemMock({ id: `${id}-release-id`, title, releaseUIState, numberOfTracks: 4, ...traits });

/**
 * Permissions of a release that is still edited as a draft, so editing it as a revision is ruled
 * out. The reason tells which kind of draft edit is allowed.
 */
const unreleased = (reason: EditAsDraftPermissionReason, canDelete: boolean) =>
  aReleasePermissions({
    canDelete,
    canResume: false,
    editAsDraft: anEditAsDraftPermission({ isAllowed: true, reason }),
    editAsRevision: anEditAsRevisionPermission({ isAllowed: false, reason: null }),
  });

/**
 * The reverse of unreleased: editing as a draft is ruled out, and isAllowed decides about a
 * revision. own comes last, so a caller can turn single permissions around. canDelete is not set
 * here, so callers that depend on it pass it in own.
 */
const distributed = (
  isAllowed: boolean,
  reason: EditAsRevisionPermissionReason | null,
  own?: Partial<ReleasePermissions>,
) =>
  aReleasePermissions({
    canPause: true,
    canResume: false,
    canManage: true,
    canShare: true,
    canSharePromolink: true,
    editAsDraft: anEditAsDraftPermission({ isAllowed: false }),
    editAsRevision: anEditAsRevisionPermission({ isAllowed, reason }),
    ...own,
  });

/**
 * A fixed date for the mocks that name it; the others get a random one that changes with each load
 * of the module.
 */
const creationTime = '2020-01-01';

export const draftReleaseMock = release('draft', 'Rough Draft', 'Draft', {
  coverUrls: aReleaseCoverUrls({ small: placeholderCover('rough-draft') }),
  creationTime,
  permissions: unreleased('AllowedFinish', true),
});

export const releasedReleaseMock = release('released', 'Released The Pressure', 'Released', {
  creationTime,
  releaseDate: '2020-02-05',
  permissions: distributed(true, null),
});

/**
 * Pausing and resuming swap places compared with a released item, and both kinds of sharing are
 * off.
 */
export const pausedReleaseMock = release('paused', 'A Paused Release', 'Paused', {
  lastUpdateTime: '2020-02-05',
  permissions: distributed(true, null, {
    canDelete: true,
    canPause: false,
    canResume: true,
    canShare: false,
    canSharePromolink: false,
  }),
});

/**
 * releaseDate must be cleared explicitly, or the random past day of the basic mock would stand
 * beside the target date in the future.
 */
export const scheduledReleaseMock = release('scheduled', 'Released The Future', 'Scheduled', {
  releaseDate: null,
  releaseTargetDate: '2030-01-01',
  releaseDateIsInTheFuture: true,
  permissions: distributed(false, 'AllowedFixIssue'),
});

export const inProgressReleaseMock = release('in-progress', 'Review Your Mind', 'InProgress', {
  creationTime,
  hasCoverSong: false,
  permissions: unreleased('AllowedEdit', false),
});

/**
 * Differs from the release in progress by hasCoverSong, its single track and the reason for its
 * draft edit.
 */
export const coverSongReleaseMock = release('cover-song', 'A Cover of a Good Song', 'InProgress', {
  numberOfTracks: 1,
  creationTime,
  hasCoverSong: true,
  permissions: unreleased('AllowedFinish', false),
});

export const rejectedReleaseMock = release('rejected', 'Total Reject', 'Rejected', {
  permissions: unreleased('AllowedFixIssue', true),
});

// The cache tells revisions apart by their ids.
const inReview = () => ({
  revision: aReleaseRevision({ id: getRandomId(10), uiState: 'InReview' }),
  permissions: distributed(false, 'UnallowedPendingApproval', { canDelete: true }),
});
/**
 * A function like inReview, so the live and the paused mock each get a revision id of their own.
 * Unlike there, the revision may be edited again.
 */
const rejected = () => ({
  revision: aReleaseRevision({ id: getRandomId(10), uiState: 'Rejected' }),
  permissions: distributed(true, 'AllowedFixIssue', { canDelete: true }),
});

export const liveEditedInReviewReleaseMock = release(
  'edited-in-progress',
  'Live - Edition In Review',
  'Released',
  inReview(),
);
export const liveEditedRejectedReleaseMock = release(
  'edited-rejected',
  'Live - Edition Rejected',
  'Released',
  rejected(),
);
export const pausedEditedInReviewReleaseMock = release(
  'paused-in-review',
  'Paused - Edition In Review',
  'Paused',
  inReview(),
);
export const pausedEditedRejectedReleaseMock = release(
  'paused-rejected',
  'Paused - Edition Rejected',
  'Paused',
  rejected(),
);
