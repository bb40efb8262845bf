/*
 * Presses library items through the hook inside a small navigator tree, then checks the route, the
 * player's item, the analytics calls and the picked assets. The list screens render nothing and
 * publish their hook result through one shared ref, which press calls. openLibrary has to come
 * first, and openMiniLibrary moves the ref on to a mini list. Stores are reset after each test
 * because they live outside React.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderAsync } from '@testing-library/react-native';
import { createRef, useImperativeHandle } from 'react';
import { importAssetStore } from '#/core/pickedAssets';
import { playerStore } from '#/core/player';
import { aLibraryItem } from '#/devtools/schemaMocks.generated';
import { getAnalytics } from '#/foundation/analytics';
import { navigate, navigationRef } from '#/foundation/navigation';
import { resetUserStores } from '#/foundation/store';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { LibraryFolderContextProvider } from '../../place/LibraryFolderContext';
import { useLibraryItemOnPress } from './useLibraryItemOnPress';

const Stack = createNativeStackNavigator();
const Empty = () => null;
/**
 * The list that attached its handle last owns this ref, and unmounting that list clears it. With
 * nothing attached, press does nothing, so a test must open a list again after one has closed.
 */
const shownList = createRef<ReturnType<typeof useLibraryItemOnPress>>();

function ListScreen({ route }: { route: { name: string } }) {
  // The root route alone runs as the full library; the mini routes reuse this component with the
  // flag set.
  const list = useLibraryItemOnPress({ isMiniLibrary: route.name !== 'Library' });
  // Without a dependency list the handle is renewed on each render, so press doesn't call an
  // outdated closure.
  useImperativeHandle(shownList, () => list);
  return null;
}

const MiniLibraryStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="MiniLibrary" component={ListScreen} />
    <Stack.Screen name="MiniLibraryFolder" component={ListScreen} />
    <Stack.Screen name="MiniLibraryAlbum" component={ListScreen} />
    <Stack.Screen name="MoveToPickerLibraryFolder" component={Empty} />
  </Stack.Navigator>
);

/**
 * The context wraps the whole container, so isPicker holds for the lists of both stacks, whatever
 * their route.
 */
const openLibrary = (isPicker = false) =>
  renderAsync(
    <LibraryFolderContextProvider isMoveToPickerLibraryFolder={isPicker}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Library" component={ListScreen} />
          <Stack.Screen name="MiniLibraryStack" component={MiniLibraryStack} />
          {['LibraryFolder', 'LibraryAlbum', 'StudioStack'].map((name) => (
            <Stack.Screen key={name} name={name} component={Empty} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </LibraryFolderContextProvider>,
  );
const openMiniLibrary = () => act(async () => navigate('MiniLibraryStack', { screen: 'MiniLibrary' }));

type Fields = Partial<LibraryItemFragment>;
/**
 * Defaults for press. They are spread over the generated mock and under the test's own fields, so
 * the latter win.
 */
const original: Fields = { id: 'a', name: 'Take', type: 'Audio', isMaster: false, masterInfo: null };
const press = (fields: Fields) =>
  act(async () => shownList.current?.handleOnPressLibraryItem({ ...aLibraryItem(), ...original, ...fields }));
const playable = { audioStream: { urlMp3: 'http://localhost/take.mp3' } };

afterEach(() => act(async () => resetUserStores()));

// The columns are the fields of the second press, the route it leads to, the expected params, and
// whether track 'a' from the first press is still the player's item.
test.each<[Fields, string, object | undefined, boolean]>([
  [{ type: 'Folder' }, 'LibraryFolder', { folderId: 'b' }, false],
  [{ type: 'Album' }, 'LibraryAlbum', { albumId: 'b' }, false],
  [
    { type: 'StudioAI', studioAiInfo: { projectId: 'p' } },
    'StudioStack',
    { screen: 'StudioEditor', params: { id: 'p' } },
    true,
  ],
  [{ audioStream: null }, 'Library', undefined, true],
])('a press on %j leads to %s', async (fields, name, params, playsOn) => {
  await openLibrary();
  await press(playable);
  await press({ id: 'b', ...fields });

  // Without expected params the key is left out altogether, so the last case checks the route name
  // alone.
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name, ...(params && { params }) });
  expect(playerStore.getState().currentItem?.id).toBe(playsOn ? 'a' : undefined);
});

test('playing and resuming are tracked, pausing is not', async () => {
  const track = jest.spyOn(getAnalytics(), 'trackAssetPlayedFromPlayerItem');
  await openLibrary();
  await press(playable);
  expect(track).toHaveBeenLastCalledWith(expect.objectContaining({ id: 'a' }), 'Library Action', 'Mastering');
  // Forgets the first call but keeps the spy in place, so the next assertion sees the second press
  // only.
  track.mockClear();

  // The state is written by hand: with 'a' already current, a press while Playing is a pause, and
  // one while Paused resumes.
  playerStore.set('test', { playerState: 'Playing' });
  await press(playable);
  expect(track).not.toHaveBeenCalled();

  playerStore.set('test', { playerState: 'Paused' });
  await press(playable);
  expect(track).toHaveBeenCalledTimes(1);
});

test('the mini library picks a track once, and closes from any depth', async () => {
  const masterInfo = { ...aLibraryItem().masterInfo!, productCode: 'hdwav' };
  await openLibrary();
  await openMiniLibrary();
  // A folder and then an album put the first pick two levels deep, so closing has to leave the
  // whole nested stack.
  await press({ type: 'Folder' });
  await press({ type: 'Album' });
  expect(navigationRef.getCurrentRoute()?.name).toBe('MiniLibraryAlbum');

  // The picks are 'm', then 'a' without a stream, then 'a' again. The repeat adds nothing, so two
  // assets remain, and the missing stream doesn't prevent a pick.
  for (const pick of [{ id: 'm', isMaster: true, masterInfo }, { audioStream: null }, {}]) {
    await press(pick);
    expect(navigationRef.getCurrentRoute()?.name).toBe('Library');
    await openMiniLibrary();
  }
  expect(importAssetStore.getState().importedAssets).toEqual([
    { id: 'm', name: 'Take', type: 'MasteredLibraryAsset', subtitle: 'HD-WAV' },
    { id: 'a', name: 'Take', type: 'LibraryAsset', subtitle: 'Original' },
  ]);
  expect(playerStore.getState().currentItem).toBeUndefined();
});

test('in the move-to picker a folder opens inside the picker', async () => {
  await openLibrary(true);
  await openMiniLibrary();
  await press({ type: 'Folder' });
  // The pressed list is a mini library as well, so this also proves that the picker is checked
  // first.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'MoveToPickerLibraryFolder',
    params: { folderId: 'a' },
  });
});
