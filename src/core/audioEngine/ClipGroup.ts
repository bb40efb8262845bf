import { createQueue, delayPromise } from '#/foundation/async';
import { soundAlone } from '#/foundation/sound';
import { createAudioContext, decodeSound, holdAudioFocus, readSound } from '#/platform/audioContext';
import type { AudioBuffer, AudioContext, SoundFile } from '#/platform/audioContext/types';
import { SilentAfterMs, startRun, type Run } from './run';

type Options = {
  sampleRate?: number;
  /** The position stays at the end until the next play. Otherwise it returns to the beginning at once. */
  staysAtEnd?: boolean;
};

/** Recordings that play in step to the sample, each at a level of its own. */
export class ClipGroup<Key extends string> {
  isPlaying = false;
  /** The clips that were decoded, for reports. It stays as it is when they are freed. */
  readonly loadedKeys: Key[] = [];
  private context: AudioContext;
  private readonly buffers = new Map<Key, AudioBuffer>();
  private readonly inReadingOrder = createQueue();
  private decoding: Promise<unknown> = Promise.resolve();
  private readonly inDeviceOrder = createQueue();
  private levels: ReadonlyMap<Key, number> = new Map();
  private longestKey?: Key;
  private run?: Run;
  private restingPosition = 0;
  private restTimer?: ReturnType<typeof setTimeout>;
  private endTurn?: () => void;
  private releaseFocus?: () => void;
  private isClosed = false;

  /**
   * `leader` gives the duration; without one the longest clip does.
   * `onChange` is told when playing starts or stops and when the position jumps.
   */
  constructor(
    private readonly leader: Key | undefined,
    private readonly onChange: () => void,
    private readonly options: Options = {},
  ) {
    this.context = this.openDevice();
  }

  get duration() {
    return this.bufferOf(this.leadingKey)?.duration ?? 0;
  }

  get position() {
    return Math.min(this.run?.position() ?? this.restingPosition, this.duration);
  }

  bufferOf(key: Key | undefined) {
    return key === undefined ? undefined : this.buffers.get(key);
  }

  /**
   * Decodes one file at a time, since each needs up to three times its decoded size for a moment. Meanwhile the next
   * one is read, and no further.
   */
  async add(key: Key, file: SoundFile) {
    const { decoding } = await this.inReadingOrder(async () => {
      const sound = this.isClosed ? file : await readSound(file);
      await this.decoding.catch(() => undefined);
      this.decoding = this.decode(key, sound);
      return { decoding: this.decoding };
    });
    await decoding;
  }

  listenTo(key: Key, level = 1) {
    if (this.levels.size !== 1 || this.levels.get(key) !== level) this.setLevels(new Map([[key, level]]));
  }

  /** A clip that isn't named is silent. */
  setLevels(levels: ReadonlyMap<Key, number>) {
    this.levels = levels;
    this.run?.applyLevels();
  }

  async play() {
    if (this.isPlaying || this.isClosed) return;
    if (this.restingPosition >= this.duration) this.restingPosition = 0;
    this.setPlaying(true);
    try {
      await this.inDeviceOrder(() => this.startDevice());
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
    if (position >= this.duration) return this.end();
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

  private openDevice() {
    return createAudioContext(this.options.sampleRate ?? 44_100);
  }

  /** An output that Android has ended, as when its sound service restarts, never starts again. The clips fit any. */
  private async startDevice() {
    try {
      await this.context.resume();
    } catch {
      await this.context.close().catch(() => undefined);
      this.context = this.openDevice();
      await this.context.resume();
    }
  }

  private async decode(key: Key, sound: SoundFile) {
    if (this.isClosed) return;
    const buffer = await decodeSound(this.context, sound);
    if (this.isClosed) return;
    this.buffers.set(key, buffer);
    this.loadedKeys.push(key);
    if (buffer.duration > (this.bufferOf(this.longestKey)?.duration ?? -1)) this.longestKey = key;
    if (this.run) this.startAt(this.position);
  }

  private get leadingKey() {
    return this.leader ?? this.longestKey;
  }

  private end() {
    this.restAt(this.options.staysAtEnd ? this.duration : 0);
  }

  private startAt(fromSeconds: number) {
    const next = startRun(this.context, {
      buffers: this.buffers,
      leader: this.leadingKey,
      fromSeconds,
      levelOf: (key) => this.levels.get(key) ?? 0,
      onEnded: () => this.end(),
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
    this.endTurn?.();
    this.endTurn = isPlaying ? soundAlone(() => this.pause()) : undefined;
    this.releaseFocus?.();
    this.releaseFocus = isPlaying ? holdAudioFocus(() => this.pause()) : undefined;
    this.onChange();
  }
}
