/*
 * Checks which buttons a state view offers, how they behave while an action runs, and which
 * message the error view picks. Opening links and reachability are mocked, so each case sets its
 * own conditions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { openURL } from '#/platform/links';
import { useIsInternetReachable } from '#/platform/network';
import { GenericErrorView } from './GenericErrorView';
import { GenericStateView } from './GenericStateView';

jest.mock('#/platform/links', () => ({ openURL: jest.fn() }));
jest.mock('#/platform/network', () => ({ useIsInternetReachable: jest.fn() }));

const onPress = () => undefined;
const button = (name: string) => screen.getByRole('button', { name });

// The last column is the number of buttons expected. In the first row the primary lacks its
// `onPress`, so the complete secondary is hidden too and the count is 0.
test.each([
  [{ title: 'Go' }, { title: 'Back', onPress }, 0],
  [{ title: '', onPress }, { title: 'Back', onPress }, 0],
  [{ title: 'Go', onPress }, { title: 'Back' }, 1],
  [{ title: 'Go', onPress }, { title: 'Back', onPress }, 2],
])(
  'a button needs a title and an action, and the second needs the first (%#)',
  (primary, secondary, count) => {
    render(<GenericStateView button={{ primary, secondary }} />);
    expect(screen.queryAllByRole('button')).toHaveLength(count);
  },
);

// 'Help' is the link. It shares the primary button's tracker, so pressing it makes 'Go' busy.
test.each([
  ['Go', 'Go', 'Back'],
  ['Back', 'Back', 'Go'],
  ['Help', 'Go', 'Back'],
])('while "%s" works, "%s" is busy and "%s" only disabled', async (pressed, busy, waiting) => {
  // Replaced by the promise's own `resolve` once `work` runs, so the test decides when the action
  // ends.
  let finish = () => {};
  const work = () => new Promise<void>((resolve) => (finish = resolve));
  // The reset drops the calls of earlier rows, which the check on `calls` below would otherwise
  // count.
  jest.mocked(openURL).mockReset().mockImplementation(work);
  render(
    <GenericStateView
      link={{ title: 'Help', url: 'http://localhost/help' }}
      button={{ primary: { title: 'Go', onPress: work }, secondary: { title: 'Back', onPress: work } }}
    />,
  );

  fireEvent.press(screen.getByText(pressed));
  expect(jest.mocked(openURL).mock.calls).toEqual(pressed === 'Help' ? [['http://localhost/help']] : []);
  expect(button(busy)).toBeBusy();
  expect(button(waiting)).not.toBeBusy();
  expect(button(waiting)).toBeDisabled();

  // The async `act` lets the code waiting on the promise run and update the state before the
  // buttons are checked.
  await act(async () => finish());
  expect(button(busy)).toBeEnabled();
  expect(button(waiting)).toBeEnabled();
});

// `null` must behave like `true`: only `false` replaces the caller's title and turns 'Retry' into
// 'Reload'.
test.each([
  [true, 'No earnings', 'Retry'],
  [null, 'No earnings', 'Retry'],
  [false, 'Looks like you’re offline', 'Reload'],
])('with reachability %s the error view says "%s" and offers "%s"', async (isReachable, title, action) => {
  jest.mocked(useIsInternetReachable).mockReturnValue(isReachable);
  const retry = jest.fn();
  render(<GenericErrorView title="No earnings" onPressRetry={retry} />);

  expect(screen.getByText(title)).toBeTruthy();
  await act(async () => fireEvent.press(button(action)));
  expect(retry).toHaveBeenCalledTimes(1);
});
