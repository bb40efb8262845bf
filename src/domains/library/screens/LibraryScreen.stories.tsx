/*
 * Defines stories of the library screen with mocked GraphQL answers: a library of two pages, an
 * empty one and a failing query. The helper answering supplies the mocks that the stories share
 * and appends each story's own library answers, which page and feed put together.
 */
import type { ComponentProps } from 'react';
import {
  aCursorPageInfo,
  aLibraryItemsFeed,
  aLibraryPendingItemsFeed,
} from '#/devtools/schemaMocks.generated';
import {
  aGetAccountInformationQueryMock,
  aGraphQLError,
  Always,
  ApolloMockedProviderDecorator,
  NotCenterViewDecorator,
  type DecoratorArgs,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import type { CursorPageInfo, CursorPageInput } from '#/identity/schema.generated';
import { item } from '../list/stories/items';
import {
  aLibraryItemUpdateSubscriptionMock,
  aMyLibraryQueryMock,
  anAssetPreviewGeneratedSubscriptionMock,
} from '../list/stories/mocks';
import { PendingLibraryItemsStoreContextProvider } from '../pending';
import { aLibraryPendingItemsQueryMock } from '../pending/stories/mocks';
import { LibraryScreen } from './LibraryScreen';

/**
 * Only the refresh timestamp is given; the cast hides the remaining screen props, so reading one
 * of them would give undefined.
 */
const screenProps = { route: { params: { refreshTimestamp: 0 } } } as ComponentProps<typeof LibraryScreen>;

const LibraryScreenStory = () => (
  <PendingLibraryItemsStoreContextProvider>
    <LibraryScreen {...screenProps} />
  </PendingLibraryItemsStoreContextProvider>
);

export default {
  title: 'Domains/Library/Screens/LibraryScreen',
  component: LibraryScreenStory,
  decorators: [ApolloMockedProviderDecorator, NotCenterViewDecorator],
} satisfies Meta;

/**
 * The pending feed is emptied, so the stories differ only in their library answers.
 */
const answering = (...own: NonNullable<DecoratorArgs['mocks']>): StoryObj => ({
  args: {
    mocks: [
      aGetAccountInformationQueryMock(Always),
      aLibraryPendingItemsQueryMock({
        ...Always,
        result: { libraryPendingItems: aLibraryPendingItemsFeed({ items: [] }) },
      }),
      anAssetPreviewGeneratedSubscriptionMock(Always),
      aLibraryItemUpdateSubscriptionMock(Always),
      ...own,
    ],
  },
});

/**
 * Masters fall on indexes 0, 7 and 14, all on the first page of 20. Released items fall on 10 and
 * 30, one on each page.
 */
const Items = Array.from({ length: 35 }, (_, index) =>
  item(`item-${index + 1}`, `Item ${index + 1}`, {
    isMaster: index < 20 && index % 7 === 0,
    alreadyReleased: index % 20 === 10,
  }),
);

/**
 * The total defaults to 35, and pageInfo is spread after it so that EmptyState can set it to 0.
 */
const feed = (items: typeof Items, pageInfo: Partial<CursorPageInfo>) => ({
  library: {
    ...aLibraryItemsFeed({ pageInfo: aCursorPageInfo({ totalRecords: Items.length, ...pageInfo }) }),
    items,
  },
});

/**
 * The answer may be used any number of times, but the variables tie it to one cursor and a page
 * size of 20.
 */
const page = (cursor: Partial<CursorPageInput>, result: ReturnType<typeof feed>) =>
  aMyLibraryQueryMock({
    maxUsageCount: Infinity,
    variables: { hasDeepFilters: true, paging: { first: 20, ...cursor } },
    result,
  });

const First = { startCursor: 'previous-page-1-cursor', endCursor: 'next-page-1-cursor', hasNextPage: true };
const Last = { endCursor: '', hasNextPage: false };

/**
 * An empty cursor gets items 1 to 20, and the end cursor gets 21 to 35 with no next page. Asking
 * for what comes before the first page gets an empty list.
 */
export const DefaultScreen = answering(
  page({ after: '' }, feed(Items.slice(0, 20), First)),
  page({ before: First.startCursor }, feed([], First)),
  page({ after: First.endCursor }, feed(Items.slice(20), { ...Last, startCursor: 'previous-page-2-cursor' })),
);
/**
 * Always replaces the fixed variables here, as one answer serves whatever page is asked for.
 */
export const EmptyState = answering(
  aMyLibraryQueryMock({ ...Always, result: feed([], { ...Last, totalRecords: 0 }) }),
);
export const ErrorScreen = answering(
  aMyLibraryQueryMock({ ...Always, graphQLErrors: [aGraphQLError('unknown error')] }),
);
