/*
 * Checks the exact wording shown for each kind of refusal when tracks are made into a release
 * draft. Each row gives a problem name, the extra fields of the error and the expected text; the
 * test builds a GraphQL error from them and passes it to the helper.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import { problemType } from '#/identity';
import { getCreateReleaseDraftTracksErrorCopyHelper } from './getCreateReleaseDraftTracksErrorCopyHelper';

/**
 * The asset name has 41 letters, so that the expected texts also show the shortening of long
 * names.
 */
const names = { sourceName: 'Demos', assetName: 'x'.repeat(41) };
/**
 * 39 letters and the ellipsis make 40 characters, one fewer than the name had.
 */
const cut = `"${'x'.repeat(39)}…"`;

// The second row leaves out the limit to reach the fallback of 100, and the last one uses a type
// that the helper has no text for.
test.each<[string, object, string]>([
  [
    'MaxAllowedAssetsPerRelease',
    { maxAllowedAssetsPerRelease: 30 },
    'The maximum number of tracks per release is 30.',
  ],
  ['MaxAllowedAssetsPerRelease', {}, 'The maximum number of tracks per release is 100.'],
  [
    'DistributionDuplicateMasterOrOriginalAsset',
    { ...names, sourceType: 'Album' },
    `The track ${cut} cannot be added because the selection contains another version (master or original) of the same track. Please remove one of the versions from the selection.`,
  ],
  [
    'DistributionMasterOrOriginalAssetAlreadyAdded',
    { ...names, sourceType: 'Album' },
    `The album "Demos" cannot be added because the release already contains another version (master or original) of the track ${cut}.`,
  ],
  ['TrackReuseError', {}, 'The track cannot be added because it is already used in another release.'],
  ['Other', {}, 'Oops! Something went wrong!'],
])('a draft refused with %s %j', (name, fields, text) => {
  // The fields lie beside `type` in the extensions, where the helper finds them as one problem
  // object.
  const error = new CombinedGraphQLErrors({
    errors: [{ message: '', extensions: { type: problemType(name), ...fields } }],
  });
  expect(getCreateReleaseDraftTracksErrorCopyHelper(error)).toBe(text);
});
