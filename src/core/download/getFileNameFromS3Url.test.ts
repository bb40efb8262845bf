import { getFileNameFromS3Url, isFileOf } from './getFileNameFromS3Url';

const addressWith = (disposition: string) =>
  `https://storage/key?${new URLSearchParams({ 'response-content-disposition': disposition })}`;

test.each([
  ['My%20Song%3F.wav', 'My Song.wav'],
  ['..%2F..%5Cout%3A%2A%7C%22%3C%3E%23.wav', '....out.wav'],
  ['100% broken.wav', '100 broken.wav'],
  [`${encodeURIComponent('歌'.repeat(255))}.flac`, `${'歌'.repeat(83)}.flac`],
])('case %#: the name is decoded, cleaned and short enough for a disk', (encoded, name) => {
  expect(getFileNameFromS3Url(addressWith(`attachment; filename*=UTF-8''${encoded}`))).toBe(name);
});

test.each(['https://storage/key', addressWith('attachment'), addressWith("filename*=UTF-8''")])(
  '%s names no file',
  (url) => expect(() => getFileNameFromS3Url(url)).toThrow('s3Url name param is not defined: "'),
);

test.each<[string, string, boolean]>([
  ['Song v1.2', 'Song v1.2.wav', true],
  ['Take.mp3', 'Take.mp3', true],
  ['歌'.repeat(255), `${'歌'.repeat(83)}.flac`, true],
  ['Song', 'Song v1.2.wav', false],
])('whether an item %s has the file %s: %s', (itemName, fileName, isItsOwn) => {
  expect(isFileOf(itemName, fileName)).toBe(isItsOwn);
});
