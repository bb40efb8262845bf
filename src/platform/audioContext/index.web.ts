import { Asset } from 'expo-asset';
import { fileAt } from '#/platform/files';
import { MultitrackSampleRates } from './sampleRates';
import type { AudioContext, SoundFile, WebAudio } from './types';

// The phone's library follows the standard, so its types describe the browser's own context as well.
export const createAudioContext: WebAudio['createAudioContext'] = (sampleRate) =>
  new globalThis.AudioContext({ sampleRate }) as unknown as AudioContext;

async function readBundledFile(file: number | string) {
  const response = await fetch(Asset.fromModule(file).uri);
  if (!response.ok) throw new Error(`A bundled sound was answered with status ${response.status}`);
  return response.arrayBuffer();
}

async function bytesOf(file: SoundFile) {
  if (file instanceof ArrayBuffer) return file;
  return typeof file === 'object' ? (await fileAt(file.storedAt)).arrayBuffer() : readBundledFile(file);
}

export const readSound: WebAudio['readSound'] = bytesOf;

export const decodeSound: WebAudio['decodeSound'] = async (context, file) =>
  context.decodeAudioData(await bytesOf(file));

export const startPlayback: WebAudio['startPlayback'] = (
  context,
  { buffer, output, fromFrame, atFrame, onEnded },
) => {
  const source = context.createBufferSource();
  source.buffer = buffer;
  source.connect(output);
  source.start(atFrame / context.sampleRate, fromFrame / context.sampleRate);

  const events = source as unknown as AudioScheduledSourceNode;
  events.onended = onEnded ?? null;
  return (stopTime) => {
    events.onended = null;
    source.stop(stopTime);
  };
};

export const holdAudioFocus: WebAudio['holdAudioFocus'] = () => () => {};

/** A browser moves a change that comes too late to the present. */
export const ReactionFrames: WebAudio['ReactionFrames'] = 0;

export const outputLatencyOf: WebAudio['outputLatencyOf'] = (context) =>
  (context as unknown as globalThis.AudioContext).outputLatency || 0;

export const MultitrackSampleRate: WebAudio['MultitrackSampleRate'] = MultitrackSampleRates.browser;
