import { delayPromise } from '#/foundation/async';
import { createAudioContext, decodeSound, holdAudioFocus } from '#/platform/audioContext';
import type { AudioBuffer, SoundFile } from '#/platform/audioContext/types';
import { SilentAfterMs, startRun, type Run } from './run';

const SampleRate = 44_100;

/** Gives a function that runs jobs one after the other. A failed job doesn't hold up the next. */
function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(job: () => Promise<Result>) => {
    const result = last.then(job);
    last = result.catch(() => undefined);
    return result;
  };
}

/** Versions of one recording that play in step to the sample, one of them audible. */
export class ClipGroup<Key extends string> {
  isPlaying = false;
  /** The clips that were decoded, for reports. It stays as it is when they are freed. */
  readonly loadedKeys: Key[] = [];
  private readonly context = createAudioContext(SampleRate);
  private readonly buffers = new Map<Key, AudioBuffer>();
  private readonly inDecodingOrder = createQueue();
  private readonly inDeviceOrder = createQueue();
  private audible?: { key: Key; level: number };
  private run?: Run;
  private restingPosition = 0;
  private restTimer?: ReturnType<typeof setTimeout>;
  private releaseFocus?: () => void;
  private isClosed = false;

  /** `leader` gives the duration. `onChange` is told when playing starts or stops and when the position jumps. */
  constructor(
    private readonly leader: Key,
    private readonly onChange: () => void,
  ) {}

  get duration() {
    return this.buffers.get(this.leader)?.duration ?? 0;
  }

  get position() {
    return Math.min(this.run?.position() ?? this.restingPosition, this.duration);
  }

  /** Decodes one file at a time, since each needs up to three times its decoded size for a moment. */
  add(key: Key, file: SoundFile) {
    return this.inDecodingOrder(async () => {
      if (this.isClosed) return;
      const buffer = await decodeSound(this.context, file);
      if (this.isClosed) return;
      this.buffers.set(key, buffer);
      this.loadedKeys.push(key);
    });
  }

  listenTo(key: Key, level = 1) {
    if (this.audible?.key === key && this.audible.level === level) return;
    this.audible = { key, level };
    this.run?.applyLevels();
  }

  async play() {
    if (this.isPlaying || this.isClosed) return;
    this.setPlaying(true);
    try {
      await this.inDeviceOrder(() => this.context.resume());
      // A pause may have come while the device was starting.
      if (this.isPlaying && !this.run) this.startAt(this.restingPosition);
    } catch (error) {
      this.setPlaying(false);
      throw error;
    }
  }

  pause() {
    if (this.isPlaying) this.restAt(this.position);
  }

  seek(seconds: number) {
    const position = Math.max(seconds, 0);
    if (position >= this.duration) return this.restAt(0);
    if (this.run) this.startAt(position);
    else this.restingPosition = position;
    this.onChange();
  }

  /** Silences the clips and frees them and the device, for good. */
  async close() {
    if (this.isClosed) return;
    this.isClosed = true;
    const wasSounding = !!this.run;
    this.pause();
    this.buffers.clear();
    if (wasSounding) await delayPromise(SilentAfterMs);
    await this.inDeviceOrder(() => this.context.close());
  }

  private startAt(fromSeconds: number) {
    const next = startRun(this.context, {
      buffers: this.buffers,
      leader: this.leader,
      fromSeconds,
      levelOf: (key) => (key === this.audible?.key ? this.audible.level : 0),
      onEnded: () => this.restAt(0),
    });
    this.run?.stop();
    this.run = next;
  }

  private restAt(position: number) {
    this.run?.stop();
    this.run = undefined;
    this.restingPosition = position;
    this.setPlaying(false);
    clearTimeout(this.restTimer);
    this.restTimer = setTimeout(() => this.restDevice(), SilentAfterMs);
  }

  /** An output that runs without sound costs battery and nothing else, so a refusal isn't worth telling. */
  private restDevice() {
    this.inDeviceOrder(async () => {
      if (!this.isPlaying && !this.isClosed) await this.context.suspend();
    }).catch(() => undefined);
  }

  private setPlaying(isPlaying: boolean) {
    this.isPlaying = isPlaying;
    this.releaseFocus?.();
    this.releaseFocus = isPlaying ? holdAudioFocus(() => this.pause()) : undefined;
    this.onChange();
  }
}
