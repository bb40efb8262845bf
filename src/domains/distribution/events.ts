export const DistributionInternalEvent = {
  /** Carries an `UpdatedRelease`. The list answers by fetching that one row. */
  HasUpdatedRelease: 'distribution.has.updated.release',
} as const;

export type UpdatedRelease = { releaseId?: string };
