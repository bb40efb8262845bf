/*
 * Shows the audio card in its usual form, with a long name, with comments and before its file is
 * ready. Each story lays its changes over the same attachment, and a decorator supplies the
 * channel that the card reads from context.
 */
import { palette } from '#/designsystem';
import {
  action,
  CenterViewDecorator,
  NavigationDecorator,
  type Decorator,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import type { Attachment, Channel } from '../client/types';
import { AttachmentStates } from '../constants';
import { OwnChannelContext, type OwnChannel } from '../openChannel';
import { aChatChannel, anAttachment } from '../stories/mocks';
import { SampleAudio } from '../stories/samples';
import { AudioAttachment } from './AudioAttachment';
import type { CardProps } from './card';

const channel: Channel = aChatChannel({ id: '' });

/**
 * The card calls useOwnChannel, so it needs this provider around it. The cast is there because
 * only the channel is given.
 */
const ChannelDecorator: Decorator<CardProps> = (Story) => (
  <OwnChannelContext value={{ channel } as OwnChannel}>
    <Story />
  </OwnChannelContext>
);

export default {
  title: 'Domains/Messages/Components/Attachments/Audio',
  component: AudioAttachment,
  decorators: [CenterViewDecorator, NavigationDecorator, ChannelDecorator],
  argTypes: {
    attachment: { control: 'object' },
    backgroundColor: { control: 'color' },
    onLongPress: { action: 'long pressed' },
  },
} satisfies Meta<CardProps>;

/**
 * The changes are spread last, so a story can also remove a default by passing undefined.
 */
const card = (changes?: Attachment): StoryObj<CardProps> => ({
  args: {
    attachment: anAttachment({
      assetId: '1234',
      title: 'Audio title',
      previewUrl: SampleAudio,
      state: AttachmentStates.Available,
      ...changes,
    }),
    backgroundColor: palette.neutral[800],
    onLongPress: action('On long press'),
  },
});

export const Default = card();
export const LongName = card({ title: 'Very very very very very very long name' });
export const WithAnnotations = card({ annotationCount: 5 });
/**
 * Takes away the sample address as well as the Available state, and the card shows a loading
 * indicator instead of the play button.
 */
export const NotYetAvailable = card({ state: AttachmentStates.Processing, previewUrl: undefined });
