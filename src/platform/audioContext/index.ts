import { AudioContext, AudioManager } from 'react-native-audio-api';
import { MultitrackSampleRates } from './sampleRates';
import type { WebAudio } from './types';

export { playInPieces as startPlayback } from './playInPieces';

export const createAudioContext: WebAudio['createAudioContext'] = (sampleRate) =>
  new AudioContext({ sampleRate });

export const readSound: WebAudio['readSound'] = async (file) => file;

export const decodeSound: WebAudio['decodeSound'] = (context, file) =>
  context.decodeAudioData(typeof file === 'object' && 'storedAt' in file ? file.storedAt : file);

/** The library joins a late glide in its middle, which clicks. Two render quanta ahead it is never late. */
export const ReactionFrames: WebAudio['ReactionFrames'] = 256;

/** The library has one focus for the whole application, so it is given up only with its last holder. */
let holders = 0;

export const holdAudioFocus: WebAudio['holdAudioFocus'] = (onLost) => {
  const interruptions = AudioManager.addSystemEventListener('interruption', ({ type }) => {
    if (type === 'began') onLost();
  });
  // Despite its name, this is what asks Android for the focus.
  AudioManager.observeAudioInterruptions('gain');
  holders++;
  return () => {
    interruptions.remove();
    if (--holders === 0) AudioManager.observeAudioInterruptions(false);
  };
};

export const outputLatencyOf: WebAudio['outputLatencyOf'] = () => 0;

export const MultitrackSampleRate: WebAudio['MultitrackSampleRate'] = MultitrackSampleRates.phone;
