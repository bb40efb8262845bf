export const LibraryInternalEvent = {
  /** Every mounted list answers by fetching its newer items. */
  FetchMore: 'library.fetch.more.root.and.folder',
} as const;

declare module '#/foundation/events' {
  interface EventPayloads {
    [LibraryInternalEvent.FetchMore]: [];
  }
}
