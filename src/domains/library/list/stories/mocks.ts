import { aLibraryItem, aLibraryItemsFeed, aLibraryItemUpdate } from '#/devtools/schemaMocks.generated';
import { apolloMockBuilder } from '#/identity/graphql/mocks';
import {
  LibraryItemPreviewGeneratedSubscription,
  LibraryUpdateSubscription,
  MyLibraryQuery,
} from '../../cache/queries';

export const aMyLibraryQueryMock = apolloMockBuilder({
  query: MyLibraryQuery,
  variables: { hasCompactView: false, paging: { first: 20, after: 'afterCursor' } },
  result: { library: aLibraryItemsFeed() },
});

export const anAssetPreviewGeneratedSubscriptionMock = apolloMockBuilder({
  query: LibraryItemPreviewGeneratedSubscription,
  result: {
    onAssetPreviewGenerated: aLibraryItem({ id: 'asset-id', previewState: 'Completed', type: 'Audio' }),
  },
});

export const aLibraryItemUpdateSubscriptionMock = apolloMockBuilder({
  query: LibraryUpdateSubscription,
  result: { onLibraryItemUpdate: aLibraryItemUpdate({ id: 'asset-id', originalId: 'original-id' }) },
});
