import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NotificationProvider } from './NotificationProvider';
import { addNotification, notificationStore } from './notificationStore';

jest.useFakeTimers();
beforeEach(notificationStore.reset);

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const shown = () => screen.queryAllByText(/toast/).map((text) => text.props.children as string);

test('each toast keeps its own time, and a persistent one waits for the user', () => {
  render(<NotificationProvider />);
  act(() => addNotification({ content: 'first toast', timeout: 0 }));
  wait(2000);
  act(() => addNotification({ content: 'second toast', timeout: 1500 }));
  act(() => addNotification({ content: 'lasting toast', isPersistent: true }));
  wait(999);
  expect(shown()).toHaveLength(3);
  wait(1);
  expect(shown()).toEqual(['second toast', 'lasting toast']);
  wait(60_000);
  expect(shown()).toEqual(['lasting toast']);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(shown()).toEqual([]);
});

test('a press on the message closes the toast and then acts, if there is an action', () => {
  const calls: string[] = [];
  addNotification({ content: 'plain toast' });
  addNotification({
    content: 'active toast',
    onPress: () => calls.push('press'),
    onClose: () => calls.push('close'),
  });
  render(<NotificationProvider />);
  fireEvent.press(screen.getByText('plain toast'));
  fireEvent.press(screen.getByText('active toast'));
  expect(calls).toEqual(['close', 'press']);
  expect(shown()).toEqual(['plain toast']);
});
