import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { keyboardStore } from '#/designsystem';
import { AnalyticsApplication, initAnalytics } from '#/foundation/analytics';
import { mountPlayer, settle } from '#/testing/mountPlayer';
import { playerPlay } from '../actions/play';
import { ActiveTrackPlayer } from './ActiveTrackPlayer';

const item = { id: 'a', url: 'a', title: 'Morning' };

async function showBarOn(name: string) {
  const mounted = await mountPlayer(
    <NavigationRouteContext value={{ key: name, name }}>
      <ActiveTrackPlayer analyticsApplication={AnalyticsApplication.Messages} />
    </NavigationRouteContext>,
  );
  expect(screen.queryByTestId('mini-player')).toBeNull();
  await settle(() => playerPlay(item));
  return mounted;
}

test('a press that resumes is counted as a play, and one that pauses is not', async () => {
  const track = jest.spyOn(initAnalytics(), 'trackAssetPlayedFromPlayerItem').mockResolvedValue(undefined);
  await showBarOn('Library');
  await settle(() => fireEvent.press(screen.getByRole('button', { name: 'Pause' })));
  await settle(() => fireEvent.press(screen.getByRole('button', { name: 'Play' })));
  expect(track.mock.calls).toEqual([[item, 'Popover', 'Messages']]);
});

test.each([
  ['Library', 63, 0],
  ['LibraryFolder', 0, 20],
  ['MessagesChannel', 0, 0],
])('on %s it reports a height of %i to the keyboard and pads by %i', async (name, height, paddingBottom) => {
  const reported = () => keyboardStore.getState().additionalBottomContentHeight;
  const { show } = await showBarOn(name);
  const bar = screen.getByTestId('mini-player');
  await settle(() => fireEvent(bar, 'layout', { nativeEvent: { layout: { height: 63 } } }));
  expect(bar).toHaveStyle({ paddingBottom });
  expect(reported()).toBe(height);
  await show(null);
  expect(reported()).toBe(0);
});
