/*
 * Shows the text component plain, as a link, and as a link with its own colour.
 */
import { action, CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { palette } from '../tokens';
import { Text, type TextProps } from './Text';

type Story = StoryObj<TextProps>;

export default {
  title: 'DesignSystem/Text',
  component: Text,
  decorators: [CenterViewDecorator],
} satisfies Meta;

export const Default: Story = { args: { children: 'Text' } };
export const Link: Story = { args: { isLink: true, children: 'Link', onPress: action('On press') } };
/**
 * Differs from `Link` only in `color`, which wins because `Text` applies it after the link style.
 */
export const LinkWithColor: Story = { args: { ...Link.args, color: palette.danger[500] } };
