import { GetAlbumContentQuery } from '../queries';
import { FirstPage } from './pages';
import { usePagedList } from './usePagedList';

export function useAlbumQuery(albumId: string) {
  const { data, result } = usePagedList({
    query: GetAlbumContentQuery,
    variables: { albumId, paging: FirstPage },
    feedOf: ({ albumContent }) => albumContent,
  });
  return { ...data, albumInfo: result?.albumInfo ?? undefined };
}
