import { formatTime } from '#/core/components';
import { isGiphyLink } from '../../attachments/pictures';
import type { Attachment, ChatMessage } from '../../client/types';
import { getBotMessage } from '../../message/getBotMessage';
import type { ChannelInformation } from '../../openChannel/channelInformation';
import { isTavroBotUser } from '../../openChannel/channelMembers';
import { AttachmentTypes } from '../../constants';

type Input = Pick<
  ChannelInformation,
  'firstMemberName' | 'channelTitle' | 'isProjectOrWorkChannel' | 'isOneChannelForNUsers'
> & { latestMessage?: ChatMessage; currentUserId: string };

/** Nothing for a comment on a track or a link: their text says more. */
function whatWasShared([first, ...others]: Attachment[]) {
  if (!first) return undefined;
  const link = first.og_scrape_url || first.title_link;
  if (!link && first.type !== AttachmentTypes.TavroAnnotation)
    return others.length ? 'multiple files' : 'a file';
  const isGif =
    first.type === AttachmentTypes.Giphy ||
    (typeof first.og_scrape_url === 'string' && isGiphyLink(first.og_scrape_url));
  return isGif ? 'a GIF' : undefined;
}

function momentOf({ type, timestamp = 0 }: Attachment = {}) {
  return type === AttachmentTypes.TavroAnnotation && timestamp > 0 ? `@${formatTime(timestamp / 1000)} ` : '';
}

export function getLastMessageText({ latestMessage: message, currentUserId, ...channel }: Input) {
  const { firstMemberName = '', channelTitle } = channel;
  if (!message) return `This is the beginning of your conversation with ${firstMemberName}`;

  const [isMine, sender, [first]] = [
    message.user.id === currentUserId,
    message.user.name ?? '',
    message.attachments,
  ];
  if (message.type === 'deleted') return `This message was deleted by ${sender}`;
  if (isTavroBotUser(message.user)) return getBotMessage(message, firstMemberName, channelTitle) ?? '';
  if (first?.type === AttachmentTypes.TavroSessionLink) return 'Session started';

  const shared = whatWasShared(message.attachments);
  if (shared) return `${isMine ? 'You' : sender} shared ${shared}`;

  const text = momentOf(first) + message.text;
  if (isMine) return `You: ${text}`;
  return sender && (channel.isProjectOrWorkChannel || channel.isOneChannelForNUsers)
    ? `${sender}: ${text}`
    : text;
}
