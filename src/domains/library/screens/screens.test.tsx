/*
 * Renders library lists and both picker stacks against the test service and checks what can be
 * seen, opened and left. Each test mounts its component through show, then presses rows and reads
 * the current route from navigationRef. The player store and the app events serve to check effects
 * that aren't drawn.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ScreenLeftEvent } from '#/core/navigators';
import { playerStore } from '#/core/player';
import { aLibraryItem } from '#/devtools/schemaMocks.generated';
import { appEvents } from '#/foundation/events';
import { navigationRef } from '#/foundation/navigation';
import { renderWithService } from '#/testing/renderWithService';
import { LibraryListContentType } from '../place/contentTypes';
import { LibraryList } from '../list/LibraryList';
import { PendingLibraryItemsStoreContextProvider } from '../pending';
import { MiniLibraryStack, MoveToPickerLibraryStack } from './pickerStacks';

const Stack = createNativeStackNavigator();

/**
 * Mounts the component as the only route of an outer stack. The shared navigationRef is attached
 * to the container, which lets a test read the route inside a nested stack and go back without a
 * header button.
 */
const show = (Screen: ComponentType) =>
  renderWithService(
    <PendingLibraryItemsStoreContextProvider>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Shown" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </PendingLibraryItemsStoreContextProvider>,
  );

/**
 * Waits up to ten seconds, well beyond the testing library's default, for text that depends on
 * loaded data.
 */
const findText = (text: string) => screen.findByText(text, {}, { timeout: 10_000 });

test('an audio group is neither drawn nor handed to the player', async () => {
  const data = {
    listKey: 'list',
    libraryItems: (['AudioGroup', 'Audio'] as const).map((type) =>
      aLibraryItem({ id: type, name: `An ${type}`, type }),
    ),
    isLoading: false,
    isLoadingMore: false,
    isRefetchInProgress: false,
    error: undefined,
    loadMore: async () => [],
    refetch: async () => {},
  };
  await show(() => <LibraryList contentType={LibraryListContentType.Album} data={data} />);
  await findText('An Audio');
  expect(screen.queryByText('An AudioGroup')).toBeNull();
  // For arrays toMatchObject also compares the length, so an audio group left in the player's list
  // would fail here.
  expect(playerStore.getState().libraryAudioItems).toMatchObject([{ id: 'Audio' }]);
});

test('the mini library opens folders without filters or menus, and leaving one keeps the chat', async () => {
  const resetChat = jest.fn();
  const resetViewer = jest.fn();
  appEvents.on(ScreenLeftEvent.ResetChat, resetChat);
  appEvents.on(ScreenLeftEvent.ResetAssetViewer, resetViewer);
  await show(MiniLibraryStack);
  fireEvent.press(await findText('Demos'));
  await findText('Rough Idea');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'MiniLibraryFolder',
    params: { folderId: 'demos' },
  });
  // The $ after Add limits that alternative to the exact name, while the others match any button
  // whose name starts with them.
  expect(screen.queryByRole('button', { name: /^(Sort and filter|More actions|Add$|Move here)/ })).toBeNull();

  await act(async () => navigationRef.goBack());
  // Leaving the folder resets the asset viewer once and the chat not at all, hence 0 and 1.
  expect([resetChat, resetViewer].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});

test('in the move-to picker only folders open, and an empty one shows nothing but the button', async () => {
  await show(MoveToPickerLibraryStack);
  fireEvent.press(await findText('First Light'));
  // Pressing a track must leave the picker at its root; the folder pressed next does open.
  expect(navigationRef.getCurrentRoute()?.name).toBe('MoveToPickerLibraryRoot');

  fireEvent.press(screen.getByText('Archive'));
  await findText('Move here');
  expect(navigationRef.getCurrentRoute()).toMatchObject({ params: { folderId: 'archive' } });
  expect(screen.queryByText('This folder is empty')).toBeNull();
});
