import { AudioManager } from 'react-native-audio-api';
import type { WebAudio } from './types';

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
