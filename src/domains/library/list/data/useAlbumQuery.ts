import { GetAlbumContentQuery } from '../../cache/queries';
import { FirstPage } from '../../cache/pages';
import { usePagedList } from './usePagedList';

export function useAlbumQuery(albumId: string) {
  const { data, result } = usePagedList({
    query: GetAlbumContentQuery,
    variables: { albumId, paging: FirstPage },
    feedOf: ({ albumContent }) => albumContent,
  });
  return { ...data, albumInfo: result?.albumInfo ?? undefined };
}
