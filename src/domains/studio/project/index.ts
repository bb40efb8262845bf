export { forgetProject, saysDeleted, tellIfDeleted } from './forgetProject';
export { renameLibraryRow } from './libraryRow';
export { StudioProjectsQuery, type StudioProjectsListFragment } from './project.generated';
export type { StudioProject } from './stems';
export { useInitializeAudioTracks } from './useInitializeAudioTracks';
export { useLoadProjectAndAssets } from './useLoadProjectAndAssets';
export { useLeavePrompt, withoutAsking } from './useLeavePrompt';
