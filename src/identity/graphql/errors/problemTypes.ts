import { Config } from '#/foundation/config';

/** The whole address of one of the service's own problems. */
export const problemType = (name: string) => `${Config.errorTypeBaseUrl}/errors/${name}`;

export const ExceptionType = {
  UnknownError: 'UnknownError',
  DistributionDuplicateMasterOrOriginalAsset: problemType('DistributionDuplicateMasterOrOriginalAsset'),
  DistributionMasterOrOriginalAssetAlreadyAdded: problemType('DistributionMasterOrOriginalAssetAlreadyAdded'),
  DistributionMaxAllowedAssetsPerRelease: problemType('MaxAllowedAssetsPerRelease'),
  DistributionTrackReused: problemType('TrackReuseError'),
} as const;
