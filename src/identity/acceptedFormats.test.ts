import {
  isAudioFileTypeAcceptedForMastering,
  isFileTypeAccepted,
  removeFileExtension,
} from './acceptedFormats';

test.each([
  ['Mix.WAV', true, true, 'Mix'],
  ['song.final.mp4', true, true, 'song.final'],
  ['clip.mov', true, false, 'clip'],
  ['wav', true, true, 'wav'],
  ['.wav', true, true, ''],
  ['track.', false, false, 'track.'],
  ['demo.old/mix', false, false, 'demo.old/mix'],
])('%s', (name, ...expected) => {
  expect([
    isFileTypeAccepted(name),
    isAudioFileTypeAcceptedForMastering(name),
    removeFileExtension(name),
  ]).toEqual(expected);
});
