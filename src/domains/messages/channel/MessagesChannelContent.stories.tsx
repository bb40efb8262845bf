/*
 * Catalogue stories that hand made-up conversations to ChannelScene: plain lines, reactions, long
 * texts, several dates and attachments. The lines are built by helpers from the conversation
 * module, and a story overrides only the fields it is about. The decorators of the default export
 * wrap each story.
 */
import { AuthDecorator, NavigationDecorator, type Meta } from '#/devtools/storyKit';
import { ChannelScene } from '../stories/ChannelScene';
import { ChatDecorator } from '../stories/ChatDecorator';
import {
  AllAttachments,
  current,
  first,
  group,
  reacted,
  second,
  SingleAttachments,
} from '../stories/conversation';
import { filler } from '../stories/samples';

export default {
  title: 'Domains/Messages/Components/ChannelContent',
  decorators: [NavigationDecorator, AuthDecorator, ChatDecorator],
} satisfies Meta;

/**
 * Read at each call, so the reactions carry the time at which the story is drawn, as a string of
 * milliseconds.
 */
const now = () => String(Date.now());

/**
 * Holds a run of lines from one builder, a single line from another and a line of nothing but an
 * emoji, so that their different spacing and size can be compared.
 */
export const Basic = () => (
  <ChannelScene
    lines={[
      first('Hello, and welcome to the catalogue!'),
      first('I wish you a good time to test messages'),
      first('Will be far easier this way! 😉'),
      first('🙀'),
      second('For sure!'),
      current('Good to see you there!'),
      current('We will have a good time to test now'),
    ]}
  />
);

/**
 * The huge count tries the width of a reaction's number, and the third line carries seven kinds at
 * once. JavaScript lists the integer-like key 100 before the others, so the order in which the
 * kinds are written here isn't the order of the object's keys.
 */
export const WithReactions = () => (
  <ChannelScene
    lines={[
      reacted(first('And....'), {
        thumbsup: group(999999999999999, { first_reaction_at: now(), last_reaction_at: now() }),
      }),
      first('I wish you a good time to test reactions'),
      reacted(
        first('Will be far easier this way!'),
        {
          clap: group(1),
          pray: group(1),
          rolling_on_the_floor_laughing: group(1),
          thumbsup: group(1),
          fire: group(2),
          the_horns: group(10),
          100: group(100),
        },
        ['fire', '100', 'the_horns'],
      ),
      reacted(second('For sure!'), { clap: group(1) }, ['clap']),
      reacted(current('Good to see you there!'), { thinking_face: group(1) }, ['thinking_face']),
      current('We will have a good time to test now'),
    ]}
  />
);

export const WithLongText = () => (
  <ChannelScene
    lines={[
      first('Hello from the catalogue! Here come a few really long messages to try'),
      first(filler(1047, 2)),
      second(filler(533)),
      current(filler(1270, 3)),
    ]}
  />
);

/**
 * By UTC the dated lines fall on three days: 31 October, 1 November and 5 November. Elsewhere they
 * can split differently: ten hours ahead of UTC, 13:59 is 23:59 and 14:02 is already 00:02 of the
 * next day. The last line keeps the date its builder gives it.
 */
export const WithDatesSeparator = () => (
  <ChannelScene
    lines={[
      { ...first('Hello from the past'), created_at: '2022-10-31T13:59:00.0Z' },
      { ...first('I wish you a good time to test date headers'), created_at: '2022-10-31T14:02:00.0Z' },
      {
        ...first('Will be far easier this way with fake dates no need to rollback in old threads!'),
        created_at: '2022-10-31T16:12:00.0Z',
      },
      { ...second('For sure!'), created_at: '2022-11-01T11:00:00.0Z' },
      { ...current('Great to have this feature!'), created_at: '2022-11-05T09:10:00.0Z' },
      { ...current('We will have a pleasant time to test now'), created_at: '2022-11-05T09:12:00.0Z' },
      current('And here is a message of the present!'),
    ]}
  />
);

export const WithAllAttachments = () => <ChannelScene lines={AllAttachments} />;

/**
 * Puts the same reaction on every single attachment, to show each kind together with one.
 */
export const WithAttachmentAndReactions = () => (
  <ChannelScene
    lines={SingleAttachments.map((line) =>
      reacted(line, { thumbsup: group(1, { first_reaction_at: now() }) }, ['thumbsup']),
    )}
  />
);
