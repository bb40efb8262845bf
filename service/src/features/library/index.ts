import type { Feature } from '../../kit/feature';
import { libraryControls } from './controls';
import { forgetLibrary } from './forgetLibrary';
import { mutations } from './mutations';
import { itemUpdates, present, previewUpdates } from './present';
import { queries } from './queries';
import { createShareLink, sharedTrackRoute } from './sharing';
import { ancestorsOf, ownItem } from './shelf';

export const library = {
  resolvers: {
    Query: queries,
    Mutation: {
      ...mutations,
      createSharingProjectLink: (_, share, asker) => createShareLink(asker, share),
    },
    Subscription: {
      onLibraryItemUpdate: itemUpdates.subscription,
      onAssetPreviewGenerated: previewUpdates.subscription,
    },
    LibraryItem: {
      parents: ({ id }, _, asker) =>
        ancestorsOf(asker.world, ownItem(asker, id)).map((folder) => present(asker.world, folder)),
    },
  },
  routes: [sharedTrackRoute],
  controls: libraryControls,
  forgetUser: forgetLibrary,
} satisfies Feature;
