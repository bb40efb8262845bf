/*
 * Shows the search field of a list with text, while searching, and empty while searching with
 * items present.
 */
import { useState } from 'react';
import { SearchInputContainer } from '#/designsystem';
import { Row, Stage } from '../Specimens';

function Search({ text, ...state }: { text: string; isSearchInProgress?: boolean; hasItems?: boolean }) {
  // Passed as both the live and the debounced value, so the two never differ here and no delay is
  // shown.
  const [value, setValue] = useState(text);
  return (
    <Stage height={320}>
      <SearchInputContainer
        {...state}
        searchValue={value}
        debouncedSearchValue={value}
        setSearchValue={setValue}
        clearSearchValue={() => setValue('')}
      />
    </Stage>
  );
}

export function SearchSection() {
  return (
    <Row>
      <Search text="Evening" />
      <Search text="Morning" isSearchInProgress />
      <Search text="" isSearchInProgress hasItems />
    </Row>
  );
}
