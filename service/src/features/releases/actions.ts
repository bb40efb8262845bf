/*
 * Holds the mutations that move a release between its states, open or drop its revision, or delete
 * it. Each one first finds the release among the asker's own, and most then test a permission
 * before they touch anything. The release is changed in place, and the answer presents it as it
 * stands afterwards.
 */
import { randomUUID } from 'node:crypto';
import type { Asker, Context } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { pacedMs } from '../../kit/time';
import type { MutationResolvers, ReleasePermissions } from '../../schema.generated';
import { changeRelease, ownRelease, removeReleases } from './discography';
import { permissionsOf } from './permissions';
import { presentRelease } from './present';
import { editionOf, type Release } from './release';
import { markInLibrary } from './tracks';

/** How long a release that has just gone live is still on its way to the stores. */
const DeliverySeconds = 60;

/**
 * An unknown release is refused by ownRelease before any permission is read, so the refusal given
 * here concerns only releases that the asker owns.
 */
function permitted(
  asker: Asker,
  id: string,
  isAllowed: (permissions: ReleasePermissions) => boolean,
  refusal = 'Forbidden',
) {
  const release = ownRelease(asker, id);
  if (!isAllowed(permissionsOf(release))) throw problem(refusal);
  return release;
}

const changed = ({ world }: Asker, release: Release, changes: Partial<Release>) => ({
  listItem: presentRelease(world, changeRelease(release, changes)),
});

export const actions: MutationResolvers<Context> = {
  cancelReleaseReviewV2(_, { id }, asker) {
    const release = permitted(asker, id, ({ editAsDraft }) => editAsDraft.reason === 'AllowedEdit');
    return changed(asker, release, { state: 'Draft', reviewEndsAt: undefined });
  },
  pauseReleaseV2(_, { id }, asker) {
    const release = permitted(asker, id, ({ canPause }) => canPause);
    // A missing date parses to NaN, which fails both comparisons below, and a date still to come
    // gives a negative number. Neither holds up the pause; only a release that went live within
    // the delivery time is refused.
    const liveMs = Date.now() - Date.parse(release.releaseDate ?? '');
    if (liveMs >= 0 && liveMs < pacedMs(asker.world, DeliverySeconds)) throw problem('HasPendingDspStates');
    return changed(asker, release, { state: 'Paused' });
  },
  resumeReleaseV2(_, { id }, asker) {
    const release = permitted(asker, id, ({ canResume }) => canResume, 'ResumeDistributionNotAllowed');
    return changed(asker, release, { state: 'Released' });
  },
  editReleaseLive(_, { releaseId }, asker) {
    const release = permitted(asker, releaseId, ({ editAsRevision }) => editAsRevision.isAllowed);
    // A revision that exists already is kept, so asking twice gives the same revisionId and loses
    // no edits.
    release.revision ??= { ...editionOf(release), id: randomUUID(), uiState: 'Draft' };
    return { revisionId: release.revision.id, listItem: presentRelease(asker.world, release) };
  },
  deleteReleaseLiveRevision(_, { releaseId, revisionId }, asker) {
    const release = ownRelease(asker, releaseId);
    if (release.revision?.id !== revisionId) throw problem('ReleaseNotFound');
    // Written without changeRelease, so dropping a revision leaves lastUpdateTime as it was.
    Object.assign(release, { revision: undefined, reviewEndsAt: undefined });
    return { listItem: presentRelease(asker.world, release) };
  },
  deleteRelease(_, { id }, asker) {
    const release = permitted(asker, id, ({ canDelete }) => canDelete);
    // Only a release with a date has its library mark taken back, and that happens while the
    // release still exists.
    if (release.releaseDate) markInLibrary(asker.world, release, false);
    removeReleases(asker.world, (candidate) => candidate === release);
    return true;
  },
};
