export const DistributionInternalEvent = {
  /** The list answers by fetching that one row. */
  HasUpdatedRelease: 'distribution.has.updated.release',
} as const;

export type UpdatedRelease = { releaseId?: string };

declare module '#/foundation/events' {
  interface EventPayloads {
    [DistributionInternalEvent.HasUpdatedRelease]: [release: UpdatedRelease];
  }
}
