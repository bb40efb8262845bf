import { render, screen } from '@testing-library/react-native';
import { Button, Chip, CloseButton } from '.';

test.each([
  ['a small button', 36, <Button key="" size="sm" title="Go" />],
  ['a small cross', 24, <CloseButton key="" size={24} />],
  ['a chip', 32, <Chip key="" name="Go" onPress={() => {}} />],
])('%s, %d high, takes touches over 44', (_, height, control) => {
  render(control);
  const { hitSlop = 0 } = screen.getByRole('button').props as { hitSlop?: number | { top: number } };
  expect(height + 2 * (typeof hitSlop === 'number' ? hitSlop : hitSlop.top)).toBeGreaterThanOrEqual(44);
});
