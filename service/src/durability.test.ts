/*
 * Checks that whatever the service has answered or announced is already in `state.json`, and that
 * files and state agree after a kill. The tests act through a member, the chat or a control and
 * then look at the data directory itself. Several create a folder first: its answer means that a
 * state file exists and holds all that went before, so the check that follows concerns just the
 * step under test.
 */
import { randomUUID } from 'node:crypto';
import { existsSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { WebSocket } from 'ws';
import { afterKill } from './testing/afterKill';
import { memberOf, sceneForEachTest, untilIdle } from './testing/member';
import { aWav } from './testing/sounds';
import { beginUpload, ListParts, upload } from './testing/upload';
import { JsonFile } from './kit/jsonFile';

const scene = sceneForEachTest();

/**
 * Read synchronously, so nothing else in this process, the service included, can run between an
 * answer and the look at the disk.
 */
const savedState = () => readFileSync(join(scene.service.dataDir, 'state.json'), 'utf8');

test('each of many mutations at once is on disk when it is answered', async () => {
  const create = async (name: string) => {
    await scene.alex.ask(`mutation { createFolder(name: "${name}") { id } }`);
    // Looks as soon as its own answer is in, while others may still be waiting. The quotes keep
    // "Idea 1" from matching "Idea 10".
    return savedState().includes(`"${name}"`);
  };
  const names = Array.from({ length: 20 }, (_, index) => `Idea ${index}`);
  expect(await Promise.all(names.map(create))).toEqual(names.map(() => true));
});

test('an acknowledged part of an upload survives a kill', async () => {
  const { uploadId, put } = await beginUpload(scene.alex);
  await put(aWav());
  // The question goes to the service started after the kill, so the part can come only from what
  // was on disk.
  const { listUploadParts } = await afterKill(scene.service, (next) =>
    memberOf(next).ask(ListParts, { uploadId }),
  );
  expect(listUploadParts.parts).toHaveLength(1);
});

/** The chat as the application speaks to it. */
async function openChat() {
  const { chatToken } = await scene.alex.ask('{ chatToken }');
  const post = async (path: string, payload: object) => {
    const request = { method: 'POST', headers: { authorization: chatToken }, body: JSON.stringify(payload) };
    expect((await fetch(`${scene.service.url}/chat${path}`, request)).status).toBe(200);
  };
  return { chatToken, post };
}

test.each([
  [
    "a session room's address",
    async () => (await scene.alex.ask('{ sessionUrl }')).sessionUrl.split('/').at(-1)!,
  ],
  [
    'joining a community',
    async () => {
      await (await openChat()).post('/channels/project/beat-makers/query', { join: true });
      return 'UserJoinedProject';
    },
  ],
])('%s is on disk when it is answered, though nothing but a question was asked', async (_, ask) => {
  await scene.alex.ask('mutation { createFolder(name: "Saved") { id } }');
  // Each case returns a text that the saved state must contain: the last path segment of the
  // room's address, or the name of the join event.
  const promised = await ask();
  expect(savedState().includes(promised)).toBe(true);
});

test('nobody hears of a message that a kill could still take back', async () => {
  await scene.alex.ask('mutation { createFolder(name: "Saved") { id } }');
  const { chatToken, post } = await openChat();
  const socket = new WebSocket(`${scene.service.url.replace('http', 'ws')}/chat/connect`);
  socket.on('open', () => socket.send(JSON.stringify({ type: 'connect', token: chatToken })));
  const heard = new Promise<boolean>((resolve) =>
    socket.on('message', (data: Buffer) => {
      const event = JSON.parse(data.toString()) as { type: string };
      // Posting waits for this first event, so the socket is surely connected before there is a
      // message to hear. The post is not awaited, as the event may arrive before its answer.
      if (event.type === 'health.check')
        void post('/channels/user/alex-ann/message', { message: { id: 'm-1', text: 'Kept words' } });
      if (event.type === 'message.new') resolve(savedState().includes('Kept words'));
    }),
  );
  expect(await heard).toBe(true);
  socket.terminate();
});

test('a sound file whose owner was never saved goes at the next start', async () => {
  const id = await upload(scene.alex, aWav());
  await untilIdle(scene.service);
  await scene.alex.ask('mutation { createFolder(name: "Saved") { id } }');
  // No record names this file. The real upload was saved just before, or it would count as
  // ownerless too.
  writeFileSync(join(scene.service.dataDir, 'objects', `${randomUUID()}.wav`), aWav());
  const kept = await afterKill(scene.service, ({ dataDir }) => readdirSync(join(dataDir, 'objects')));
  expect(kept).toEqual([`${id}.wav`]);
});

test('a file goes only after the state that names it', async () => {
  const id = await upload(scene.alex, aWav());
  await untilIdle(scene.service);
  await scene.alex.ask('mutation { createFolder(name: "Saved") { id } }');
  const file = join(scene.service.dataDir, 'objects', `${id}.wav`);

  scene.control.deleteItem({ id });
  // Looks again on every turn of the event loop, so the state is read right when the file is first
  // seen missing. A longer pause could hide a save that came too late.
  while (existsSync(file)) await new Promise(setImmediate);
  expect(savedState()).not.toContain(`${id}.wav`);
});

test('a log line, which comes with every request of the application, causes no save', async () => {
  await scene.alex.ask('mutation { createFolder(name: "Saved") { id } }');
  // The spy still calls the real method. It starts after the folder is made, so that save is not
  // counted.
  const save = jest.spyOn(JsonFile.prototype, 'save');
  await fetch(`${scene.service.url}/logs/inputs/token/tag/app/`, {
    method: 'POST',
    body: '{"message":"Hi"}',
  });
  // Shows that the line did arrive; a lost request would cause no save either.
  expect(scene.control.logs({ message: 'Hi' })).toHaveLength(1);
  expect(save).not.toHaveBeenCalled();
  save.mockRestore();
});
