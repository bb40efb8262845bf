export { getCreateReleaseDraftTracksErrorCopyHelper } from './getCreateReleaseDraftTracksErrorCopyHelper';
export { useCreateReleaseDraftMutation } from './useCreateReleaseDraftMutation';
export {
  getReleasesRefreshCount,
  refreshReleaseLists,
  useReleasesRefreshCount,
} from './releasesRefreshStore';
