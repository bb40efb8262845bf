import { sceneForEachTest } from '../../testing/member';
import { decibels, fetchBytes, fetchSamples, meanLevel, strengthMeter } from '../../testing/sounds';
import { pitchOf } from './tones';

const scene = sceneForEachTest();

const itemOf = async (id: string) =>
  (await scene.alex.ask(`{ assetById(assetId: "${id}") { audioStream { urlMp3 } waveform { current } } }`))
    .assetById;
const streamOf = async (id = 'track-1') => (await itemOf(id)).audioStream!.urlMp3!;
const statusOf = async (url: string) => (await fetch(url, { headers: { range: 'bytes=0-3' } })).status;

test('a stream address stays the same, serves ranges, and opens nothing else and not for ever', async () => {
  const url = await streamOf();
  expect(await streamOf()).toBe(url);
  expect(await (await fetch(url, { headers: { range: 'bytes=8-11' } })).text()).toBe('WAVE');
  const forged = [
    url.replace('tone-1', 'tone-2'),
    url.replace('expires=', 'expires=9'),
    `${url}&response-content-disposition=x`,
  ];
  expect(await Promise.all(forged.map(statusOf))).toEqual([403, 403, 403]);

  scene.control.expireAddresses();
  expect([await statusOf(url), await statusOf(await streamOf())]).toEqual([403, 206]);
  scene.control.configure({ addressLifeSeconds: -1 });
  expect(await statusOf(await streamOf())).toBe(403);
});

test('a download address carries the name, encoded twice', async () => {
  scene.control.changeItem({ id: 'track-1', name: "Été's 100% 歌+\n" });
  const { downloadLink } = (
    await scene.alex.ask('{ audioFileDownloadUrl(audioId: "track-1") { downloadLink } }')
  ).audioFileDownloadUrl;
  const disposition = new URL(downloadLink!).searchParams.get('response-content-disposition')!;
  expect(decodeURIComponent(disposition.split("filename*=UTF-8''")[1]!)).toBe("Été's 100% 歌+\n.wav");
  expect((await fetch(downloadLink!)).headers.get('content-disposition')).toBe(disposition);
});

test('a download can break off, hide its length, and stand still until it is let go', async () => {
  const { control } = scene;
  const url = await streamOf();
  const whole = await fetchBytes(url);
  control.disturbTransfers({ direction: 'download', breakAfterBytes: 1000, times: 1 });
  await expect(fetchBytes(url)).rejects.toThrow();

  control.disturbTransfers({ direction: 'download', stallAfterBytes: 1000, unknownLength: true });
  const response = await fetch(url);
  expect(response.headers.get('content-length')).toBeNull();
  const bytes = response.arrayBuffer();
  expect(await Promise.race([bytes, new Promise((resolve) => setTimeout(resolve, 200, 'stalled'))])).toBe(
    'stalled',
  );
  control.calmTransfers();
  expect(whole.equals(Buffer.from(await bytes))).toBe(true);
});

test.each([
  ['track-1', 1],
  ['track-7', 7],
  ['track-38', 38],
  ['morning-master', 41],
])('%s looks as it sounds, and its own pitch is always the strongest', async (id, trackNumber) => {
  const { audioStream, waveform } = await itemOf(id);
  const samples = await fetchSamples(audioStream!.urlMp3);
  const width = samples.length / waveform!.current!.length;
  const errors = waveform!.current!.map((level, slice) =>
    Math.abs(decibels(level / meanLevel(samples.subarray(slice * width, (slice + 1) * width)))),
  );
  expect(Math.max(...errors)).toBeLessThan(1);
  expect(samples.every((sample) => sample > -0.99 && sample < 0.99)).toBe(true);

  const lowerPitches = Array.from({ length: 100 }, (_, index) => 40 + 5 * index).filter(
    (hertz) => hertz < pitchOf(trackNumber) - 30,
  );
  for (let start = 0; start + 8192 < samples.length; start += 7001) {
    const strengthOf = strengthMeter(samples.subarray(start, start + 8192));
    expect(
      decibels(strengthOf(pitchOf(trackNumber)) / Math.max(...lowerPitches.map(strengthOf))),
    ).toBeGreaterThan(4);
  }
});
