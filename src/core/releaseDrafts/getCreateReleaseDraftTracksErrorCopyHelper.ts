/*
 * Turns an error from creating a release draft into a sentence for the user. The error's problem
 * type picks the message, and the details sent along fill in names and limits. Two of the types
 * have further wordings, chosen by whether a folder, an album or a single track was being added.
 * Whatever matches no type ends in a general message.
 */
import { truncateText } from '#/foundation/text';
import { ApolloErrorsHelper, ExceptionType } from '#/identity';
import { ReleaseDraftTrackInputAssetType as CreateReleaseDraftTrackInputAssetType } from '#/identity/schema.generated';

type TrackProblem = {
  maxAllowedAssetsPerRelease?: number;
  sourceType?: CreateReleaseDraftTrackInputAssetType;
  assetName?: string;
  sourceName?: string;
};

const { Album, Folder } = CreateReleaseDraftTrackInputAssetType;

/**
 * The default turns a missing name into an empty string, so truncateText is not handed undefined.
 */
const quoted = (name = '') => `"${truncateText(name)}"`;
const OtherVersion = 'another version (master or original) of the';

/**
 * Only a folder has its own wording here. An album, or a missing sourceType, gets the sentence
 * about the selection.
 */
function bothVersionsChosen({ sourceType, sourceName, assetName }: TrackProblem) {
  return sourceType === Folder
    ? `The folder ${quoted(sourceName)} cannot be added because it contains ${OtherVersion} track ${quoted(assetName)}. Please remove one of the versions to add the folder.`
    : `The track ${quoted(assetName)} cannot be added because the selection contains ${OtherVersion} same track. Please remove one of the versions from the selection.`;
}

/**
 * A folder and an album are named themselves, along with the track that clashes. For any other
 * sourceType, also a missing one, the track is the subject.
 */
function otherVersionAdded({ sourceType, sourceName, assetName }: TrackProblem) {
  const reason = `cannot be added because the release already contains ${OtherVersion}`;
  if (sourceType === Folder)
    return `The folder ${quoted(sourceName)} ${reason} track ${quoted(assetName)}. Please remove the track to add the folder.`;
  if (sourceType === Album) return `The album ${quoted(sourceName)} ${reason} track ${quoted(assetName)}.`;
  return `The track ${quoted(assetName)} ${reason} same track.`;
}

export function getCreateReleaseDraftTracksErrorCopyHelper(error: unknown) {
  // The empty object lets the fields be read as undefined when the error carries no problem
  // details.
  const problem = (ApolloErrorsHelper.getFirstProblemDetailsError(error) ?? {}) as TrackProblem;
  const is = (type: string) => ApolloErrorsHelper.isProblemDetailsError(error, type);

  // `||` gives 100 for a limit of 0 as well as for a missing one.
  if (is(ExceptionType.DistributionMaxAllowedAssetsPerRelease))
    return `The maximum number of tracks per release is ${problem.maxAllowedAssetsPerRelease || 100}.`;
  if (is(ExceptionType.DistributionDuplicateMasterOrOriginalAsset)) return bothVersionsChosen(problem);
  if (is(ExceptionType.DistributionMasterOrOriginalAssetAlreadyAdded)) return otherVersionAdded(problem);
  if (is(ExceptionType.DistributionTrackReused))
    return 'The track cannot be added because it is already used in another release.';
  return 'Oops! Something went wrong!';
}
