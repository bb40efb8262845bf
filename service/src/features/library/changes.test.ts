import { createClient } from 'graphql-ws';
import { WebSocket } from 'ws';
import { Alex, Robin } from '../identity/accounts';
import { memberOf, sceneForEachTest, until } from '../../testing/member';

const scene = sceneForEachTest();

const asset = (id: string) => `{ assetId: "${id}", type: Audio }`;
const moveTo = (folderId: string, id: string) =>
  `mutation { moveToFolder(folderId: "${folderId}", assets: [${asset(id)}]) { id itemCount parents { id } } }`;
const rename = (id: string, name: string) =>
  `mutation { renameAssetV2(asset: ${asset(id)}, name: ${JSON.stringify(name)}) { name } }`;
const deleteFolder = (id: string) => `mutation { deleteFolders(assetIds: "${id}") { deletedAssets } }`;
const CreateFolder =
  'mutation createFolder($parentId: ID) { createFolder(name: "New", parentId: $parentId) { id } }';
const createFolder = async (parentId?: string) =>
  (await scene.alex.ask(CreateFolder, { parentId })).createFolder.id;

test('moves answer with the folder that the application must correct', async () => {
  const { alex } = scene;
  const outer = await createFolder('demos');
  const inner = await createFolder(outer);
  expect((await alex.ask(moveTo(inner, 'track-1'))).moveToFolder).toEqual({
    id: inner,
    itemCount: 1,
    parents: [{ id: 'demos' }, { id: outer }],
  });
  expect(await alex.refusalOf(moveTo(inner, 'demos'))).toBe('CannotMoveFolderIntoItself');

  const fromItsOwnScreen = `mutation { moveToRootFolder(folderId: "${outer}", assets: [${asset(outer)}]) { id itemCount } }`;
  expect((await alex.ask(fromItsOwnScreen)).moveToRootFolder).toEqual({ id: 'demos', itemCount: 3 });

  expect((await alex.ask(deleteFolder(outer))).deleteFolders.deletedAssets).toEqual([
    outer,
    inner,
    'track-1',
  ]);
  expect(await alex.refusalOf('{ assetById(assetId: "track-1") { id } }')).toBe('AssetDeleted');
});

test.each([
  [moveTo('demos', 'demos'), 'CannotMoveFolderIntoItself'],
  [moveTo('archive', 'demos'), 'SubFoldersNotAllowed'],
  [moveTo('track-2', 'track-1'), 'FolderNotFound'],
  [deleteFolder('demos'), 'CannotDeleteReleasedAudio'],
  [
    `mutation { deleteAssets(assets: [${asset('track-1')}, ${asset('released-song')}]) { deletedAssets } }`,
    'CannotDeleteReleasedAudio',
  ],
  [rename('track-1', '  '), 'InvalidName'],
  [rename('track-1', 'x'.repeat(256)), 'InvalidName'],
  [rename('__proto__', 'x'), 'AssetNotFound'],
  [
    'mutation { createReleaseDraft(input: { assets: { libraryAssetId: "demos", libraryType: Folder } }) { releaseDraftId } }',
    'TrackReuseError',
  ],
])('%s is refused with %s and changes nothing', async (operation, problem) => {
  const before = scene.control.libraryItems();
  expect(await scene.alex.refusalOf(operation)).toBe(problem);
  expect(scene.control.libraryItems()).toEqual(before);
});

test("nobody sees or touches another member's items", async () => {
  const robin = memberOf(scene.service, Robin);
  const own = scene.control.addItem({ userId: Robin, name: 'Mine' }).id;
  const attempts = [
    '{ assetById(assetId: "morning") { id } }',
    '{ assetGroupById(assetId: "morning") { id } }',
    '{ folderContent(folderId: "demos", paging: {}) { items { id } } }',
    '{ albumContent(albumId: "first-light", paging: {}) { items { id } } }',
    '{ audioFileDownloadUrl(audioId: "morning") { downloadLink } }',
    '{ assetStandardMasteringPreview(assetId: "morning") { id } }',
    rename('morning', 'Mine'),
    moveTo('demos', own),
    deleteFolder('archive'),
    `mutation { deleteAssets(assets: ${asset('morning')}) { deletedAssets } }`,
    'mutation { createFolder(name: "x", assetIds: ["morning"]) { id } }',
    'mutation { createSharingProjectLink(assetId: "morning", assetName: "x", canDownload: true) }',
    'mutation { createAssetMultipartUpload(input: { fileName: "x", folderId: "demos" }) { assetId } }',
    'mutation { createPreview(assetId: "track-1") { id } }',
    'mutation { createMasterRevision(input: { assetId: "morning-master" }) { id } }',
    'mutation { createStems(input: { audioId: "morning", stems: [Bass] }) { id } }',
  ];
  for (const attempt of attempts)
    expect([attempt, await robin.refusalOf(attempt)]).toEqual([
      attempt,
      expect.stringMatching(/^(Asset|Folder)NotFound$/),
    ]);
  expect((await robin.ask('{ library(paging: {}) { items { id } } }')).library.items).toEqual([{ id: own }]);
});

test('a mutation sent again after its answer was lost acts once; a new press acts again', async () => {
  const send = (id: string) => scene.alex.ask(CreateFolder, {}, { 'X-CorrelationId': id });
  const made = () => scene.control.libraryItems().flatMap(({ id, name }) => (name === 'New' ? id : []));
  scene.control.fail({ name: 'createFolder', loseAnswer: true });
  await expect(send('first')).rejects.toThrow();
  expect(made()).toHaveLength(1);
  expect([(await send('first')).createFolder.id]).toEqual(made());
  expect(made()).toHaveLength(1);
  await send('second');
  expect(made()).toHaveLength(2);
});

test("a change reaches the owner's other devices, and nobody else's", async () => {
  const { control, service } = scene;
  const heard: unknown[] = [];
  const client = createClient({
    url: `${service.url.replace('http', 'ws')}/core-bff-v2/`,
    webSocketImpl: WebSocket,
    connectionParams: { authToken: control.issueTokens({ userId: Alex }).access_token },
  });
  const query = 'subscription updates { onLibraryItemUpdate { id originalId } }';
  client.subscribe(
    { query },
    { next: ({ data }) => heard.push(data), error: (error) => heard.push(error), complete() {} },
  );
  await until(() => control.received().subscriptions);

  control.addItem({ userId: Robin, name: 'Mine' });
  await scene.alex.ask(rename('morning-master', '🎹'.repeat(255)));
  await until(() => heard.length > 0);
  await client.dispose();
  expect(heard).toEqual([{ onLibraryItemUpdate: { id: 'morning-master', originalId: 'morning' } }]);
});

test('a shared link plays the track for anyone, until the track is deleted', async () => {
  const { createSharingProjectLink: link } = await scene.alex.ask(
    'mutation { createSharingProjectLink(assetId: "track-1", assetName: "<b>Mine", canDownload: false) }',
  );
  const page = await (await fetch(link)).text();
  expect(page).not.toMatch(/<b>|Download/);
  const stream = /src="(.+?)"/.exec(page)![1]!.replaceAll('&#38;', '&');
  expect((await fetch(stream, { headers: { range: 'bytes=0-3' } })).status).toBe(206);
  scene.control.deleteItem({ id: 'track-1' });
  expect((await fetch(link)).status).toBe(404);
});
