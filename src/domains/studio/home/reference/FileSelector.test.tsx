/*
 * Drives the selector with a mocked picker and player, and checks what reaches `onFileSelected`
 * and whether the player is unloaded. `arrange` renders the selector and presses its button, but
 * doesn't wait, so the pick is still pending when it returns.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NotificationProvider } from '#/designsystem';
import { pickDocument } from '#/platform/documentPicker';
import { createFilePlayer } from '#/platform/filePlayer';
import { FileSelector } from './FileSelector';

/**
 * In bytes this is 500 × 1024 × 1024.
 */
const Limit = 524_288_000;

function arrange(size: number) {
  const player = { getStatus: jest.fn(), play: jest.fn(), pause: jest.fn(), unload: jest.fn() };
  const onFileSelected = jest.fn();
  jest.mocked(pickDocument).mockResolvedValue({ name: 'idea.mp3', uri: 'content://idea', size });
  jest.mocked(createFilePlayer).mockResolvedValue(player);
  render(
    <>
      <FileSelector onFileSelected={onFileSelected} />
      <NotificationProvider />
    </>,
  );
  fireEvent.press(screen.getByText('Select audio reference file'));
  return { player, onFileSelected };
}

test('a file at the limit is taken, and its removal unloads the preview', async () => {
  const { player, onFileSelected } = arrange(Limit);
  fireEvent.press(await screen.findByLabelText('Remove audio reference file'));
  // The whole list of calls is compared, so a further call would fail the test too.
  expect(onFileSelected.mock.calls).toEqual([[expect.objectContaining({ name: 'idea.mp3' })], [undefined]]);
  expect(player.unload).toHaveBeenCalledTimes(1);
});

test('one byte more is refused', async () => {
  const { onFileSelected } = arrange(Limit + 1);
  expect(await screen.findByText('idea.mp3 - File size exceeds limit')).toBeOnTheScreen();
  expect(onFileSelected).not.toHaveBeenCalled();
});

test('a pick that ends after the selector has gone leaves no player and no file', async () => {
  const { player, onFileSelected } = arrange(1000);
  screen.unmount();
  // The empty `act` lets the pending promises settle, so the rest of `select` runs after the
  // unmount and before the expectations.
  await act(async () => {});
  expect(player.unload).toHaveBeenCalledTimes(1);
  expect(onFileSelected).not.toHaveBeenCalled();
});
