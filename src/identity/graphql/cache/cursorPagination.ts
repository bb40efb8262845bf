import type { FieldFunctionOptions, Reference, StoreObject } from '@apollo/client';

type PageInfo = { startCursor?: string | null; endCursor?: string | null; hasNextPage?: boolean };
type CursorList<Item> = { items: readonly Item[]; pageInfo: PageInfo };
type CachedList = CursorList<Reference | StoreObject>;
type Variables = { paging?: { before?: string | null; after?: string | null } | null };
type MergeContext = Pick<FieldFunctionOptions, 'readField'> & { variables?: Variables };

const prepend = <Item>(list: CursorList<Item>, page: CursorList<Item>) => ({
  ...list,
  items: [...page.items, ...list.items],
  pageInfo: { ...list.pageInfo, startCursor: page.pageInfo.startCursor || list.pageInfo.startCursor },
});

const append = <Item>(list: CursorList<Item>, page: CursorList<Item>) => ({
  ...list,
  items: [...list.items, ...page.items],
  pageInfo: { ...list.pageInfo, endCursor: page.pageInfo.endCursor, hasNextPage: page.pageInfo.hasNextPage },
});

/** The direction comes from the operation's variable `paging`, so every paged query must call it that. */
export function handleCursorPaginationMerge(
  cached: CachedList | null | undefined,
  page: CachedList | null | undefined,
  { readField, variables }: MergeContext,
  idField = 'id',
) {
  if (!cached || !page) return cached ?? page;

  const { before, after } = variables?.paging ?? {};
  if (!before && !after) return { ...cached, items: page.items, pageInfo: { ...page.pageInfo } };

  const arrived = new Set(page.items.map((item) => readField(idField, item)));
  const rest = { ...cached, items: cached.items.filter((item) => !arrived.has(readField(idField, item))) };
  return before ? prepend(rest, page) : append(rest, page);
}

/** The same joining for the `updateQuery` of a `fetchMore`. It leaves repeated items in. */
export function handleCursorPaginationUpdate<
  Field extends string,
  Result extends Record<Field, CursorList<unknown>>,
>(
  field: Field,
  previous: Result,
  { fetchMoreResult, variables }: { fetchMoreResult?: Partial<Result>; variables?: Variables },
): Result {
  const page = fetchMoreResult?.[field];
  if (!page) return previous;
  const join = variables?.paging?.before ? prepend : append;
  return { ...previous, [field]: join(previous[field], page) };
}
