import type { Page } from '@playwright/test';

type Recording = { left: number[]; right: number[]; pressFrames: number[] };
type Probe = {
  decodedMegabytes(): number;
  openContexts(): number;
  audibleDecibels(): number[];
  startRecording(): Promise<void>;
  recordedFrames(): number;
  stopRecording(): Recording;
};

declare const probe: Probe;

/** Runs in the page: watches what the application asks of Web Audio, and records what reaches the speakers. */
function install() {
  const buffers: WeakRef<AudioBuffer>[] = [];
  const contexts = new Set<BaseAudioContext>();
  const voices = new Map<WeakRef<AudioBufferSourceNode>, WeakRef<GainNode>>();
  const buses = new WeakMap<BaseAudioContext, GainNode>();
  const { decodeAudioData } = BaseAudioContext.prototype;
  const connect = AudioNode.prototype.connect as (this: AudioNode, ...to: unknown[]) => AudioNode;
  const busOf = (context: BaseAudioContext) =>
    buses.get(context) ?? buses.set(context, new GainNode(context)).get(context)!;
  const latestContext = () => [...contexts].at(-1)!;
  let recording: (Recording & { firstFrame?: number }) | undefined;

  BaseAudioContext.prototype.decodeAudioData = async function (bytes) {
    contexts.add(this);
    const buffer = await decodeAudioData.call(this, bytes);
    buffers.push(new WeakRef(buffer));
    return buffer;
  };
  AudioNode.prototype.connect = function (this: AudioNode, to: unknown, ...rest: unknown[]) {
    if (to instanceof AudioDestinationNode) connect.call(this, busOf(this.context));
    if (this instanceof AudioBufferSourceNode) {
      const source = new WeakRef(this);
      voices.set(source, new WeakRef(to as GainNode));
      this.addEventListener('ended', () => voices.delete(source));
    }
    return connect.call(this, to, ...rest);
  } as typeof AudioNode.prototype.connect;

  addEventListener(
    'click',
    () => recording?.pressFrames.push(latestContext().currentTime * latestContext().sampleRate),
    true,
  );

  const Recorder = `registerProcessor('recorder', class extends AudioWorkletProcessor {
    process([channels]) { this.port.postMessage([currentFrame, ...channels]); return true; }
  })`;
  const Silence = new Float32Array(128);

  function decibelsOf(buffer: AudioBuffer, gain: number) {
    const samples = buffer.getChannelData(0);
    let energy = 0;
    for (let at = 0; at < samples.length; at++) energy += samples[at]! ** 2;
    return 10 * Math.log10((gain ** 2 * energy) / samples.length);
  }

  const made: Probe = {
    decodedMegabytes: () =>
      buffers
        .flatMap((each) => each.deref() ?? [])
        .reduce((sum, { length, numberOfChannels }) => sum + length * numberOfChannels * 4, 0) / 1e6,
    openContexts: () => [...contexts].filter(({ state }) => state !== 'closed').length,
    audibleDecibels: () =>
      [...voices].flatMap(([source, output]) => {
        const buffer = source.deref()?.buffer;
        const gain = output.deref()?.gain.value ?? 0;
        return buffer && gain > 1e-3 ? [decibelsOf(buffer, gain)] : [];
      }),
    async startRecording() {
      const context = latestContext();
      await context.audioWorklet.addModule(
        URL.createObjectURL(new Blob([Recorder], { type: 'text/javascript' })),
      );
      const recorder = new AudioWorkletNode(context, 'recorder', { numberOfOutputs: 0 });
      recording = { left: [], right: [], pressFrames: [] };
      recorder.port.onmessage = ({
        data: [frame, left = Silence, right = left],
      }: MessageEvent<[number, Float32Array?, Float32Array?]>) => {
        if (!recording) return;
        // The frame that a worklet is told can lag behind, most of all at its start.
        recording.firstFrame = Math.max(recording.firstFrame ?? 0, frame - recording.left.length);
        recording.left.push(...left);
        recording.right.push(...right);
      };
      connect.call(busOf(context), recorder);
    },
    recordedFrames: () => recording?.left.length ?? 0,
    stopRecording() {
      const { left, right, pressFrames, firstFrame = 0 } = recording!;
      recording = undefined;
      return { left, right, pressFrames: pressFrames.map((frame) => Math.round(frame - firstFrame)) };
    },
  };
  Object.assign(window, { probe: made });
}

/** Call before the page opens. */
export async function installProbe(page: Page) {
  await page.addInitScript(install);
  return {
    /** What is still held after a garbage collection. */
    async held() {
      await page.requestGC();
      return page.evaluate(() => ({ megabytes: probe.decodedMegabytes(), contexts: probe.openContexts() }));
    },
    /** The level of each sound that can be heard, over its whole length. */
    audibleDecibels: () => page.evaluate(() => probe.audibleDecibels()),
    startRecording: () => page.evaluate(() => probe.startRecording()),
    async recordFrames(count: number) {
      const target = count + (await page.evaluate(() => probe.recordedFrames()));
      await page.waitForFunction((frames) => probe.recordedFrames() >= frames, target);
    },
    // As text, which crosses over many times faster than a long list of numbers.
    stopRecording: async () =>
      JSON.parse(await page.evaluate(() => JSON.stringify(probe.stopRecording()))) as Recording,
  };
}
