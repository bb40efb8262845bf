/*
 * Keeps the queue in script and plays it through one `Deck`, which knows only the active track.
 * Commands change the queue or the deck and then report, while the deck's own events come back
 * through `report`, `advance` and the failure signal. Each status is put together afresh from the
 * deck, so position and state are not stored here a second time.
 */
import { Deck } from './Deck';
import { RepeatMode } from './types';
import type { BackgroundPlayer, PlaybackFailure, PlaybackStatus, QueueTrack } from './types';

function createSignal<Value>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    emit: (value: Value) => listeners.forEach((listener) => listener(value)),
    on(listener: (value: Value) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** The queue that the phone keeps natively, over one audio element. */
export function createElementPlayer(
  element: HTMLAudioElement,
  show: (status: PlaybackStatus, track?: QueueTrack) => void,
): Omit<BackgroundPlayer, 'registerService' | 'headStartMs'> {
  let queueId = 0;
  let tracks: QueueTrack[] = [];
  let active: QueueTrack | undefined;
  let repeatMode: RepeatMode = RepeatMode.Off;
  const statuses = createSignal<PlaybackStatus>();
  const failures = createSignal<PlaybackFailure>();
  const deck = new Deck(element, {
    onChange: report,
    onEnd: advance,
    onFailure: (message) => failures.emit({ status: status(), message }),
  });

  function status(): PlaybackStatus {
    const { state, position, duration } = deck;
    return { queueId, trackId: active?.id ?? null, state, position, duration, repeatMode };
  }

  function report() {
    show(status(), active);
    statuses.emit(status());
  }

  function activate(track: QueueTrack | undefined, position?: number, shouldPlay?: boolean) {
    active = track;
    if (track) deck.load(track.url, position, shouldPlay);
    else deck.unload();
  }

  const activeIndex = () => tracks.findIndex(({ id }) => id === active?.id);

  // With three tracks in `Queue` mode, a step on from index 2 gives 3 % 3 = 0, and a step back
  // from 0 gives -1, which `at` reads as the last track. In the other modes both give undefined,
  // and `skip` then does nothing.
  function neighbour(step: 1 | -1) {
    const index = activeIndex() + step;
    return repeatMode === RepeatMode.Queue ? tracks.at(index % tracks.length) : tracks[index];
  }

  function skip(step: 1 | -1) {
    const track = neighbour(step);
    if (track) activate(track);
  }

  // In `Track` mode `play` is enough, since an element that has ended starts over from the
  // beginning. When no track follows, `pause` clears the deck's wish to play, and only then does
  // its state become `ended`.
  function advance() {
    if (repeatMode === RepeatMode.Track) deck.play();
    else if (neighbour(1)) skip(1);
    else deck.pause();
  }

  const command =
    <Args extends unknown[]>(run: (...args: Args) => unknown) =>
    async (...args: Args) => {
      // This runs within the call itself, before any waiting, which keeps commands in the order
      // given. If it throws, the promise is rejected and no report goes out.
      run(...args);
      report();
    };

  return {
    setup: async () => {},
    setQueue: command((request) => {
      ({ queueId, tracks } = request);
      activate(tracks[request.startIndex], request.position, request.shouldPlay);
    }),
    add: command((more) => (tracks = [...tracks, ...more])),
    remove: command((ids) => {
      const stays = ({ id }: QueueTrack) => !ids.includes(id);
      // Must come before the filter, while the active index still fits the list. With B active in
      // A, B, C, D, removing B and C gives D. If B stays, it is its own successor and is not
      // loaded again.
      const successor = tracks.slice(activeIndex()).find(stays);
      tracks = tracks.filter(stays);
      if (successor?.id !== active?.id) activate(successor);
    }),
    replace: command((track) => {
      tracks = tracks.map((each) => (each.id === track.id ? track : each));
      // Without `shouldPlay` the deck keeps its present wish, so a paused track stays paused after
      // the swap.
      if (track.id === active?.id) activate(track, deck.position);
    }),
    skipToNext: command(() => skip(1)),
    skipToPrevious: command(() => skip(-1)),
    play: command(() => deck.play()),
    pause: command(() => deck.pause()),
    seekTo: command((position) => deck.seekTo(position)),
    setRepeatMode: command((mode) => (repeatMode = mode)),
    reset: command(() => {
      tracks = [];
      repeatMode = RepeatMode.Off;
      activate(undefined);
    }),
    getStatus: async () => status(),
    onStatus: statuses.on,
    onFailure: failures.on,
  };
}
