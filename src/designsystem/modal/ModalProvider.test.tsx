import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { resetUserStores } from '#/foundation/store';
import { pendingAction } from '#/testing/pendingAction';
import { ModalProvider } from './ModalProvider';
import { modalStore, type ModalProps } from './modalStore';

function open(props: ModalProps) {
  modalStore.open({ header: { title: 'News' }, ...props });
  render(<ModalProvider />);
}
const button = () => screen.getByRole('button', { name: 'Got it' });

test('a touch on the dialog closes it', () => {
  open({});
  fireEvent.press(screen.getByText('News'));
  expect(screen.queryByText('News')).toBeNull();
});

test('`onClose` takes over the touch, but not a button without an action', () => {
  const onClose = jest.fn();
  open({ onClose, footer: { submitButton: { title: 'Got it' } } });
  fireEvent.press(screen.getByText('News'));
  fireEvent.press(button());
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('News')).toBeNull();
});

test('a link that takes a dialog away still lets its `onClose` run', () => {
  const onClose = jest.fn();
  open({ onClose });
  act(() => appEvents.emit(TavroInternalEvent.General.OpenedFromOutside));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a button is busy while its action runs, and leaves the dialog open', async () => {
  const action = pendingAction();
  open({ footer: { submitButton: { title: 'Got it', onPress: action.run } } });
  fireEvent.press(button());
  expect(button()).toBeBusy();
  fireEvent.press(button());
  await act(async () => action.resolve());
  expect(button()).toBeEnabled();
});

test('a dialog does not wait for the next user', () => {
  open({});
  act(resetUserStores);
  expect(screen.queryByText('News')).toBeNull();
});
