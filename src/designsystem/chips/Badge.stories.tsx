import { View } from 'react-native';
import { CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { ClockOutlined } from '../icons';
import { Badge, type BadgeProps } from './Badge';

type Story = StoryObj<BadgeProps>;

const variants = ['default', 'inverted', 'primary', 'secondary', 'warning', 'danger'] as const;

export default {
  title: 'DesignSystem/Badge',
  component: Badge,
  decorators: [CenterViewDecorator],
  argTypes: {
    text: { control: 'text' },
    variant: { control: 'radio', options: variants },
    isRounded: { control: 'boolean' },
    strikethroughText: { control: 'text' },
  },
} satisfies Meta;

export const AllBadges: Story = {
  render: ({ text = 'Active', isRounded, strikethroughText }) => (
    <View style={{ gap: 10 }}>
      {variants.map((variant) => (
        <Badge key={variant} {...{ variant, text, isRounded, strikethroughText }} />
      ))}
    </View>
  ),
};
export const DefaultBadge: Story = { args: { text: 'Default case', variant: 'default' } };
export const PrimarySmallRounded: Story = { args: { text: 'Active', variant: 'primary', isRounded: true } };
export const PrimaryWithIcon: Story = { args: { ...PrimarySmallRounded.args, icon: ClockOutlined } };
export const SecondaryNotRounded: Story = {
  args: { text: 'Secondary case', variant: 'secondary', isRounded: false },
};
export const Danger: Story = { args: { text: 'Danger case', variant: 'danger' } };
export const Strikethrough: Story = {
  args: { text: 'Strikethrough case', strikethroughText: 'Strikethrough', variant: 'inverted' },
};
