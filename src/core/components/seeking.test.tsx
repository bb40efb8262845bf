/*
 * Checks the seek bar, the two-layer waveform and the waveform download through what a user or
 * caller would notice: labels, callbacks and hook results. Touches bypass gesture recognition,
 * because `touch` looks up the drag by its test id and calls its handlers directly. A component
 * therefore has to be rendered and laid out before it is touched. The layout is 200 points wide,
 * so a position divided by 200 is the share that a callback should get.
 */
import { act, fireEvent, renderAsync, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PanGesture } from 'react-native-gesture-handler';
import { getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { makeMutable } from 'react-native-reanimated';
import { notificationStore } from '#/designsystem';
import { OriginalMasterWaveformRender, SeekProgressBar, useFetchWaveform } from '.';

const slider = () => screen.getByRole('slider');
/**
 * Jest lays nothing out, so the size has to be sent by hand. Without it the components would have
 * no measured width to divide a position by.
 */
const layOut = () =>
  act(async () => fireEvent(slider(), 'layout', { nativeEvent: { layout: { width: 200, height: 50 } } }));

/**
 * 'Release' and 'Terminate' both end the drag and differ in the success flag alone, which
 * `useHorizontalTouch` turns into `onEnd` or `onCancel`.
 */
function touch(phase: 'Start' | 'Move' | 'Release' | 'Terminate', x: number) {
  const { handlers } = getByGestureTestId('sideways drag') as PanGesture;
  const event = { x } as Parameters<NonNullable<typeof handlers.onStart>>[0];
  act(() => {
    if (phase === 'Start') handlers.onStart?.(event);
    else if (phase === 'Move') handlers.onUpdate?.(event);
    else handlers.onEnd?.(event, phase === 'Release');
  });
}

describe('the seek bar', () => {
  async function renderBar(isDisabled = false) {
    const onPress = jest.fn();
    await renderAsync(
      <SeekProgressBar
        height={90}
        progress={makeMutable(0.5)}
        durationSeconds={30}
        isDisabled={isDisabled}
        onPress={onPress}
      />,
    );
    await layOut();
    return onPress;
  }

  test('follows the finger while it is inside, and reports where it left', async () => {
    const onPress = await renderBar();
    await screen.findByText('0:15');
    // x = 40 is a share of 0.2, which is 0:06 of 30 seconds. The move to -10 leaves that label
    // standing, yet the release reports the raw -10 / 200 = -0.05. `progress` stays at 0.5
    // throughout, so the label then returns to 0:15.
    touch('Start', 100);
    touch('Move', 40);
    touch('Move', -10);
    await screen.findByText('0:06');

    touch('Release', -10);
    expect(onPress.mock.calls).toEqual([[-0.05]]);
    await screen.findByText('0:15');
  });

  test.each([
    [false, [[0.5 + 5 / 30]]],
    [true, []],
  ])('a screen reader steps it by five seconds (disabled: %s)', async (isDisabled, calls) => {
    const onPress = await renderBar(isDisabled);
    // The action is called straight from the props, so in the disabled case the handler itself has
    // to stay silent.
    (slider().props.onAccessibilityAction as (event: object) => void)({
      nativeEvent: { actionName: 'increment' },
    });
    expect(onPress.mock.calls).toEqual(calls);
  });
});

describe('the two-layer waveform', () => {
  async function renderWaveform(playbackDuration: number) {
    const calls: unknown[] = [];
    await renderAsync(
      <OriginalMasterWaveformRender
        originalWaveformData={[1, 2]}
        playbackDuration={playbackDuration}
        playbackRelativePosition={0}
        internalSeekStart={() => calls.push('start')}
        onValueChange={(share) => calls.push(share)}
        internalSeekEnd={(seconds) => calls.push(`end at ${seconds} s`)}
      />,
    );
    return calls;
  }

  test.each(['Release', 'Terminate'] as const)(
    'ignores a tremble, and ends the seek on %s',
    async (ending) => {
      const calls = await renderWaveform(120);
      await layOut();
      touch('Start', 100);
      touch('Move', 101);
      touch('Move', 150);
      touch(ending, 150);
      // The move from 100 to 101 is shorter than a bar's width of 2 and reports nothing. The move
      // to 150 counts as a new start with 0.75, and either ending repeats that share before giving
      // 0.75 * 120 = 90 seconds.
      expect(calls).toEqual(['start', 0.5, 'start', 0.75, 0.75, 'end at 90 s']);
    },
  );

  test('takes no touches until the duration is known', async () => {
    await renderWaveform(0);
    expect(screen.getByLabelText('Loading')).toBeTruthy();
    expect(screen.queryByRole('slider')).toBeNull();
  });
});

test('a waveform file belongs to its address, and only an unreadable one is told', async () => {
  const files: Record<string, string> = { a: '{"outputWavform":[1,2]}', b: '{}', c: '<html>' };
  jest.spyOn(console, 'error').mockImplementation();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (url) => ({ json: async () => JSON.parse(files[url as string]!) }) as Response);
  const { result, rerender } = renderHook(useFetchWaveform, { initialProps: 'a' });
  await waitFor(() => expect(result.current.fetchedWaveform).toEqual([1, 2]));

  // The store keeps its notifications between rounds, so these are running totals. Valid JSON
  // without a waveform adds none, while text that fails to parse adds one.
  for (const [url, toasts] of [
    ['b', 0],
    ['c', 1],
  ] as const) {
    rerender(url);
    // Checked right after the new address, before any answer: the waveform of the previous address
    // must be gone already.
    expect(result.current).toEqual({ fetchInProgress: true });
    await waitFor(() => expect(result.current).toEqual({ fetchInProgress: false }));
    expect(notificationStore.getState().notificationsMap.size).toBe(toasts);
  }
});
