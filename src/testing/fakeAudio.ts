import type { Playback } from '#/platform/audioContext/types';

const SampleRate = 44_100;
const ClipSeconds = 30;

type Voice = { file: unknown; playback: Playback; output: FakeGain; isStopped: boolean };

class FakeGain {
  gain = {
    value: 1,
    cancelScheduledValues() {},
    setTargetAtTime(level: number) {
      this.value = level;
    },
  };
  connect() {}
  disconnect() {}
}

class FakeContext {
  sampleRate = SampleRate;
  currentTime = 0;
  state = 'suspended';
  voices: Voice[] = [];
  createGain = () => new FakeGain();
  resume = async () => void (this.state = 'running');
  suspend = async () => void (this.state = 'suspended');
  close = async () => void (this.state = 'closed');

  get running() {
    return this.voices.filter((voice) => !voice.isStopped);
  }

  /** The files that can be heard, with their levels. */
  get audible() {
    return this.running.map(({ file, output }) => [file, output.gain.value]).filter(([, level]) => level);
  }
}

// Stands in for `#/platform/audioContext`: every file is a clip of 30 seconds, and the clock moves when a test moves it.
let latest: FakeContext;

export const latestAudioContext = () => latest;

export const createAudioContext = () => (latest = new FakeContext());

export const readSound = async (file: unknown) => file;

export const decodeSound = async (_: FakeContext, file: unknown) => ({ file, duration: ClipSeconds });

export function startPlayback(context: FakeContext, playback: Playback) {
  const { buffer, output } = playback as unknown as { buffer: { file: unknown }; output: FakeGain };
  const voice = { file: buffer.file, playback, output, isStopped: false };
  context.voices.push(voice);
  return () => void (voice.isStopped = true);
}

export const ReactionFrames = 0;
export const MultitrackSampleRate = SampleRate;
export const outputLatencyOf = () => 0;

/** What each holder of the audio focus does when it is taken away. */
export const focusHolders = new Set<() => void>();

export function holdAudioFocus(onLost: () => void) {
  focusHolders.add(onLost);
  return () => void focusHolders.delete(onLost);
}
