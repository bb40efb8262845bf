import type { ComponentProps } from 'react';
import { CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { Alert } from './Alert';
import { OrderedList } from './OrderedList';

export default {
  title: 'DesignSystem/Alert',
  component: Alert,
  decorators: [CenterViewDecorator],
  argTypes: {
    palette: { control: { type: 'select', options: ['default', 'success', 'warning', 'danger'] } },
  },
} satisfies Meta;

const story = (args: Partial<ComponentProps<typeof Alert>>): StoryObj => ({
  args: { palette: 'default', ...args },
});
const onlyTitle = 'This alert has only a title and no content';

export const DefaultAlert = story({ title: 'Default Alert', content: 'This is a default alert' });
export const SuccessAlert = story({
  title: 'Success Alert',
  content: 'This is a success alert',
  palette: 'success',
});
export const WarningAlert = story({
  title: 'Warning Alert',
  content: 'This is a warning alert',
  palette: 'warning',
});
export const DangerAlert = story({
  title: 'Danger Alert',
  content: 'This is a danger alert',
  palette: 'danger',
});
export const AlertWithOnlyContent = story({ content: 'This alert has only content and no title' });
export const AlertWithOnlyTitle = story({ title: onlyTitle });
export const AlertWithCustomContent = story({
  title: onlyTitle,
  content: <OrderedList data={['Custom list item 1', 'Custom list item 2']} />,
});
