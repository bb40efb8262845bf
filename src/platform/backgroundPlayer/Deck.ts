import type { PlaybackStatus } from './types';

const HaveMetadata = 1;
const HaveFutureData = 3;
/** A seek to the very end would count as having played the track through. */
const EndMarginSeconds = 0.05;

type Listener = { onChange(): void; onEnd(): void; onFailure(message: string): void };

/** One track at a time on an audio element. It remembers whether it should play, across tracks and failures. */
export class Deck {
  private url: string | undefined;
  private shouldPlay = false;
  private hasFailed = false;
  /** Where the track stands while the element cannot tell: before it has loaded, and after a failure. */
  private heldPosition: number | undefined;

  constructor(
    private readonly element: HTMLAudioElement,
    private readonly listener: Listener,
  ) {
    element.preload = 'auto';
    element.addEventListener('loadedmetadata', () => {
      this.seekTo(this.heldPosition ?? 0);
      // The sound is a few steps away, and a redraw between them would hold it up. It reports when it is there.
      if (!this.shouldPlay) listener.onChange();
    });
    element.addEventListener('error', () => this.fail());
    element.addEventListener('ended', () => element.ended && listener.onEnd());
    // The browser pauses by itself, for one when headphones are pulled.
    element.addEventListener('pause', () => {
      if (element.paused && !element.ended && !element.error) this.shouldPlay = false;
    });
    for (const name of ['playing', 'waiting', 'seeked', 'pause', 'ended', 'error'])
      element.addEventListener(name, listener.onChange);
  }

  get position() {
    return this.heldPosition ?? this.element.currentTime;
  }

  get duration() {
    return Number.isFinite(this.element.duration) ? this.element.duration : 0;
  }

  get state(): PlaybackStatus['state'] {
    const { ended, paused, readyState } = this.element;
    if (this.url === undefined) return 'none';
    if (this.hasFailed) return 'error';
    if (!this.shouldPlay) return ended ? 'ended' : 'paused';
    return !paused && (readyState >= HaveFutureData || this.isJumpingWithinLoaded) ? 'playing' : 'loading';
  }

  /** Such a jump is over in a moment; a spinner for it would only flicker. Any other waits for the network. */
  private get isJumpingWithinLoaded() {
    const { seeking, buffered, currentTime } = this.element;
    const holdsTarget = (range: number) =>
      buffered.start(range) <= currentTime && currentTime <= buffered.end(range);
    return seeking && Array.from({ length: buffered.length }, (_, range) => range).some(holdsTarget);
  }

  load(url: string, position = 0, shouldPlay = this.shouldPlay) {
    this.url = url;
    this.hasFailed = false;
    this.heldPosition = position;
    this.shouldPlay = shouldPlay;
    this.element.src = url;
    if (shouldPlay) this.play();
  }

  unload() {
    this.pause();
    this.url = this.heldPosition = undefined;
    this.element.removeAttribute('src');
    this.element.load();
  }

  play() {
    if (this.url === undefined) return;
    if (this.hasFailed) return this.load(this.url, this.position, true);
    this.shouldPlay = true;
    this.element.play().catch((error: Error) => {
      // Other refusals mean that a later command took over, or come as the element's error event too.
      if (error.name !== 'NotAllowedError') return;
      this.shouldPlay = false;
      this.listener.onChange();
    });
  }

  pause() {
    this.shouldPlay = false;
    this.element.pause();
  }

  seekTo(position: number) {
    const target = Math.max(0, Math.min(position, (this.duration || Infinity) - EndMarginSeconds));
    const canMove = this.element.readyState >= HaveMetadata && !this.hasFailed;
    this.heldPosition = canMove ? undefined : target;
    if (canMove && target !== this.element.currentTime) this.element.currentTime = target;
  }

  private fail() {
    const { error } = this.element;
    if (!error || this.url === undefined) return;
    this.heldPosition = this.position;
    this.hasFailed = true;
    this.element.pause();
    this.listener.onFailure(error.message || `Media error ${error.code}`);
  }
}
