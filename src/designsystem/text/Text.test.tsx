/*
 * Checks which styles `Text` ends up with, alone and nested, and whether a disabled link still
 * reacts to a press.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { palette } from '../tokens';
import { Text } from './Text';

test('a colour beats the contrast, and a nested run leaves size and colour to its sentence', () => {
  render(
    <Text testID="sentence" size="sm" contrast="low" color={palette.neutral[500]}>
      A{' '}
      <Text testID="run" style={{ fontWeight: 'bold' }}>
        word
      </Text>
    </Text>,
  );
  expect(screen.getByTestId('sentence')).toHaveStyle({ color: palette.neutral[500], fontSize: 13 });
  // Compares the whole flattened style, since `toHaveStyle` would also pass if the run carried an
  // extra size or colour.
  expect(StyleSheet.flatten(screen.getByTestId('run').props.style)).toEqual({ fontWeight: 'bold' });
});

// The second value is the number of calls expected from one press.
test.each([
  [false, 1],
  [true, 0],
])('a link with disabled %s runs its action %d times', async (disabled, times) => {
  const onPress = jest.fn();
  render(
    <Text isLink disabled={disabled} onPress={onPress}>
      Cancel changes
    </Text>,
  );
  await userEvent.press(screen.getByRole('link', { name: 'Cancel changes' }));
  expect(onPress).toHaveBeenCalledTimes(times);
});
