/*
 * Connects the mastering queries and mutations to the modules that do the work. Previews and
 * purchases are passed straight through, while revisions and stems begin a job that `presentJob`
 * turns into a pending item.
 */
import type { Feature } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { ownAudio } from '../library/shelf';
import { presentJob } from './jobsOnItems';
import { createPreview, presentPreview } from './previews';
import { preparePurchase, submitPurchase } from './purchases';
import { beginRevision } from './revisions';
import { beginStems } from './stems';

export const mastering = {
  resolvers: {
    Query: {
      assetStandardMasteringPreview: (_, { assetId }, asker) => presentPreview(asker, assetId),
      prepareMasterMobileAppPurchaseWithCredits: (_, { assetId, options }, asker) =>
        preparePurchase(asker, assetId, options),
    },
    Mutation: {
      createPreview: (_, { assetId }, asker) => createPreview(asker, assetId),
      submitMasterPurchaseWithCredits: (_, { token }, asker) => submitPurchase(asker, token),
      // The job has only begun when this answers; the state named here tells the client what is
      // being made.
      createMasterRevision: (_, { input }, asker) =>
        presentJob(beginRevision(asker, input), 'MasteringInProgress'),
      createStems(_, { input: { audioId, stems } }, asker) {
        const item = ownAudio(asker, audioId);
        // A stem can't be separated again, and an empty list would start a job with nothing to
        // make.
        if (item.stemType || stems.length === 0) throw problem('NothingToSeparate');
        return presentJob(beginStems(asker.world, item, stems), 'StemInProgress');
      },
    },
  },
} satisfies Feature;
