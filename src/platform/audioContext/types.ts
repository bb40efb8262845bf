import type { AudioBuffer, AudioContext, AudioNode, GainNode } from 'react-native-audio-api';

export type { AudioBuffer, AudioContext, GainNode };

/** The bytes of a WAV, MP3 or FLAC file, its address on the device, or a file of the application as its import gives it. */
export type SoundFile = ArrayBuffer | { storedAt: string } | number;

export type Playback = {
  buffer: AudioBuffer;
  output: AudioNode;
  /** The first frame of `buffer` to play, and the frame of the context's clock at which it sounds. */
  fromFrame: number;
  atFrame: number;
  /** Called when the buffer has played to its end, not after a stop. */
  onEnded?: () => void;
};

export type WebAudio = {
  createAudioContext(sampleRate: number): AudioContext;
  /** Does what decoding would begin with. On the phone that is nothing: there the decoder opens files itself. */
  readSound(file: SoundFile): Promise<SoundFile>;
  decodeSound(context: AudioContext, file: SoundFile): Promise<AudioBuffer>;
  /** Gives the function that stops the playback, at a time of the context's clock. */
  startPlayback(context: AudioContext, playback: Playback): (stopTime: number) => void;
  /** Asks other applications to be silent. `onLost` is told of a call or another player. Gives the release. */
  holdAudioFocus(onLost: () => void): () => void;
  /** How far ahead a change of level must be scheduled to be heard from its beginning. */
  ReactionFrames: number;
  /** Seconds from the context's clock to the ear, as far as the platform tells. */
  outputLatencyOf(context: AudioContext): number;
  /** The rate at which several whole songs fit into memory together. */
  MultitrackSampleRate: number;
};
