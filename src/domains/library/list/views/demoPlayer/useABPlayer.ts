import { useEffect, useState } from 'react';
import { useClipGroup } from '#/core/audioEngine';
import { waitForPromises } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';

const masteredClip = require('../../../../../../assets/player/ab/Mastered-v2.mp3') as number;
const originalClip = require('../../../../../../assets/player/ab/Original-v2.mp3') as number;

export const EMPTY_STATE_WAVEFORM_DURATION_IN_SECONDS = 30;

export type PlayingType = 'Master' | 'Original';

export function useABPlayer() {
  const [playingType, setPlayingType] = useState<PlayingType>('Master');
  const { clips, getLoadedKeys, isPlaying, playbackProgress } = useClipGroup<PlayingType>({
    leader: 'Original',
    load: (group) =>
      waitForPromises([group.add('Original', originalClip), group.add('Master', masteredClip)]),
    onUnloadError: (error) =>
      log.error('[AB Player Empty] unload failed', EventIds.ABPlayerEmptyUnloadError, error),
  });

  useEffect(() => {
    if (!clips) return;
    try {
      clips.listenTo(playingType);
    } catch (error) {
      const message = `[AB Player Empty state] failed to set volume for ${playingType.toLowerCase()}`;
      log.error(message, EventIds.PreviewABPlayerOperationError, error);
    }
  }, [clips, playingType]);

  // A clip that failed to load matters only to somebody who wants to hear it, so it is told here.
  function reportNotInitialized() {
    const loaded = getLoadedKeys();
    log.error('[AB Player Empty state] Not initialized', EventIds.ABPlayerEmptyStateInitError, undefined, {
      isOriginalInitialized: loaded.includes('Original'),
      isMasteredInitialized: loaded.includes('Master'),
    });
  }

  async function handleOnPlayPauseButtonPress() {
    if (!clips) return reportNotInitialized();
    const [action, eventId] = clips.isPlaying
      ? (['pause', EventIds.ABPlayerEmptyPauseError] as const)
      : (['play', EventIds.PreviewABPlayerPlayPauseError] as const);
    try {
      await clips[action]();
    } catch (error) {
      log.error(`[AB Player Empty state] failed to ${action} sound`, eventId, error);
    }
  }

  function handleSeekAudio(share: number) {
    if (!clips || !share) return;
    try {
      clips.seek(share * EMPTY_STATE_WAVEFORM_DURATION_IN_SECONDS);
    } catch (error) {
      log.error('[AB Player Empty] setPositionAsync failed', EventIds.PreviewABPlayerOperationError, error);
    }
  }

  function switchAudioVolume() {
    if (!clips) return reportNotInitialized();
    setPlayingType((type) => (type === 'Master' ? 'Original' : 'Master'));
  }

  return {
    isPlaying,
    playingType,
    playbackProgress,
    handleSeekAudio,
    handleOnPlayPauseButtonPress,
    switchAudioVolume,
  };
}
