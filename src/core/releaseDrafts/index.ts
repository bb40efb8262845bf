export { getCreateReleaseDraftTracksErrorCopyHelper } from './getCreateReleaseDraftTracksErrorCopyHelper';
export { useCreateReleaseDraftMutation } from './useCreateReleaseDraftMutation';
