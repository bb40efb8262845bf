import { inputBoxPlaceholder, inputBoxRegExps } from './albumAddress';

test.each([
  [inputBoxPlaceholder.replace('Ex: ', ''), true],
  ['http://open.spotify.com/album/1?si=2', true],
  ['https://music.apple.com/de/album/open-roads/1', true],
  ['https://itunes.apple.com/us/album/1', true],
  ['https://open.spotify.com/album/', false],
  ['https://open.spotify.com/track/1', false],
  [' https://open.spotify.com/album/1', false],
  ['https://open.spotify.com.example.com/album/1', false],
  ['https://openXspotify.com/album/1', false],
  ['https://music.apple.com/DE/album/1', false],
  ['https://music.apple.com/album/1', false],
])('%s is an album in a store: %s', (address, isValid) => {
  expect(inputBoxRegExps.some((pattern) => pattern.test(address))).toBe(isValid);
});
