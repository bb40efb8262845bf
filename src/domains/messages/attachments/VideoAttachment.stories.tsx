/*
 * Shows the video card with a thumbnail, without one, and while its file is processed. The stories
 * share a sample video and a long press handler, and the navigation decorator is there because a
 * press navigates.
 */
import {
  action,
  CenterViewDecorator,
  NavigationDecorator,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import type { Attachment } from '../client/types';
import { AttachmentStates } from '../constants';
import { anAttachment } from '../stories/mocks';
import { SampleThumbnail, SampleVideo } from '../stories/samples';
import type { CardProps } from './card';
import { VideoAttachment } from './VideoAttachment';

export default {
  title: 'Domains/Messages/Components/Attachments/Video',
  component: VideoAttachment,
  decorators: [CenterViewDecorator, NavigationDecorator],
  args: { onLongPress: action('On long press') },
  argTypes: { attachment: { control: 'object' }, onLongPress: { action: 'long pressed' } },
} satisfies Meta<CardProps>;

/**
 * The sample address comes before the changes, so a story can replace it.
 */
const card = (changes: Attachment): StoryObj<CardProps> => ({
  args: { attachment: anAttachment({ previewUrl: SampleVideo, ...changes }) },
});

export const WithThumbnail = card({ thumbnailUrl: SampleThumbnail });
export const WithoutThumbnail = card({ thumbnailUrl: undefined });
/**
 * The card shows its loading mark only when both hold, no thumbnail and a state of Processing.
 */
export const LoadingState = card({ thumbnailUrl: undefined, state: AttachmentStates.Processing });
