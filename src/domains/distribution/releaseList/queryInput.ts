/*
 * Builds the variables for one page of the release list, sorted by date in descending order: 20
 * rows from offset 0 unless told otherwise.
 */
import { ReleasesSortBy, SortByDirection } from '#/identity/schema.generated';

export const DefaultPageSize = 20;

export const DefaultQueryInput = {
  searchPattern: undefined,
  paging: { limit: DefaultPageSize, offset: 0 },
  sort: { sortBy: ReleasesSortBy.Date, sortByDirection: SortByDirection.Descending },
};

export const listVariables = (searchPattern: string | undefined, paging = DefaultQueryInput.paging) => ({
  input: { ...DefaultQueryInput, searchPattern, paging },
});
