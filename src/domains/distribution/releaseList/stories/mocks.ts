/*
 * Supplies stories with a mocked answer to the release list query. The five rows try the edges of
 * the layout: very long artist names, a cover called broken-image, and track counts of 0, null, 1,
 * 15 and 1543.
 */
import {
  aPageInfo,
  aReleaseCoverUrls,
  aReleaseList,
  aReleaseListItem,
} from '#/devtools/schemaMocks.generated';
import { placeholderCover } from '#/devtools/storyKit';
import { apolloMockBuilder } from '#/identity/graphql/mocks';
import type { ReleaseListItem } from '#/identity/schema.generated';
import { DefaultQueryInput } from '../queryInput';
import { MyReleasesQuery } from '../releaseList.generated';

/**
 * totalRecords is separate from the items, so a story can claim more releases than the page holds.
 */
export const listing = (items: ReleaseListItem[], totalRecords: number) => ({
  releaseList: aReleaseList({ items, pageInfo: aPageInfo({ totalRecords }) }),
});

/**
 * traits come last, so a coverUrls among them replaces the one built from small.
 */
export const aCoveredRelease = (traits: Partial<ReleaseListItem>, small = placeholderCover('release')) =>
  aReleaseListItem({ coverUrls: aReleaseCoverUrls({ small }), ...traits });

export const LongArtistName = 'Elena Looooooooooooong name';

/**
 * Its variables are the default input, which is what listVariables yields without a search
 * pattern.
 */
export const aMyReleasesMock = apolloMockBuilder({
  query: MyReleasesQuery,
  variables: { input: DefaultQueryInput },
  result: listing(
    [
      aCoveredRelease({ id: '1', numberOfTracks: 0, primaryArtistsLabel: LongArtistName }),
      aCoveredRelease({
        id: '2',
        numberOfTracks: null,
        primaryArtistsLabel: 'Elena Long Long Long Long Long Long name',
      }),
      aCoveredRelease(
        { id: '3', numberOfTracks: 1543, primaryArtistsLabel: Array(4).fill('Elena.Theo').join('.') },
        'broken-image',
      ),
      aCoveredRelease({ id: '4', numberOfTracks: 1 }),
      aCoveredRelease({ id: '5', numberOfTracks: 15 }),
    ],
    5,
  ),
});
