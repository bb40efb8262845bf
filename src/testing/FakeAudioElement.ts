/**
 * Imitates a browser's audio element without sound or a running clock. Setting a source starts a
 * load that finishes in a microtask, and events follow in microtasks of their own. A load counter
 * ties both to the source they belong to, so nothing from an earlier source reaches the listeners
 * after a new one is set.
 */
export const FakeTrackSeconds = 30;

/** As much of an audio element as the player uses. Its events come later than their cause, as in a browser. */
export class FakeAudioElement {
  currentTime = 0;
  duration = NaN;
  readyState = 0;
  paused = true;
  seeking = false;
  error: { message: string } | null = null;
  /** Addresses that fail to load. */
  readonly refused = new Set<string>();
  private url: string | undefined;
  private loads = 0;
  private readonly listeners: [string, () => void][] = [];

  /** The address that can be heard now. */
  get sounding() {
    return !this.paused && this.readyState > 0 && !this.error ? this.url : undefined;
  }

  get ended() {
    // False until the metadata is there, since a comparison with NaN is false.
    return this.currentTime >= this.duration;
  }

  set src(url: string) {
    this.url = url;
    this.load();
  }

  addEventListener(name: string, listener: () => void) {
    this.listeners.push([name, listener]);
  }

  removeAttribute() {
    this.url = undefined;
  }

  load() {
    const load = ++this.loads;
    Object.assign(this, { currentTime: 0, duration: NaN, readyState: 0, paused: true, error: null });
    void Promise.resolve().then(() => {
      // A newer load or a removed address ends this one without an event.
      if (load !== this.loads || this.url === undefined) return;
      if (this.refused.has(this.url)) return this.fail();
      Object.assign(this, { duration: FakeTrackSeconds, readyState: 4 });
      // If play was called while loading, its playing event is sent now, because play itself fired
      // nothing.
      this.fire('loadedmetadata', ...(this.paused ? [] : ['playing']));
    });
  }

  async play() {
    if (this.ended) this.currentTime = 0;
    this.paused = false;
    if (this.sounding) this.fire('playing');
  }

  pause() {
    if (!this.paused) this.fire('pause');
    this.paused = true;
  }

  playToEnd() {
    if (!this.sounding) return;
    Object.assign(this, { currentTime: this.duration, paused: true });
    this.fire('pause', 'ended');
  }

  fail() {
    this.error = { message: 'No supported source' };
    this.fire('error');
  }

  private fire(...names: string[]) {
    const load = this.loads;
    void Promise.resolve().then(() => {
      // The load is compared before each call, so a listener that sets a new source on pause also
      // stops the ended that would follow.
      for (const name of names)
        for (const [own, listener] of this.listeners) if (own === name && load === this.loads) listener();
    });
  }
}
