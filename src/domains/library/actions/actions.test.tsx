import { act, renderHookAsync } from '@testing-library/react-native';
import { importAssetStore } from '#/core/pickedAssets';
import { notificationStore } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { share } from '#/platform/share';
import { connectToService } from '#/testing/renderWithService';
import type { Fault } from '../../../../service/src/kit/faults';
import { useDeleteAssets } from './delete/useDeleteAssets';
import { useDeleteFolders } from './delete/useDeleteFolders';
import { useMoveToFolder, useMoveToRootFolder } from './move/useMove';
import { useRenameAssetMutation, useRenameFolderMutation } from './rename/renameMutations';
import { getSendToChannelOption, getSendToChatOption } from './send/sendEntries';
import { useLibraryItemNativeShare } from '../share/useLibraryItemNativeShare';
import type { MenuItem, NamedItem } from '../types';

const useActions = () => ({
  ...useDeleteAssets(),
  ...useDeleteFolders(),
  ...useMoveToFolder(),
  ...useMoveToRootFolder(),
  ...useRenameAssetMutation(),
  ...useRenameFolderMutation(),
  ...useLibraryItemNativeShare(),
});
type Action = (actions: ReturnType<typeof useActions>) => Promise<unknown>;

const track: NamedItem = { id: 'rough-idea', name: 'Rough Idea', type: 'Audio' };
const folder: NamedItem = { id: 'demos', name: 'Demos', type: 'Folder' };
const close = jest.fn(async () => {});

const rename =
  (type: NamedItem['type']): Action =>
  (all) =>
    all.doRenameAsset({ item: { ...track, type }, input: 'New', close });
const renameFolder: Action = (all) => all.doRenameFolder({ item: folder, input: 'New', close });
const deleteTrack =
  (assetId: string): Action =>
  (all) =>
    all.deleteAssets({ assets: [{ assetId, type: 'Audio' }] });
const deleteFolder: Action = (all) => all.deleteFolders('demos');
const moveFolder: Action = (all) =>
  all.doMoveToFolder({ item: folder, folder, parentId: undefined, currentFolderId: undefined });
const moveToTop: Action = (all) =>
  all.doMoveToRootFolder({ item: track, parentId: 'demos', currentFolderId: 'demos' });
const shareTrack: Action = (all) => all.handleNativeShare(track)();

/** Presses twice, and gives what the user and the log were told. */
async function outcomeOf(action: Action, fault?: Fault) {
  const { wrapper, control } = connectToService();
  if (fault) control.fail(fault);
  const spies = (['warn', 'error'] as const).map(
    (level) => [level, jest.spyOn(log, level).mockImplementation()] as const,
  );
  const { result } = await renderHookAsync(useActions, { wrapper });
  await act(() => Promise.all([action(result.current), action(result.current)]));
  const logs = spies.flatMap(([level, spy]) => spy.mock.calls.map(([, eventId]) => `${level} ${eventId}`));
  // What the member typed.
  expect(JSON.stringify(spies.map(([, spy]) => spy.mock.calls))).not.toContain('"New"');
  spies.forEach(([, spy]) => spy.mockRestore());
  return {
    requests: control.requests({}).length,
    toasts: [...notificationStore.getState().notificationsMap.values()].map(({ content }) => content),
    logs,
  };
}

beforeEach(() => {
  notificationStore.reset();
  jest.mocked(share.text).mockClear();
});

const cut = (name: string) => ({ name, network: true });
const NotDeleted = 'An error occurred, could not be deleted';

test.each<[string, Action, Fault | undefined, string]>([
  ['An error occurred. Your file was not renamed', rename('Audio'), cut('renameAssetV2'), 'error 40085'],
  ['An error occurred. Your file was not renamed', rename('StudioAI'), cut('renameAssetV2'), 'error 40245'],
  ['An error occurred. Your album was not renamed', rename('Album'), cut('renameAssetV2'), 'error 40086'],
  ['An error occurred. Your folder was not renamed', renameFolder, cut('renameFolder'), 'error 40087'],
  [
    "Oops! This track is released and can't be deleted.",
    deleteTrack('released-song'),
    undefined,
    'warn 40092',
  ],
  [NotDeleted, deleteTrack('rough-idea'), { name: 'deleteAssets', error: 'Broken' }, 'error 40092'],
  [
    'Oops! This folder has a track that is part of a release and can’t be deleted.',
    deleteFolder,
    undefined,
    'warn 40113',
  ],
  [NotDeleted, deleteFolder, cut('deleteFolder'), 'error 40113'],
  ['An error occurred. Your folder was not moved to "Demos" folder', moveFolder, undefined, 'error 40121'],
  [
    'An error occurred. Your file was not moved to "My library"',
    moveToTop,
    cut('moveToRootFolder'),
    'error 40120',
  ],
  ['Failed to retrieve link', shareTrack, cut('createSharingProjectLink'), 'error 40027'],
])('a failure is told once: %s', async (toast, action, fault, record) => {
  expect(await outcomeOf(action, fault)).toEqual({ requests: 1, toasts: [toast], logs: [record] });
  expect(close).not.toHaveBeenCalled();
  expect(share.text).not.toHaveBeenCalled();
});

test('an empty link is not shared', async () => {
  const fault = { name: 'createSharingProjectLink', data: { createSharingProjectLink: '' } };
  expect(await outcomeOf(shareTrack, fault)).toMatchObject({ toasts: ['Failed to retrieve link'], logs: [] });
  expect(share.text).not.toHaveBeenCalled();
});

test('a share sheet that fails to open has words of its own', async () => {
  jest.mocked(share.text).mockRejectedValueOnce(new Error('No activity'));
  expect(await outcomeOf(shareTrack)).toMatchObject({
    toasts: ['Failed to share link'],
    logs: [`error ${EventIds.QueryToGetShareLinkFailed}`],
  });
});

test('a track sent to a chat or a channel replaces what was picked before', async () => {
  const master = { ...track, isMaster: true, masterInfo: { productCode: 'wav' } } as MenuItem;
  const picked = () => importAssetStore.getState().importedAssets;
  const { id, name } = track;

  await getSendToChatOption(track).onPress?.();
  expect(picked()).toEqual([{ id, name, type: 'LibraryAsset', subtitle: 'Original' }]);
  await getSendToChatOption(master).onPress?.();
  expect(picked()).toEqual([{ id, name, type: 'MasteredLibraryAsset', subtitle: 'WAV' }]);
  await getSendToChannelOption(master).onPress?.();
  expect(picked()).toEqual([{ id, name, type: 'MasteredLibraryAsset' }]);
});
