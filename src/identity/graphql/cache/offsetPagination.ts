import type { FieldPolicy } from '@apollo/client';

type List = Record<string, unknown>;
type Options = { keyArgs?: FieldPolicy['keyArgs']; itemsFieldName: string };
type Arguments = { input?: { paging?: { offset?: number | null } | null } | null };
type Join = (cached: unknown[], arrived: unknown[], args: Arguments | null) => unknown[];

const appendFilled: Join = (cached, arrived) => [
  ...cached,
  ...arrived.filter((item) => Object.keys(item ?? {}).length > 0),
];

/** A page that lies beyond the end of the list follows it directly: a list has no holes. */
const writeAtOffset: Join = (cached, arrived, args) => {
  const paging = args?.input?.paging;
  if (!paging) return appendFilled(cached, arrived, args);
  const offset = paging.offset ?? 0;
  return [...cached.slice(0, offset), ...arrived, ...cached.slice(offset + arrived.length)];
};

const listPolicy =
  (join: Join) =>
  ({ keyArgs = false, itemsFieldName }: Options): FieldPolicy<List> => {
    const itemsOf = (list?: List) => (list?.[itemsFieldName] ?? []) as unknown[];
    return {
      keyArgs,
      merge: (cached, page, { args }) => ({
        ...page,
        [itemsFieldName]: join(itemsOf(cached), itemsOf(page), args),
      }),
    };
  };

export const offsetLimitPagination = listPolicy(writeAtOffset);
export const concatPagination = listPolicy(appendFilled);
