/*
 * Shows the avatar round and square, with initials and with a picture, and offers controls for its
 * main props.
 */
import type { ComponentProps } from 'react';
import { CenterViewDecorator, placeholderPicture, type Meta, type StoryObj } from '#/devtools/storyKit';
import { Avatar } from './Avatar';

type Story = StoryObj<ComponentProps<typeof Avatar>>;

export default {
  title: 'DesignSystem/Avatar',
  component: Avatar,
  decorators: [CenterViewDecorator],
  argTypes: {
    name: { control: 'text' },
    avatarUrl: { control: 'text' },
    size: { control: 'number' },
    isRound: { control: 'boolean' },
  },
} satisfies Meta;

export const NoImageRounded: Story = { args: { name: 'Mara Lindqvist', size: 64, isRound: true } };
/**
 * Builds on the args of the story above, so the two differ only in the picture.
 */
export const WithImageRounded: Story = {
  args: { ...NoImageRounded.args, avatarUrl: placeholderPicture('mara') },
};
/**
 * Without `isRound` the corner radius is 2; the round stories get 32, half their size.
 */
export const NoImageSquare: Story = { args: { name: 'Theo Adeyemi', size: 64 } };
