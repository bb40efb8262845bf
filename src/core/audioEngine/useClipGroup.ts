/*
 * Creates one clip group when the view mounts, hands it to the caller's `load`, and publishes it
 * as `clips` once that promise resolves. The mount effect's abort signal drives the teardown and
 * closes the group, whether or not loading has finished. The callback given to the group updates
 * `isPlaying` and the progress, and a timer moves the progress on between those calls while the
 * clips play.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { ClipGroup } from './ClipGroup';

const ProgressIntervalMs = 100;

type Options<Key extends string> = {
  leader: Key;
  /** Adds the clips, once. The signal fires when the view goes. */
  load: (group: ClipGroup<Key>, signal: AbortSignal) => Promise<unknown>;
  /** Gets the clips that did load, which are then freed. Not called once the view has gone. */
  onLoadError?: (error: unknown, loadedKeys: Key[]) => void;
  onAbort?: () => void;
  onUnloaded?: (loadedKeys: Key[]) => void;
  onUnloadError: (error: unknown, loadedKeys: Key[]) => void;
};

/** Clips that live as long as the calling view. `clips` is there once all of them have loaded. */
export function useClipGroup<Key extends string>(options: Options<Key>) {
  const [loaded, setLoaded] = useState<{ clips?: ClipGroup<Key>; durationSeconds: number }>();
  const [isPlaying, setIsPlaying] = useState(false);
  const playbackProgress = useSharedValue(0);
  const clips = loaded?.clips;
  const current = useRef<ClipGroup<Key>>(undefined);

  // A group whose duration is still 0 shows as 0 instead of dividing by it.
  const showPosition = useEffectEvent(({ position, duration }: ClipGroup<Key>) =>
    playbackProgress.set(duration ? position / duration : 0),
  );

  const open = useEffectEvent((signal: AbortSignal) => {
    const group: ClipGroup<Key> = new ClipGroup(options.leader, () => {
      setIsPlaying(group.isPlaying);
      showPosition(group);
    });
    current.current = group;
    function unloadSounds() {
      // A failed load calls this function directly, so the listener has to go, or the later
      // unmount would close the group a second time.
      signal.removeEventListener('abort', unloadSounds);
      group.close().then(
        () => options.onUnloaded?.(group.loadedKeys),
        (error: unknown) => options.onUnloadError(error, group.loadedKeys),
      );
    }
    signal.addEventListener('abort', unloadSounds);
    options.load(group, signal).then(
      () =>
        signal.aborted ? options.onAbort?.() : setLoaded({ clips: group, durationSeconds: group.duration }),
      (error: unknown) => {
        // The abort has already started the unloading, so the only thing left is to tell the
        // caller.
        if (signal.aborted) return options.onAbort?.();
        options.onLoadError?.(error, group.loadedKeys);
        // Ends `isLoading` while `clips` stays undefined, which is how a caller can tell a failed
        // load from a running one.
        setLoaded({ durationSeconds: 0 });
        unloadSounds();
      },
    );
  });

  useEffect(() => {
    const life = new AbortController();
    open(life.signal);
    return () => life.abort();
  }, []);

  useEffect(() => {
    if (!clips || !isPlaying) return undefined;
    const timer = setInterval(() => showPosition(clips), ProgressIntervalMs);
    return () => clearInterval(timer);
  }, [clips, isPlaying]);

  return {
    clips,
    // Read through the ref, so that it also answers while `clips` is still undefined.
    getLoadedKeys: () => current.current?.loadedKeys ?? [],
    isLoading: !loaded,
    isPlaying,
    durationSeconds: loaded?.durationSeconds ?? 0,
    playbackProgress,
  };
}
