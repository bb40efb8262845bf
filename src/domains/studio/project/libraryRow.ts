import type { ApolloCache, NormalizedCacheObject } from '@apollo/client';
import type { LibraryItem } from '#/identity/schema.generated';

// The library asks again only for newer items, so its row for a project must be told of a change made here.

function rowIdsOf(cache: ApolloCache, projectId: string) {
  const entries = Object.entries(cache.extract() as NormalizedCacheObject);
  return entries
    .filter(([, entry]) => (entry as Partial<LibraryItem> | undefined)?.studioAiInfo?.projectId === projectId)
    .map(([id]) => id);
}

export function renameLibraryRow(cache: ApolloCache, project: { id: string; name: string }) {
  for (const id of rowIdsOf(cache, project.id)) cache.modify({ id, fields: { name: () => project.name } });
}

export function removeLibraryRow(cache: ApolloCache, projectId: string) {
  for (const id of rowIdsOf(cache, projectId)) cache.evict({ id });
}
