/*
 * Shows the studio's text input empty, disabled, filled, restyled, with an icon and over several
 * lines. Each story sets just the props it is about and leaves the rest to the input's defaults.
 */
import type { ComponentProps } from 'react';
import { palette, SearchOutlined, spacing } from '#/designsystem';
import { CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { Input } from './Input';

type Story = StoryObj<ComponentProps<typeof Input>>;

export default {
  title: 'DesignSystem/Input',
  component: Input,
  decorators: [CenterViewDecorator],
} satisfies Meta;

/**
 * Shared by both multiline stories, so that the icon is the real difference between them. The
 * border makes the box visible, as the input draws none itself.
 */
const box = {
  multiline: true,
  containerStyle: { borderRadius: spacing.sm, borderWidth: 1, borderColor: palette.neutral[700] },
};

export const Default: Story = { args: { placeholder: 'Default input' } };
export const Disabled: Story = { args: { placeholder: 'Disabled input', editable: false } };
export const WithValue: Story = { args: { placeholder: 'With value', value: 'Hello world' } };
export const CustomContainerStyle: Story = {
  args: {
    placeholder: 'Custom style',
    containerStyle: { backgroundColor: palette.neutral[900], borderRadius: spacing.sm },
  },
};
/**
 * `style` reaches the text field itself, whereas `containerStyle` reaches the row around it.
 */
export const CustomInputStyle: Story = {
  args: { placeholder: 'Custom input style', style: { fontWeight: 'bold' } },
};
export const WithIcon: Story = { args: { placeholder: 'With icon', icon: SearchOutlined } };
export const Multiline: Story = { args: { placeholder: 'Multiline input', ...box } };
export const WithIconMultiline: Story = {
  args: { placeholder: 'With icon multiline input', icon: SearchOutlined, ...box },
};
