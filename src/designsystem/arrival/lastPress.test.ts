/*
 * Feeds made-up presses to `notePress`. They carry their own timestamps, 150 to 600 ms after the
 * first, while the fake clock moves on by 3000 ms.
 */
import type { GestureResponderEvent } from 'react-native';
import { ignoreSecondTap, notePress } from './lastPress';

const press = (pageX: number, timestamp: number) =>
  notePress({ nativeEvent: { pageX, pageY: 800, timestamp } } as GestureResponderEvent);

test('the second half of a double tap is known by the finger’s time, however late the phone hears of it', () => {
  jest.useFakeTimers();
  press(145, 1000);
  ignoreSecondTap();
  jest.advanceTimersByTime(3000);
  expect([press(40, 1150), press(150, 1200), press(150, 1600)]).toEqual([false, true, false]);
});
