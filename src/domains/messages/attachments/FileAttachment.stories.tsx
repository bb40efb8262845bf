/*
 * Shows the file card for a video, a text file, a raw file and a deleted file. The background
 * comes from the shared args, and the helper gives each story the same size in bytes.
 */
import { palette } from '#/designsystem';
import { CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import type { Attachment } from '../client/types';
import { AttachmentStates, AttachmentTypes } from '../constants';
import type { CardProps } from './card';
import { FileAttachment } from './FileAttachment';

export default {
  title: 'Domains/Messages/Components/Attachments/File',
  component: FileAttachment,
  decorators: [CenterViewDecorator],
  args: { backgroundColor: palette.neutral[800] },
  argTypes: { attachment: { control: 'object' }, backgroundColor: { control: 'color' } },
} satisfies Meta<CardProps>;

/**
 * The size is spread last, so it replaces one that a story passes.
 */
const card = (attachment: Attachment): StoryObj<CardProps> => ({
  args: { attachment: { ...attachment, file_size: 5400 } },
});

export const Video = card({ type: AttachmentTypes.TavroVideoMessaging, title: 'Video file title' });
export const Text = card({ type: AttachmentTypes.Text, title: 'Text file title' });
export const Raw = card({ type: AttachmentTypes.Raw, title: 'Raw file title' });
/**
 * Has a size like the others, but the card shows the notice of deletion in its place.
 */
export const Deleted = card({
  type: AttachmentTypes.Text,
  title: 'Raw file title',
  state: AttachmentStates.Deleted,
});
