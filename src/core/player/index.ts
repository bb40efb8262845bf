export { renamePlayerItem, updatePlayerAfterDelete } from './actions/libraryChanges';
export { playerGoOnAlone, playerPlay, playerToggle } from './actions/play';
export { playerReset } from './actions/reset';
export { playerPause, playerSeekTo, playerUnpause } from './actions/transport';
export type { AnalyticsInfo } from './analyticsInfo';
export { ActiveTrackPlayer } from './components/ActiveTrackPlayer';
export { PlayerIconContainer } from './components/PlayerIconContainer';
export { PlayPauseButton } from './components/PlayPauseButton';
export { PlaybackService } from './events/PlaybackService';
export { PauseFilled, PreviousFilled } from './icons';
export { mapLibraryItemsToPlayerItem, type PlayerItem } from './items';
export { PlayerProvider } from './PlayerProvider';
export type { ItemSummary } from './sheet/useItemSummary';
export { AudioSlider } from './slider/AudioSlider';
export type { LoadMoreData } from './queue/paging';
export { usePlayerList } from './queue/usePlayerList';
export {
  closeAssetPlayerV2BottomSheet,
  openAssetPlayerV2BottomSheet,
  useAssetPlayerV2BottomSheet,
} from './sheet/assetPlayerV2BottomSheetStore';
export { playbackProgress } from './store/playbackProgress';
export type { PlayerStore, PlayState } from './store/playerState';
export {
  playerStore,
  useCurrentItemFromStore,
  useItemPlayState,
  usePlayerQueueFromStore,
  usePlayPositionFromStore,
  usePlayStateFromStore,
} from './store/playerStore';
