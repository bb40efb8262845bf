import type { ChatMessage } from '../../client/types';
import { getLastMessageText } from './getLastMessageText';

const me = { user: { id: 'alex', name: 'Alex' } };
const file = { type: 'TavroAudio' };
const group = { isOneChannelForNUsers: true };
const project = { isProjectOrWorkChannel: true };
const comment = (timestamp: number) => ({ attachments: [{ type: 'TavroAnnotation', timestamp }] });

test.each<[Partial<ChatMessage> | undefined, object, string]>([
  [undefined, {}, 'This is the beginning of your conversation with Ann'],
  [{}, {}, 'Hello'],
  [{}, group, 'Ann: Hello'],
  [me, project, 'You: Hello'],
  [{ user: { id: 'nameless' } }, project, 'Hello'],
  [{ type: 'deleted', attachments: [file] }, {}, 'This message was deleted by Ann'],
  [{ user: { id: 'tavro-bot' }, tavroMessageType: 'UserLeftProject' }, project, ''],
  [{ ...me, attachments: [{ type: 'TavroSession' }] }, {}, 'Session started'],
  [{ ...me, attachments: [file] }, {}, 'You shared a file'],
  [{ attachments: [file, file] }, {}, 'Ann shared multiple files'],
  [{ attachments: [{ title_link: 'https://example.com' }] }, {}, 'Hello'],
  [{ attachments: [{ og_scrape_url: 'https://example.com/giphy.gif' }] }, {}, 'Ann shared a GIF'],
  [comment(65_200), project, 'Ann: @1:05 Hello'],
  [comment(0), {}, 'Hello'],
])('%j in %j reads %j', (fields, kind, line) => {
  const latestMessage =
    fields &&
    ({ user: { id: 'ann', name: 'Ann' }, text: 'Hello', attachments: [], ...fields } as ChatMessage);
  const channel = {
    firstMemberName: 'Ann',
    isOneChannelForNUsers: false,
    isProjectOrWorkChannel: false,
    ...kind,
  };
  expect(getLastMessageText({ ...channel, latestMessage, currentUserId: 'alex' })).toBe(line);
});
