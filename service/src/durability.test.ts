import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { memberOf, sceneForEachTest, untilIdle, type Member } from './features/testing/member';
import { aWav } from './features/testing/sounds';
import { beginUpload, ListParts, upload } from './features/testing/upload';
import { JsonFile } from './kit/jsonFile';
import { startService } from './server';

const scene = sceneForEachTest();

/** A kill leaves the data folder as it is at that moment. This starts a service on a copy of it. */
async function afterKill<Result>(ask: (alex: Member) => Promise<Result>) {
  const dataDir = mkdtempSync(join(tmpdir(), 'tavro-'));
  cpSync(scene.service.dataDir, dataDir, { recursive: true, filter: (path) => !path.endsWith('.tmp') });
  const service = await startService({ dataDir });
  try {
    return await ask(memberOf(service));
  } finally {
    await service.close();
    rmSync(dataDir, { recursive: true });
  }
}

const savedState = () => readFileSync(join(scene.service.dataDir, 'state.json'), 'utf8');

test('each of many mutations at once is on disk when it is answered', async () => {
  const create = async (name: string) => {
    await scene.alex.ask(`mutation { createFolder(name: "${name}") { id } }`);
    return savedState().includes(`"${name}"`);
  };
  const names = Array.from({ length: 20 }, (_, index) => `Idea ${index}`);
  expect(await Promise.all(names.map(create))).toEqual(names.map(() => true));
});

test('an acknowledged part of an upload survives a kill', async () => {
  const { uploadId, put } = await beginUpload(scene.alex);
  await put(aWav());
  const { listUploadParts } = await afterKill((alex) => alex.ask(ListParts, { uploadId }));
  expect(listUploadParts.parts).toHaveLength(1);
});

test('a file goes only after the state that names it', async () => {
  const id = await upload(scene.alex, aWav());
  await untilIdle(scene.service);
  await scene.alex.ask('mutation { createFolder(name: "Saved") { id } }');
  const file = join(scene.service.dataDir, 'objects', `${id}.wav`);

  scene.control.deleteItem({ id });
  while (existsSync(file)) await new Promise(setImmediate);
  expect(savedState()).not.toContain(`${id}.wav`);
});

test('a log line, which comes with every request of the application, causes no save', async () => {
  await scene.alex.ask('mutation { createFolder(name: "Saved") { id } }');
  const save = jest.spyOn(JsonFile.prototype, 'save');
  await fetch(`${scene.service.url}/logs/inputs/token/tag/app/`, {
    method: 'POST',
    body: '{"message":"Hi"}',
  });
  expect(scene.control.logs({ message: 'Hi' })).toHaveLength(1);
  expect(save).not.toHaveBeenCalled();
  save.mockRestore();
});
