import { render, screen, userEvent } from '@testing-library/react-native';
import { Pen, type SvgIconProps } from '../icons';
import { palette } from '../tokens';
import { Button, type ButtonProps } from './Button';
import { TouchableIcon } from './TouchableIcon';

test.each<[string, ButtonProps, string, number]>([
  ['at rest', {}, palette.primary[500], 1],
  ['disabled', { isDisabled: true }, palette.neutral[800], 0],
  ['loading', { isLoading: true }, palette.neutral[800], 0],
  [
    'loading in its own colours',
    { isLoading: true, loadingIndicatorStrokeColor: 'red' },
    palette.primary[500],
    0,
  ],
])(
  'a button %s keeps its name and takes presses only when ready',
  async (_, props, backgroundColor, presses) => {
    const onPress = jest.fn();
    render(<Button title="Save" onPress={onPress} {...props} />);
    const button = screen.getByRole('button', { name: 'Save' });

    expect(button).toHaveStyle({ backgroundColor });
    await userEvent.press(button);
    expect(onPress).toHaveBeenCalledTimes(presses);
  },
);

test.each([
  ['primary', palette.neutral[800]],
  ['subtle', palette.neutral[50]],
  ['for-onboarding', palette.neutral[50]],
] as const)('the icon of a %s button stands out from its background', (variant, color) => {
  const Icon = jest.fn<null, [SvgIconProps]>(() => null);
  render(<Button variant={variant} icon={{ Element: Icon }} />);
  expect(Icon.mock.lastCall?.[0].color).toBe(color);
});

test('a button is not redrawn for inputs that are new but say the same', () => {
  const Icon = jest.fn<null, [SvgIconProps]>(() => null);
  const button = (size: number) => <Button style={[{ margin: 1 }]} icon={{ Element: Icon, size }} />;
  render(button(20));
  const drawn = screen.getByRole('button').props;

  screen.rerender(button(20));
  expect(screen.getByRole('button').props).toBe(drawn);
  screen.rerender(button(24));
  expect(Icon.mock.lastCall?.[0].size).toBe(24);
});

test.each([
  [24, 10],
  [25, 10],
  [50, 0],
])('a touchable icon of %d reaches %d beyond its drawing', (size, reach) => {
  render(<TouchableIcon Icon={Pen} size={size} accessibilityLabel="Edit" />);
  expect(screen.getByRole('button', { name: 'Edit' }).props.hitSlop).toBe(reach);
});
