import type { ComponentProps } from 'react';
import { action, NotCenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { PreviewPreparingView } from './PreviewPreparingView';

type Args = ComponentProps<typeof PreviewPreparingView>;

export default {
  title: 'Domains/Library/Components/PreviewPreparing',
  component: PreviewPreparingView,
  decorators: [NotCenterViewDecorator],
  args: {
    isError: false,
    progress: 0,
    currentProgressStepName: 'Analyzing your music',
    handleOnPress: action('On press'),
  },
} satisfies Meta<Args>;

export const Default: StoryObj<Args> = {};
export const Progress: StoryObj<Args> = {
  args: { progress: 0.85, currentProgressStepName: 'Generating preview' },
};
export const Error: StoryObj<Args> = {
  args: { isError: true, errorSubtitle: 'Specific error message can go there' },
};
