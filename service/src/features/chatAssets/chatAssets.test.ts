import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { Alex } from '../identity/accounts';
import { Ann, Ben, Cleo } from '../members';
import { memberOf, sceneForEachTest, until, type Member } from '../../testing/member';
import { aWav, fetchBytes } from '../../testing/sounds';
import { ListParts, preparePut } from '../../testing/upload';
import { sampleFile } from './uploadedFiles';

const channelId = 'demo-band';
const InChannel = '($channelId: ID!, $id: ID!)';
const Arguments = 'channelId: $channelId, chatAssetId: $id';
const Read = `query ${InChannel} { chatAssetById(${Arguments}) { name streamUrl } }`;
const Waveform = `query ${InChannel} { chatAssetWaveformData(${Arguments}) { outputWaveform } }`;
const Download = `query ${InChannel} { chatAssetDownloadUrl(${Arguments}) { url } }`;
const Annotate = `mutation ${InChannel} { createChatAssetAnnotation(${Arguments}, timestamp: 5) { id } }`;
const Import = `mutation ${InChannel} {
  importAssets(input: { assets: [{ channelId: $channelId, assetId: $id, source: Projects }] }) }`;
const Create = `mutation ($channelId: ID!, $name: String = "a.wav", $kind: ChatAssetType = Audio) {
  createChatMultipartUpload(input: { channelId: $channelId, fileName: $name, chatAssetType: $kind }) { chatAssetId uploadTicketId } }`;
const Complete =
  'mutation ($input: ChatCompleteUploadInput!) { completeChatMultipartUpload(input: $input) { chatAssetId } }';

const scene = sceneForEachTest();

async function upload(member: Member, name: string, kind: string, bytes: Uint8Array) {
  const created = await member.ask(Create, { channelId, name, kind });
  const { chatAssetId, uploadTicketId: uploadId } = created.createChatMultipartUpload;
  await (
    await preparePut(member, uploadId!)
  )(bytes);
  const { parts } = (await member.ask(ListParts, { uploadId })).listUploadParts;
  await member.ask(Complete, {
    input: { channelId, chatAssetId, uploadId, parts: [{ partNumber: 1, eTag: parts![0]!.ETag }] },
  });
  return chatAssetId;
}

function post(userId: string, attachment: object, where = channelId) {
  const { id } = scene.control.postMessage({ channelId: where, userId, attachments: [attachment] });
  const card = () =>
    scene.control.chatMessages({ channelId: where }).find((each) => each.id === id)!.attachments[0]!;
  return { id, card };
}

test('a stranger may do nothing, and a viewer only listen', async () => {
  const refusalsFor = (userId: string) =>
    Promise.all(
      [Read, Waveform, Download, Import, Annotate, Create].map((operation) =>
        memberOf(scene.service, userId).refusalOf(operation, { channelId, id: 'morning' }),
      ),
    );
  expect(await refusalsFor(Cleo)).toEqual(Array(6).fill('ChannelNotFound'));
  expect(await refusalsFor(Ben)).toEqual([undefined, undefined, ...Array(4).fill('Forbidden')]);
  expect(await refusalsFor(Ann)).toEqual(Array(6).fill(undefined));
});

test('naming another member’s track, or another channel’s file, opens nothing', async () => {
  const ann = memberOf(scene.service, Ann);
  expect(post(Ann, { type: 'TavroAudio', assetId: 'track-1' }).card().previewUrl).toBeUndefined();
  expect((await ann.ask(Read, { channelId, id: 'track-1' })).chatAssetById).toBeNull();
  expect(
    post(Ann, { type: 'TavroImage', assetId: 'demo-picture' }, 'alex-ann').card().previewUrl,
  ).toBeUndefined();

  const shared = post(Alex, { type: 'TavroAudio', assetId: 'track-1' });
  expect((await ann.ask(Read, { channelId, id: 'track-1' })).chatAssetById.name).toBe('Track 01');
  scene.control.deleteMessage({ id: shared.id });
  expect(await ann.refusalOf(Download, { channelId, id: 'track-1' })).toBe('AssetNotFound');
});

test('a recording becomes a card with a waveform; its copy in a library outlives the message, its files don’t', async () => {
  const wav = aWav();
  const id = await upload(scene.alex, 'Take 3.wav', 'Audio', wav);
  const message = post(Alex, { type: 'TavroAudio', assetId: id });
  await until(() => message.card().state === 'Available');
  expect(await (await fetch(message.card().waveformUrl!)).json()).toHaveProperty('outputWavform.0');
  expect((await fetch(message.card().waveformUrl!.replace(id, 'morning'))).status).toBe(403);

  const ann = memberOf(scene.service, Ann);
  await ann.ask(Import, { channelId, id });
  scene.control.deleteMessage({ id: message.id });
  await until(() => !readdirSync(join(scene.service.dataDir, 'objects')).some((key) => key.startsWith(id)));
  const copy = scene.control.libraryItems({ userId: Ann }).find(({ name }) => name === 'Take 3')!;
  const { audioFileDownloadUrl } = await ann.ask(
    'query ($id: ID!) { audioFileDownloadUrl(audioId: $id) { downloadLink } }',
    copy,
  );
  expect(Buffer.from(await fetchBytes(audioFileDownloadUrl.downloadLink)).equals(wav)).toBe(true);
});

const png = Buffer.from('89504e470d0a1a0a0000000d4948445200000140000000f00802', 'hex');
const thumbnail = readFileSync(sampleFile('teaser.jpg'));
const turnedNote = Buffer.from('ffe1000e011200030000000100060000', 'hex');
const upright = Buffer.concat([thumbnail.subarray(0, 2), turnedNote, thumbnail.subarray(2)]);

test.each([
  [
    'a.png',
    'Image',
    png,
    { original_width: 320, original_height: 240, previewUrl: expect.stringMatching(/\.png$/) },
  ],
  ['lying.jpg', 'Image', thumbnail, { original_width: 480, original_height: 270 }],
  ['upright.jpg', 'Image', upright, { original_width: 270, original_height: 480 }],
  ['page.png', 'Image', Buffer.from('<html><script>alert(1)</script>'), { type: 'Raw' }],
  [
    'old.wma',
    'Audio',
    Buffer.from('not a format that the service reads'),
    { previewUrl: expect.any(String) },
  ],
])('%s ends as a card that shows something', async (name, kind, bytes, expected) => {
  const { card } = post(Alex, { type: `Tavro${kind}`, assetId: await upload(scene.alex, name, kind, bytes) });
  await until(() => card().state === 'Available');
  expect(card()).toMatchObject({ title: name, file_size: bytes.length, ...expected });
});

test('a card counts the comments that stand in the channel', () => {
  const { card } = post(Alex, { type: 'TavroAudio', assetId: 'morning' });
  const comment = post(Ann, { type: 'TavroAnnotation', assetId: 'morning', timestamp: 1 });
  expect(card().annotationCount).toBe(3);
  scene.control.deleteMessage({ id: comment.id });
  expect(card().annotationCount).toBe(2);
});
