/*
 * Picks an MP3 file, makes a player for its preview and keeps the two together as one choice. The
 * player reports its status into React state, and effects bound to the current player pause or
 * unload it. The caller hears of the file only once the player exists.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { pickFileForUpload, refuseIfTooLarge } from '#/core/upload';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { soundAlone } from '#/foundation/sound';
import type { PickedFile } from '#/platform/documentPicker/types';
import { createFilePlayer } from '#/platform/filePlayer';
import type { FilePlayer, FilePlayerStatus } from '#/platform/filePlayer/types';

const Mp3Types = ['audio/mp3', 'audio/mpeg', 'audio/mpeg3'];
const SelectionFailure = 'Failed to select file. Please try again.';

/** Gives nothing when the user cancels or the file can't be taken. */
async function pickWithPreview(onStatus: (status: FilePlayerStatus) => void) {
  try {
    const file = await pickFileForUpload({ allowedMimeTypes: Mp3Types });
    // The size is checked before a player is made. If making the player fails, the catch below
    // handles it like a failed pick, and the file isn't taken.
    if (file && !refuseIfTooLarge(file)) return { file, player: await createFilePlayer(file.uri, onStatus) };
  } catch (error) {
    log.error(SelectionFailure, EventIds.StudioSelectFileFailed, error);
    showFailure(SelectionFailure);
  }
  return undefined;
}

async function toggle(player: FilePlayer) {
  try {
    // The status is asked of the player itself, as the one in React state may lag behind a quick
    // second press.
    const { isLoaded, isPlaying } = player.getStatus();
    if (isPlaying) player.pause();
    else if (isLoaded) await player.play();
  } catch (error) {
    log.error('Failed to toggle playback', EventIds.StudioTogglePlaybackFailed, error);
  }
}

export function useFileSelector(onFileSelected: (file?: PickedFile) => void) {
  // Reading the context directly gives undefined outside a navigator, where `useNavigation` would
  // throw; hence the optional calls on `navigation`.
  const navigation = use(NavigationContext);
  const [isPicking, setIsPicking] = useState(false);
  const [chosen, setChosen] = useState<{ file: PickedFile; player: FilePlayer }>();
  const [status, setStatus] = useState<FilePlayerStatus>();
  const player = chosen?.player;

  const isMounted = useRef(false);
  useEffect(() => {
    // Set in the effect and not only as the initial value, so that it becomes true again if React
    // runs the effect a second time.
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);

  // The one place that unloads a chosen player: the cleanup runs when another choice replaces it,
  // when `remove` clears it and on unmount.
  useEffect(() => () => player?.unload(), [player]);
  const isPlaying = status?.isPlaying;
  // What `soundAlone` returns serves as the effect's cleanup, run when playback stops or the
  // player changes.
  useEffect(() => (isPlaying ? soundAlone(() => player?.pause()) : undefined), [player, isPlaying]);
  useEffect(() => navigation?.addListener('blur', () => player?.pause()), [navigation, player]);

  async function select() {
    setIsPicking(true);
    const picked = await pickWithPreview(setStatus);
    // The new player was never put into state, so no effect would unload it; it has to happen
    // here.
    if (!isMounted.current) return picked?.player.unload();
    setIsPicking(false);
    if (!picked) return;
    setChosen(picked);
    onFileSelected(picked.file);
  }

  function remove() {
    onFileSelected(undefined);
    setChosen(undefined);
    // Else the next file would start with the last status of the player before it.
    setStatus(undefined);
  }

  return {
    isPicking,
    name: chosen?.file.name,
    status,
    select,
    remove,
    togglePlayback: () => player && toggle(player),
  };
}
