export {
  ReleasesAppStackContainedModalScreens,
  ReleasesAppStackScreens,
  ReleasesHomeTabsScreen,
} from './routes';
export { getCreateReleaseDraftTracksErrorCopyHelper } from './drafts/getCreateReleaseDraftTracksErrorCopyHelper';
export { useCreateReleaseDraftMutation } from './drafts/useCreateReleaseDraftMutation';
