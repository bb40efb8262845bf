import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';

export type NamedItem = Pick<LibraryItemFragment, 'id' | 'name' | 'type'>;

/** A row brings the whole record. The header of a folder or an album knows less, and so is offered less. */
export type MenuItem = NamedItem & Partial<LibraryItemFragment>;
