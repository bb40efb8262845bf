import { StyleSheet } from 'react-native';
import type { SearchText } from '#/core/search/useSearchText';
import { ListLoadingState, ListSearchInput, ListSearchWrapper } from '#/designsystem';

export const SearchBarHeight = 64;

type Props = { search: SearchText; isSearching: boolean; hasChannels: boolean };

export function MessageSearchInput({ search, isSearching, hasChannels }: Props) {
  return (
    <ListSearchWrapper
      containerStyles={styles.bar}
      SearchInputElement={
        <ListSearchInput
          placeholder="Search"
          inputValue={search.searchValue}
          onInputChange={search.setSearchValue}
          onResetInput={search.clearSearchValue}
        />
      }
      LoadingElement={isSearching && <ListLoadingState isItemsPresent={hasChannels} />}
    />
  );
}

const styles = StyleSheet.create({ bar: { minHeight: SearchBarHeight } });
