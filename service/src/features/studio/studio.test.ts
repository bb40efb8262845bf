import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { Robin } from '../identity/accounts';
import { memberOf, sceneForEachTest, until } from '../../testing/member';

const scene = sceneForEachTest();

const Create = 'mutation ($input: CreateStudioJobInput!) { createStudioJob(input: $input) { jobId } }';
const Job = 'query ($id: ID!) { studioJob(id: $id) { state projectId } }';
const Cancel = 'mutation ($id: ID!) { cancelStudioJob(id: $id) { state } }';
const Project = `query ($id: ID!) { studioProject(id: $id) { name content {
  session lyrics originalAsset { streamUrl } assets { type audioUrl fileSizeBytes waveformData } } } }`;
const Update = `mutation ($id: ID!, $input: UpdateStudioProjectInput!) {
  updateStudioProject(id: $id, input: $input) { name content { session } } }`;
const Delete = 'mutation ($id: ID!) { deleteStudioProject(id: $id) }';

const projects = () => scene.control.libraryItems({}).filter(({ type }) => type === 'StudioAI');
const create = async (input: object) => (await scene.alex.ask(Create, { input })).createStudioJob.jobId;

async function download(url: string) {
  const bytes = await (await fetch(url)).arrayBuffer();
  const left = Float32Array.from(new Int16Array(bytes, 44).filter((_, at) => at % 2 === 0));
  return { size: bytes.byteLength, left: left.map((sample) => sample / 32_767) };
}

const levelOf = (samples: Float32Array) =>
  Math.sqrt(samples.reduce((sum, sample) => sum + sample * sample, 0) / samples.length);

/** The centre of a sound's spectrum, from how steeply it moves. */
const centreHertz = (samples: Float32Array) =>
  (levelOf(samples.subarray(1).map((sample, at) => sample - samples[at]!)) / levelOf(samples)) * 7019;

test('a job makes a project of four stems that add up to the song, each in its own register, with true waveforms', async () => {
  scene.control.planStudioJob({ seconds: 4 });
  const id = await create({ description: 'a slow song about rain, with piano', lyrics: '[Verse]\nRain' });
  await until(() => projects().length === 2);
  const { studioJob } = await scene.alex.ask(Job, { id });
  expect(studioJob.state).toBe('Completed');
  const { name, content } = (await scene.alex.ask(Project, { id: studioJob.projectId })).studioProject;
  expect([name, content.lyrics, content.session]).toEqual(['Slow Song About Rain', '[Verse]\nRain', null]);

  const stems = await Promise.all(
    content.assets.map(async (asset) => ({ ...asset, ...(await download(asset.audioUrl)) })),
  );
  for (const { size, fileSizeBytes, left, waveformData } of stems) {
    expect(size).toBe(fileSizeBytes);
    expect(waveformData).toHaveLength(32);
    const heard = waveformData!.map((_, bar) => levelOf(left.subarray(bar * 5512.5, (bar + 1) * 5512.5)));
    waveformData!.forEach((level, bar) => expect(Math.abs(level - heard[bar]!)).toBeLessThan(0.02));
  }
  const lowToHigh = stems.toSorted((a, b) => centreHertz(a.left) - centreHertz(b.left));
  expect(lowToHigh.map(({ type }) => type)).toEqual(['Bass', 'Other', 'Vocals', 'Drums']);

  const mix = (await download(content.originalAsset.streamUrl)).left;
  const rest = mix.map((sample, at) => stems.reduce((sum, { left }) => sum - left[at]!, sample));
  expect(levelOf(rest)).toBeLessThan(1e-4);
  expect(levelOf(mix)).toBeGreaterThan(0.05);
});

test('a cancelled job stays cancelled and makes nothing; a cancel that comes too late changes nothing', async () => {
  scene.control.configure({ pace: 0.1 });
  scene.control.planStudioJob({ seconds: 1 });
  scene.control.planStudioJob({ seconds: 1 });
  const early = await create({ description: 'First' });
  expect((await scene.alex.ask(Cancel, { id: early })).cancelStudioJob.state).toBe('Canceled');
  const late = await create({ description: 'Second' });
  await until(() => projects().length > 1);

  expect((await scene.alex.ask(Cancel, { id: late })).cancelStudioJob.state).toBe('Completed');
  expect((await scene.alex.ask(Job, { id: early })).studioJob.state).toBe('Canceled');
  expect(projects().map(({ name }) => name)).toEqual(['Night Drive', 'Second']);
});

test('a job takes only a reference that its own member has uploaded', async () => {
  const { uploadId, uploadUrl } = (
    await scene.alex.ask(
      'mutation { requestStudioJobReferenceUploadInfo(filename: "a.mp3") { uploadId uploadUrl } }',
    )
  ).requestStudioJobReferenceUploadInfo;
  const variables = { input: { description: 'Like this', audioReferenceUploadId: uploadId } };
  const put = async (url: string) => (await fetch(url, { method: 'PUT', body: 'sound' })).status;
  scene.control.planStudioJob({ outcome: 'Endless' });

  expect(await put(uploadUrl.replace('signature=', 'signature=x'))).toBe(403);
  expect(await scene.alex.refusalOf(Create, variables)).toBe('UploadNotFound');
  expect(await put(uploadUrl)).toBe(200);
  expect(await memberOf(scene.service, Robin).refusalOf(Create, variables)).toBe('UploadNotFound');
  expect(await scene.alex.refusalOf(Create, variables)).toBeUndefined();
});

test('an update changes only what it holds, and a deletion takes the library item and the files', async () => {
  const id = scene.control.addStudioProject({ name: 'Sketch', seconds: 1 });
  await scene.alex.ask(Update, { id, input: { content: { session: 'mix' } } });
  const renamed = await scene.alex.ask(Update, { id, input: { name: 'Song' } });
  expect(renamed.updateStudioProject).toEqual({ name: 'Song', content: { session: 'mix' } });

  await scene.alex.ask(Delete, { id });
  expect(projects().map(({ name }) => name)).toEqual(['Night Drive']);
  await until(() => readdirSync(join(scene.service.dataDir, 'objects')).length === 0);
});

test.each([Project, Update, Delete])('the project of another member is refused: %#', async (operation) => {
  const variables = { id: 'night-drive', input: { name: 'Mine' } };
  expect(await memberOf(scene.service, Robin).refusalOf(operation, variables)).toBe('AssetNotFound');
});
