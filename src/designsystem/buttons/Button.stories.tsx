/*
 * Shows the button's variants together in one story and single combinations of variant, size, icon
 * and state in the others. `story` gives them a title and a logged press, while `pill` and
 * `checkAt` hold the args that several of them share.
 */
import { View } from 'react-native';
import { action, CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { CheckIcon, MeatballsFilled } from '../icons';
import { spacing } from '../tokens';
import { Button, type ButtonProps } from './Button';

export default {
  title: 'DesignSystem/Button',
  component: Button,
  decorators: [CenterViewDecorator],
  argTypes: {
    title: { control: 'text' },
    variant: { control: 'radio', options: ['primary', 'ghost', 'secondary', 'subtle', 'danger'] },
    size: { control: 'radio', options: ['sm', 'md'] },
    isRounded: { control: 'boolean' },
    isDisabled: { control: 'boolean' },
    isLoading: { control: 'boolean' },
  },
} satisfies Meta;

/**
 * The story's own args are spread last, so they win over the shared title and press handler.
 */
const story = (args: ButtonProps = {}): StoryObj<ButtonProps> => ({
  args: { title: 'Click me', onPress: action('On press'), ...args },
});
/**
 * `as const` keeps `'sm'` a literal; widened to `string`, it would not pass as a size.
 */
const pill = { size: 'sm', isRounded: true } as const;
const checkAt = (position: 'left' | 'right') => ({ Element: CheckIcon, position });

/**
 * `variant` is set after `args`, so its control has no effect here, while the other controls
 * change all five buttons at once.
 */
export const AllButtons: StoryObj<ButtonProps> = {
  ...story(),
  render: (args) => (
    <View style={{ gap: spacing.lg }}>
      {(['primary', 'secondary', 'ghost', 'danger', 'subtle'] as const).map((variant) => (
        <Button key={variant} {...args} variant={variant} />
      ))}
    </View>
  ),
};
/**
 * Spells out what the button falls back to anyway, so that the controls start with a value.
 */
export const DefaultButton = story({
  variant: 'primary',
  size: 'md',
  isRounded: false,
  isDisabled: false,
  isLoading: false,
});
export const PrimarySmallRounded = story({ variant: 'primary', ...pill });
/**
 * The spinner stands in for the title, and the button takes no presses.
 */
export const PrimaryLoading = story({ variant: 'primary', isLoading: true });
export const PrimaryWithIcon = story({ variant: 'primary', ...pill, icon: checkAt('left') });
export const Secondary = story({ variant: 'secondary' });
export const Ghost = story({ variant: 'ghost' });
export const GhostWithIcon = story({ variant: 'ghost', icon: checkAt('right') });
export const Danger = story({ variant: 'danger' });
export const DangerWithIcon = story({ variant: 'danger', icon: checkAt('right') });
export const Subtle = story({ variant: 'subtle' });
export const SubtleWithIcon = story({ variant: 'subtle', ...pill, icon: checkAt('left') });
/**
 * The icon has a size but no position, which leaves its side to `ButtonTextWithIcon`. The shared
 * title is still there.
 */
export const RoundedWithIcon = story({
  variant: 'primary',
  size: 'md',
  isRounded: true,
  icon: { Element: MeatballsFilled, size: 24 },
});
