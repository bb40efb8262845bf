/*
 * Ties the releases feature together for the service: GraphQL resolvers, web routes, controls and
 * the hooks for resuming and for forgetting a user. The resolvers mostly unpack the input and pass
 * the asker on, and the functions behind them check ownership. All of them work on the one
 * discography of the world.
 */
import type { Feature } from '../../kit/feature';
import { actions } from './actions';
import { releaseControls } from './controls';
import { coverRoute } from './covers';
import { discography, ownRelease, removeReleases } from './discography';
import { createReleaseDraft, importRelease } from './drafts';
import { presentEdition, saveEdition, submitEdition } from './editions';
import { listReleases } from './list';
import { presentRelease } from './present';
import { promoPage } from './promoPage';
import { awaitReview } from './review';
import { releasableTracks } from './tracks';
import { wizardPage } from './wizard/wizardPage';

export const releases = {
  resolvers: {
    Query: {
      releaseList: (_, { input }, asker) => listReleases(asker, input),
      // ownRelease stands in front because presentRelease is given only the world and can't tell
      // who asks.
      releaseListItem: (_, { id }, asker) => presentRelease(asker.world, ownRelease(asker, id)),
      releaseEdition: (_, { id }, asker) => presentEdition(asker, id),
      releasableTracks: (_, __, asker) => releasableTracks(asker),
    },
    Mutation: {
      ...actions,
      createReleaseDraft: (_, { input }, asker) => createReleaseDraft(asker, input),
      createDspReleaseMigration: (_, { input }, asker) => importRelease(asker, input.url),
      saveReleaseEdition: (_, { id, input }, asker) => saveEdition(asker, id, input),
      submitReleaseEdition: (_, { id }, asker) => submitEdition(asker, id),
    },
  },
  // Covers come from here so that a screenful of them doesn't take the backend's few connections.
  webappRoutes: [wizardPage, promoPage, coverRoute],
  controls: releaseControls,
  // Goes through the releases of all users, whatever their state, and hands each one to
  // awaitReview.
  resume: (world) => discography(world).releases.forEach((release) => awaitReview(world, release)),
  // Takes the user's drafts and live releases alike, together with the revisions they hold.
  forgetUser: (world, userId) => removeReleases(world, ({ ownerId }) => ownerId === userId),
} satisfies Feature;
