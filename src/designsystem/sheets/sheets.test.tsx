import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { EventIds, log } from '#/foundation/logging';
import { resetUserStores } from '#/foundation/store';
import { pendingAction } from '#/testing/pendingAction';
import { ClockOutlined as Icon, notificationStore, Text } from '..';
import {
  BottomActionSheet,
  BottomSheetContextWrapper,
  ConfirmBottomSheet,
  openActionsBottomSheet,
  openConfirmBottomSheet,
  registerMenuHeader,
  type ActionLook,
} from '.';

const button = (name: string) => screen.getByRole('button', { name });

beforeEach(() => {
  resetUserStores();
  render(
    <BottomSheetContextWrapper>
      <BottomActionSheet />
      <ConfirmBottomSheet />
    </BottomSheetContextWrapper>,
  );
});

describe('the confirm sheet', () => {
  const question = { title: 'Sure?', text: 'For good.' };

  test.each(['resolve', 'reject'] as const)(
    'is busy until its action ends (%s), then closes',
    async (end) => {
      const action = pendingAction();
      act(() => openConfirmBottomSheet({ ...question, submitButton: { onPress: action.run } }));
      fireEvent.press(button('Delete'));
      expect(button('Delete')).toBeBusy();
      expect(button('Cancel')).toBeDisabled();
      await act(async () => action[end](undefined));
      expect(screen.queryByText('Sure?')).toBeNull();
    },
  );

  test('a question that follows a slow action is neither busy with it nor closed by its end', async () => {
    const action = pendingAction();
    act(() => openConfirmBottomSheet({ ...question, submitButton: { onPress: action.run } }));
    fireEvent.press(button('Delete'));
    act(() => openConfirmBottomSheet({ title: 'Next?', text: '', submitButton: { onPress() {} } }));
    expect(button('Cancel')).toBeEnabled();
    await act(async () => action.resolve());
    expect(screen.getByText('Next?')).toBeOnTheScreen();
  });

  test('leaves the closing to a cancel action of the caller', () => {
    const [submit, cancel] = [jest.fn(), jest.fn()];
    act(() =>
      openConfirmBottomSheet({
        ...question,
        submitButton: { onPress: submit },
        cancelButton: { onPress: cancel },
      }),
    );
    fireEvent.press(button('Cancel'));
    expect(cancel).toHaveBeenCalled();

    act(() => openConfirmBottomSheet({ ...question, body: 'Really', submitButton: { onPress: submit } }));
    expect(screen.getByText('Really')).toBeOnTheScreen();
    fireEvent.press(button('Cancel'));
    expect(screen.queryByText('Sure?')).toBeNull();
    expect(submit).not.toHaveBeenCalled();
  });
});

describe('the action sheet', () => {
  test('runs a row once at a time, and its new look stays with that menu', async () => {
    const action = pendingAction<ActionLook>();
    act(() => openActionsBottomSheet([{ text: 'Copy', Icon, onPress: action.run }]));
    fireEvent.press(button('Copy'));
    fireEvent.press(button('Copy'));
    await act(async () => action.resolve({ text: 'Copied' }));
    expect(action.run).toHaveBeenCalledTimes(1);
    expect(button('Copied')).toBeEnabled();

    act(() => openActionsBottomSheet([{ text: 'Remove', Icon, onPress: () => true }]));
    await act(async () => fireEvent.press(button('Remove')));
    expect(button('Remove')).toBeEnabled();
  });

  test('logs a failed action and frees its row', async () => {
    const logged = jest.spyOn(log, 'error').mockImplementation(() => {});
    const failure = new Error('broken');
    act(() =>
      openActionsBottomSheet([{ isCTA: true, text: 'Master', onPress: () => Promise.reject(failure) }]),
    );
    await act(async () => fireEvent.press(button('Master')));
    expect(logged).toHaveBeenCalledWith(expect.any(String), EventIds.BottomSheetPressError, failure);
    expect(button('Master')).toBeEnabled();
  });

  test.each([
    [{ name: 'Morning' }, 'library'],
    [{ releaseUIState: undefined }, 'release'],
  ])('heads the menu of %j with the %s header', (item, header) => {
    registerMenuHeader('library', () => <Text>library</Text>);
    registerMenuHeader('release', () => <Text>release</Text>);
    act(() =>
      openActionsBottomSheet([
        { text: 'Row', Icon },
        { isHeader: true, item },
      ]),
    );
    expect(screen.getByText(header)).toBeOnTheScreen();
  });

  test('answers an empty menu with a toast', () => {
    openActionsBottomSheet([]);
    expect([...notificationStore.getState().notificationsMap.values()]).toMatchObject([
      { variant: 'danger', content: 'Oops! Something went wrong' },
    ]);
  });
});
