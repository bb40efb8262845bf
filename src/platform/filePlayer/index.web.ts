import type { CreateFilePlayer, FilePlayer } from './types';

export const createFilePlayer: CreateFilePlayer = (uri, onStatus) =>
  new Promise((resolve, reject) => {
    const element = new Audio(uri);
    const life = new AbortController();
    const on = (event: string, listener: () => void) =>
      element.addEventListener(event, listener, { signal: life.signal });

    const player: FilePlayer = {
      getStatus: () => ({
        isLoaded: element.readyState >= element.HAVE_METADATA,
        isBuffering: !element.paused && element.readyState < element.HAVE_FUTURE_DATA,
        isPlaying: !element.paused,
      }),
      play: () => element.play(),
      pause: () => element.pause(),
      unload() {
        life.abort();
        element.removeAttribute('src');
        element.load();
      },
    };

    for (const event of ['loadedmetadata', 'play', 'playing', 'waiting', 'pause'])
      on(event, () => onStatus(player.getStatus()));
    on('loadedmetadata', () => resolve(player));
    on('error', () => reject(new Error(element.error?.message || 'The file could not be loaded')));
  });
