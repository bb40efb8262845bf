import { render, screen, userEvent } from '@testing-library/react-native';
import { MusicNote } from '../icons';
import { Badge } from './Badge';
import { Chip } from './Chip';
import type { ChipMarkProps } from './ChipMark';

const hidden = { includeHiddenElements: true };

test.each<[ChipMarkProps, string[]]>([
  [{ Icon: { Component: MusicNote }, isError: true, isLoading: true, fallback: 'A B' }, ['MusicNote']],
  [{ isError: true, isLoading: true, fallback: 'A B' }, ['WarningFilled']],
  [{ isLoading: true, fallback: 'A B' }, ['Loading']],
  [{ fallback: 'A B' }, ['AB']],
  [{}, []],
])('a chip has one leading mark at most (%#)', (props, marks) => {
  render(<Chip name="Vocals" {...props} />);
  const isShown = (mark: string) => screen.queryByLabelText(mark, hidden) ?? screen.queryByText(mark, hidden);
  expect(['MusicNote', 'WarningFilled', 'Loading', 'AB'].filter(isShown)).toEqual(marks);
});

test.each([
  [{}, ['dismiss', 'press']],
  [{ isDisabled: true }, ['press']],
  [{ isLoading: true }, ['press']],
])('pressing the cross and then the label of a chip with %j runs %j', async (props, expected) => {
  const ran: string[] = [];
  render(
    <Chip name="Vocals" onPress={() => ran.push('press')} onDismiss={() => ran.push('dismiss')} {...props} />,
  );

  await userEvent.press(screen.getByRole('button', { name: 'Remove Vocals' }));
  await userEvent.press(screen.getByRole('button', { name: 'Vocals' }));
  expect(ran).toEqual(expected);
});

test('a badge strikes its label only when a second text replaces it', () => {
  const struck = { textDecorationLine: 'line-through' } as const;
  render(<Badge text="$9" strikethroughText="Free" />);
  expect(screen.getByText('$9')).toHaveStyle(struck);
  expect(screen.getByText('Free')).not.toHaveStyle(struck);

  screen.rerender(<Badge text="$9" strikethroughText="" />);
  expect(screen.getByText('$9')).not.toHaveStyle(struck);
});
