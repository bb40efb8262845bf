import {
  FilterAssetType,
  LibrarySortBy,
  SortByDirection,
  type LibrarySortInput,
} from '#/identity/schema.generated';

export const LibrarySortKind = {
  CreatedAsc: 'CreatedAsc',
  CreatedDesc: 'CreatedDesc',
  NameAsc: 'NameAsc',
  NameDesc: 'NameDesc',
  AlbumIndexAsc: 'AlbumIndexAsc',
  AlbumIndexDesc: 'AlbumIndexDesc',
} as const;
export type LibrarySortKind = keyof typeof LibrarySortKind;

export const LibraryFilterKind = {
  All: 'All',
  Audio: 'Audio',
  Master: 'Master',
  Album: 'Album',
  Folder: 'Folder',
  StudioAi: 'StudioAi',
} as const;
export type LibraryFilterKind = keyof typeof LibraryFilterKind;

export type LibrarySortAndFilters = { sort: LibrarySortKind; filter?: LibraryFilterKind };

const { Ascending, Descending } = SortByDirection;

// Maps, because the key may be any text that an older or newer version has stored.
const SortInputs = new Map<LibrarySortKind | undefined, LibrarySortInput>([
  ['CreatedAsc', { sortBy: LibrarySortBy.Creationtime, sortByDirection: Ascending }],
  ['CreatedDesc', { sortBy: LibrarySortBy.Creationtime, sortByDirection: Descending }],
  ['NameAsc', { sortBy: LibrarySortBy.Name, sortByDirection: Ascending }],
  ['NameDesc', { sortBy: LibrarySortBy.Name, sortByDirection: Descending }],
  ['AlbumIndexAsc', { sortBy: LibrarySortBy.Albumindex, sortByDirection: Ascending }],
  ['AlbumIndexDesc', { sortBy: LibrarySortBy.Albumindex, sortByDirection: Descending }],
]);

const FilterTypes = new Map<LibraryFilterKind | undefined, FilterAssetType>([
  ['Audio', FilterAssetType.Audio],
  ['Master', FilterAssetType.Master],
  ['Album', FilterAssetType.Album],
  ['Folder', FilterAssetType.Folder],
  ['StudioAi', FilterAssetType.StudioAi],
]);

export const mapLibrarySortKindToLibrarySortInput = (kind?: LibrarySortKind) => SortInputs.get(kind);

export const mapLibraryFilterKindToFilterAssetType = (kind?: LibraryFilterKind) => FilterTypes.get(kind);
