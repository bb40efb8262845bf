/*
 * Checks that the avatar falls back to initials once its picture reports an error.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Avatar } from './Avatar';

/**
 * The avatar's box is `aria-hidden`, so queries must ask for hidden elements to find what is in
 * it.
 */
const hidden = { includeHiddenElements: true };

test('the initials take the place of a picture that fails to load', () => {
  render(<Avatar size={48} name="Alex Rivers" avatarUrl="http://localhost/alex.png" />);
  expect(screen.queryByText('AR', hidden)).toBeNull();

  fireEvent(screen.getByTestId('avatar-picture', hidden), 'error', { nativeEvent: { error: 'Not found' } });
  // 0.4 times 48 is 19.2, rounded down to 19.
  expect(screen.getByText('AR', hidden)).toHaveStyle({ fontSize: 19 });
  expect(screen.queryByTestId('avatar-picture', hidden)).toBeNull();
});
