import { StyleSheet } from 'react-native';
import { ListLoadingState, ListSearchInput, ListSearchWrapper } from '#/designsystem';
import type { ChannelsSearch } from './ChannelsSearchContext';

export const SearchBarHeight = 64;

type Props = { search: ChannelsSearch; isSearching: boolean; hasChannels: boolean };

export function MessageSearchInput({ search, isSearching, hasChannels }: Props) {
  return (
    <ListSearchWrapper
      containerStyles={styles.bar}
      SearchInputElement={
        <ListSearchInput
          placeholder="Search"
          inputValue={search.searchValue}
          onInputChange={search.setSearchValue}
          onResetInput={search.clearSearchInputAndFilters}
        />
      }
      LoadingElement={isSearching && <ListLoadingState isItemsPresent={hasChannels} />}
    />
  );
}

const styles = StyleSheet.create({ bar: { minHeight: SearchBarHeight } });
