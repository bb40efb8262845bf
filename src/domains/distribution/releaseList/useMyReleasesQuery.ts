/*
 * Gives the release list screen its rows, search, refresh and paging. The rows are read from the
 * cache alone; useReloads and useNextPage do the fetching through the functions of pages, and the
 * rows follow when the cache changes. Both work on the current search pattern, and their flags are
 * combined here to tell an empty list from one that is still unknown.
 */
import { useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useReleasesRefreshCount } from '#/core/releaseDrafts';
import { useSearchText } from '#/core/search/useSearchText';
import { showFailure, useBusyAction } from '#/designsystem';
import { appendPage, readRows, reloadRows, type ReleasePages } from './pages';
import { listVariables } from './queryInput';
import { MyReleasesQuery } from './releaseList.generated';

const TypingPauseMs = 500;

/**
 * What the last reload led to, with the search text and refresh count it was started for. error is
 * undefined after a success.
 */
type Outcome = { searchPattern: string | undefined; refreshCount: number; error: unknown };

/** Loads the list at first, for each new search text, and whenever somebody asks for a refresh. */
function useReloads(pages: ReleasePages) {
  const { searchPattern } = pages;
  const refreshCount = useReleasesRefreshCount();
  const [outcome, setOutcome] = useState<Outcome>();
  const [isRefetching, whileRefetching] = useBusyAction();
  const latest = useRef<Promise<unknown>>(undefined);
  // An outcome for an earlier search text doesn't count, so its error disappears as soon as the
  // pattern changes.
  const isAnswered = !!outcome && outcome.searchPattern === searchPattern;

  async function reload() {
    // As many rows as are shown, so that the user keeps their place.
    const failure = reloadRows(pages, isAnswered ? readRows(pages)?.items.length : 0).catch(
      (error: unknown) => error,
    );
    // Marks this reload as the newest. One that ends after a later one has started must not store
    // its outcome, as it may belong to an old search text.
    latest.current = failure;
    const error = await failure;
    if (latest.current === failure) setOutcome({ searchPattern, refreshCount, error });
  }
  // Lets the effect call the reload of the latest render without running again whenever that
  // function changes.
  const reloadNow = useEffectEvent(reload);
  useEffect(() => void reloadNow(), [searchPattern, refreshCount]);

  return {
    isAnswered,
    isLoading: !outcome,
    isRefetching,
    // Nobody has pulled, so no spinner moves the rows.
    isCatchingUp: isAnswered && outcome.refreshCount !== refreshCount,
    error: isAnswered ? outcome.error : undefined,
    refetch: () => whileRefetching(reload),
  };
}

function useNextPage(pages: ReleasePages) {
  const [isLoadingMore, whileLoadingMore] = useBusyAction();
  // Kept by search pattern: a page still loading for one text blocks a second request for it, but
  // not the first for another. A ref takes effect at once, before the next render.
  const running = useRef(new Set<string | undefined>());

  async function loadNextPage() {
    const rows = readRows(pages);
    if (!rows || rows.items.length >= rows.pageInfo.totalRecords || running.current.has(pages.searchPattern))
      return;
    running.current.add(pages.searchPattern);
    await whileLoadingMore(() => appendPage(pages)).catch(() => showFailure('Failed to fetch more releases'));
    // Reached after a failure too, because the catch comes first; otherwise that pattern could
    // never load another page.
    running.current.delete(pages.searchPattern);
  }
  return { isLoadingMore, loadNextPage };
}

export function useMyReleasesQuery() {
  const search = useSearchText(TypingPauseMs);
  const { debouncedSearchValue: searchPattern } = search;
  const pages = { client: useApolloClient(), searchPattern };
  const { data } = useQuery(MyReleasesQuery, {
    variables: listVariables(searchPattern),
    fetchPolicy: 'cache-only',
  });
  const { isAnswered, isLoading, isRefetching, isCatchingUp, error, refetch } = useReloads(pages);
  const { isLoadingMore, loadNextPage } = useNextPage(pages);
  const isBusy = !isAnswered || isRefetching || isCatchingUp || isLoadingMore;

  return {
    state: { data: data?.releaseList.items ?? [], isLoading, isRefetching, isLoadingMore, error },
    searchState: {
      ...search,
      isSearchInProgress: !!searchPattern && isBusy,
    },
    computed: {
      hasNoReleases: !searchPattern && !isBusy && !error && data?.releaseList.pageInfo.totalRecords === 0,
    },
    actions: { refetch, loadNextPage },
  };
}
