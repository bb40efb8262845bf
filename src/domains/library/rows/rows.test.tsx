/*
 * Renders the parts of a library row and checks what the user sees: the icon, the subtitle's
 * skeleton, the result of a press and the life of a swipe action. The tables override a few fields
 * of one base track and name the expected outcome. The icon cases drive the shared player store
 * directly, and the swipe test holds the action's promises itself, so neither needs real playback
 * or a backend call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { playerStore, type PlayerStore } from '#/core/player';
import { SwipeableElement } from '#/core/rows/swipeable/SwipeableElement';
import { StartOutlined } from '#/designsystem';
import { aLibraryItem } from '#/devtools/schemaMocks.generated';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { renderWithService } from '#/testing/renderWithService';
import { LibraryItemIcon } from './LibraryItemIcon';
import { LibraryItemView } from './LibraryItemView';
import { LibraryItemSubtitle } from './subtitle/LibraryItemSubtitle';

type Fields = Partial<LibraryItemFragment>;

/**
 * A finished, unmastered original: the one combination whose row unfolds outside the mini library.
 * Each case changes only the fields it is about.
 */
const track = (fields?: Fields): LibraryItemFragment => ({
  ...aLibraryItem(),
  id: 'take',
  name: 'Take',
  type: 'Audio',
  assetKind: 'Original',
  previewState: 'Completed',
  isMaster: false,
  stemInfo: null,
  ...fields,
});
const icon = (name: string) => screen.queryByLabelText(name, { includeHiddenElements: true });

// The master flag outranks the stem type: a mastered drum stem shows AudioFileMastered, not
// StemDrumFile.
test.each<[Fields, string]>([
  [{}, 'AudioFile'],
  [{ stemInfo: { stemType: 'Drums' } }, 'StemDrumFile'],
  [{ stemInfo: { stemType: 'Drums' }, isMaster: true }, 'AudioFileMastered'],
  [{ type: 'Album', isMaster: true }, 'AlbumMastered'],
  [{ type: 'StudioAI' }, 'FileAiOutlined'],
])('the icon of %j is %s', (fields, name) => {
  render(<LibraryItemIcon item={track(fields)} />);
  expect(icon(name)).not.toBeNull();
});

// With Google Cast connected its state decides, so a local 'Playing' beside a cast 'Paused' still
// gives the plain icon.
test.each<[Partial<PlayerStore>, string]>([
  [{ playerState: 'Playing' }, 'Current track'],
  [{ playerState: 'Loading' }, 'Loading'],
  [{ playerState: 'Paused' }, 'AudioFile'],
  [{ playerState: 'Playing', currentItem: undefined }, 'AudioFile'],
  [{ playerState: 'Playing', isGoogleCastConnected: true, googleCastPlayerState: 'Paused' }, 'AudioFile'],
])('with the player at %j the icon is "%s"', (state, name) => {
  render(<LibraryItemIcon item={track()} />);
  // Set after rendering, so the icon has to follow the store. The case's state is spread last,
  // which lets one case remove the current item.
  act(() => playerStore.set('test', { currentItem: { id: 'take', url: '', title: '' }, ...state }));
  expect(icon(name)).not.toBeNull();
});

test('a skeleton stands in only for a subtitle that cannot be made yet', () => {
  render(<LibraryItemSubtitle item={{}} isLoading />);
  expect(screen.queryByTestId('subtitle-skeleton')).not.toBeNull();
  // The format alone is enough for a text, so the skeleton goes although isLoading is still true.
  screen.rerender(<LibraryItemSubtitle item={{ audioInfo: { format: 'mp3' } }} isLoading />);
  expect(screen.queryByTestId('subtitle-skeleton')).toBeNull();
});

// 'unfolds' reveals Play original without calling onPress, 'acts' hands the item to onPress, and
// 'rests' does neither.
test.each<[Fields, { isMiniLibrary?: boolean; isDisabled?: boolean }, string]>([
  [{}, {}, 'unfolds'],
  [{}, { isMiniLibrary: true }, 'acts'],
  [{ isMaster: true }, {}, 'acts'],
  [{ assetKind: 'Stem' }, {}, 'acts'],
  [{ previewState: 'Processing' }, {}, 'acts'],
  [{ type: 'Folder' }, {}, 'acts'],
  [{}, { isMiniLibrary: true, isDisabled: true }, 'rests'],
])('pressed, the row of %j with %j %s', async (fields, props, outcome) => {
  const onPress = jest.fn();
  const item = track(fields);
  await renderWithService(<LibraryItemView {...{ item, onPress, ...props }} onMenuIconPress={jest.fn()} />);
  fireEvent.press(screen.getByText('Take'));

  // Comparing the whole call list also catches a second call or a different item.
  expect(onPress.mock.calls).toEqual(outcome === 'acts' ? [[item]] : []);
  expect(!!screen.queryByText('Play original')).toBe(outcome === 'unfolds');
  expect(!!screen.queryByLabelText('More actions for Take')).toBe(!props.isMiniLibrary);
});

test('a swipe action is busy while it runs, and closes its row only when it has succeeded', async () => {
  // Each run that starts leaves its settlers here, so the length counts the runs and the test
  // chooses how each one ends.
  const runs: { resolve(): void; reject(error: Error): void }[] = [];
  const onPress = () => new Promise<void>((resolve, reject) => runs.push({ resolve, reject }));
  const onDone = jest.fn();
  const looks = { backgroundColor: 'blue', textColor: 'white', Icon: StartOutlined };
  render(<SwipeableElement text="Mute" {...{ onPress, onDone, ...looks }} />);

  fireEvent.press(screen.getByText('Mute'));
  // Pressed while the first run is pending, so it must start nothing; the icon is gone for as long
  // as the action is busy.
  fireEvent.press(screen.getByText('Mute'));
  expect(runs).toHaveLength(1);
  expect(icon('StartOutlined')).toBeNull();

  // A refusal ends the busy state without onDone, which is why the next press can start runs[1].
  await act(async () => runs[0]?.reject(new Error('refused')));
  expect(onDone).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Mute'));
  await act(async () => runs[1]?.resolve());
  expect(onDone).toHaveBeenCalledTimes(1);
});
