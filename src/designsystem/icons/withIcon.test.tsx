import { render, screen } from '@testing-library/react-native';
import Svg, { Path } from 'react-native-svg';
import { RawFileOutlined } from './media';
import { withIcon } from './withIcon';

const Minus = withIcon(
  '<svg viewBox="0 0 24 24" width="{size}" height="99" aria-label="old" stroke="currentColor"><path d="M5 12h14"/></svg>',
  'Minus',
);

test('each use has its own size and colour, whatever the stored root says, over one reading of the text', () => {
  render(
    <>
      <Minus size={16} color="red" />
      <Minus size={40} color="blue" />
    </>,
  );

  const [small, large] = screen.UNSAFE_getAllByType(Svg).map(({ props }) => props);
  expect(small).toMatchObject({
    width: 16,
    height: 16,
    color: 'red',
    stroke: 'currentColor',
    viewBox: '0 0 24 24',
  });
  expect(large).toMatchObject({ width: 40, height: 40, color: 'blue' });
  expect(small).not.toHaveProperty('ariaLabel');
  expect(screen.UNSAFE_getAllByType(Path)).toHaveLength(2);
  expect(small?.children).toBe(large?.children);
});

test('an icon is labelled with its name, but a screen reader meets it only when it has a title', () => {
  render(
    <>
      <RawFileOutlined />
      <Minus title="Less" />
    </>,
  );

  expect(screen.getByLabelText('RawFile', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.getAllByRole('img')).toEqual([screen.getByLabelText('Less')]);
});
