import { memo, type ReactNode } from 'react';
import { ListLoadingState } from './ListLoadingState';
import { ListSearchInput } from './ListSearchInput';
import { ListSearchWrapper } from './ListSearchWrapper';
import { NoResultsView } from './NoResultsView';

/** Owned by the feature, which also debounces and searches. */
export type SearchState = {
  searchValue: string;
  /** What the list's search runs with; empty or absent when there is no search. */
  debouncedSearchValue?: string;
  setSearchValue: (text: string) => void;
  clearSearchValue: () => void;
  isSearchInProgress?: boolean;
};

type Props = SearchState & {
  hasItems?: boolean;
  height?: number;
  SearchInputRightElement?: ReactNode;
  children?: ReactNode;
};

function SearchArea({
  searchValue,
  debouncedSearchValue,
  setSearchValue,
  clearSearchValue,
  isSearchInProgress,
  hasItems,
  height,
  SearchInputRightElement,
  children,
}: Props) {
  const hasFoundNothing = !!debouncedSearchValue && !isSearchInProgress && !hasItems;
  return (
    <ListSearchWrapper
      SearchInputElement={
        <ListSearchInput
          inputValue={searchValue}
          onInputChange={setSearchValue}
          onResetInput={clearSearchValue}
        />
      }
      SearchInputRightElement={SearchInputRightElement}
      LoadingElement={isSearchInProgress && <ListLoadingState isItemsPresent={hasItems} />}
      EmptySearchElement={hasFoundNothing && <NoResultsView />}
      isSearchingWithNoItemsPresent={!!debouncedSearchValue || (isSearchInProgress && !hasItems)}
      containerStyles={{ height }}
    >
      {children}
    </ListSearchWrapper>
  );
}

export const SearchInputContainer = memo(SearchArea);
