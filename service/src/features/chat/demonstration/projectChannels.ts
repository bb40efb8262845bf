import { Alex } from '../../identity/accounts';
import { Ann, Ben, TavroBot } from '../../members';
import type { Attachment } from '../records';
import { Maya, Theo } from './chats';
import { botLine, Day, Hour, reactions, stage } from './script';

type Scene = Parameters<typeof stage>[0];

/** A project's channel has the project's id. */
const project = (id: string, name: string, description: string, scene: Omit<Scene, 'id' | 'type'>) =>
  stage({
    ...scene,
    id,
    type: 'project',
    data: { name, description, projectId: id, image: `/pictures/channels/${id}.svg` },
    members: { ...scene.members, [TavroBot]: 'member' },
  });

const attached = (attachment: Attachment) => ({ attachments: [{ projectId: 'demo-band', ...attachment }] });

const commentAt = (seconds: number) =>
  attached({
    type: 'TavroAnnotation',
    assetId: 'morning',
    annotationId: `morning-at-${seconds}`,
    timestamp: seconds * 1000,
  });

const morning = attached({ type: 'TavroAudio', assetId: 'morning', assetName: 'Morning', source: 'Library' });
const picture = attached({ type: 'TavroImage', assetId: 'demo-picture', title: 'Cover draft.jpg' });
const video = attached({ type: 'TavroVideo', assetId: 'demo-video', title: 'Stage visuals.mp4' });
const lyrics = attached({ type: 'Text', assetId: 'demo-lyrics', title: 'Morning lyrics.txt' });
const session = attached({ type: 'TavroSession', sessionUrl: '/rooms/demo-band' });
const link = attached({
  type: 'link',
  title: 'TAVRO Help Centre',
  title_link: '/hc/en-us/',
  og_scrape_url: '/hc/en-us/',
  thumb_url: '/pictures/channels/help-centre.svg',
});

const demoBand = () =>
  project('demo-band', 'Demo Band', 'Everything for our first EP: mixes, artwork and dates.', {
    members: { [Alex]: 'owner', [Ann]: 'member', [Ben]: 'viewer' },
    lines: [
      botLine(3 * Day, 'ProjectCreated', Alex),
      botLine(3 * Day - 20, 'UserJoinedProject', Ann, 'Collaborator'),
      botLine(3 * Day - 45, 'UserJoinedProject', Ben, 'Viewer'),
      [2 * Day + 90, Alex, 'Welcome! Everything for the EP goes in here from now on'],
      [2 * Day + 60, Ann, 'Lyrics as they stand. The last line is still **open**', lyrics],
      [2 * Day + 20, Ann, 'And a first idea for the cover', { ...picture, ...reactions([Alex, '100']) }],
      [Day + 200, Alex, 'Something to run behind us on stage', video],
      [Day + 150, Ann, 'Which song should open the EP?', { id: 'demo-thread' }],
      [Day + 140, Alex, 'Sunrise. It starts with just your voice', { parent_id: 'demo-thread' }],
      [Day + 132, Ann, 'Then Morning second, while they’re still listening', { parent_id: 'demo-thread' }],
      [Day + 130, Alex, 'Deal', { parent_id: 'demo-thread' }],
      [Day + 40, Ann, 'Worth a read before we master anything', link],
      [Day, Alex, '', session],
      [
        95,
        Alex,
        'New mix, with the vocal further forward',
        { id: 'demo-track', ...morning, ...reactions([Ann, 'fire']) },
      ],
      [80, Ann, 'The guitar coming in here gives me goosebumps', commentAt(2)],
      [78, Ann, 'Could the bass be a touch quieter from here?', commentAt(4)],
      [
        52,
        Alex,
        '@Ann Sommer good ears. I’ll take it down by 2 dB tonight',
        { mentionedIds: [Ann], ...reactions([Ann, 'pray']) },
      ],
    ],
  });

const community = (id: string, name: string, description: string, host: string, talk: [string, string][]) =>
  project(id, name, description, {
    isCommunity: true,
    members: {
      [host]: 'owner',
      ...Object.fromEntries(talk.filter(([who]) => who !== host).map(([who]) => [who, 'member'])),
    },
    lines: [
      botLine(40 * Day, 'ProjectCreated', host),
      ...talk.map(([userId, text], index): Scene['lines'][number] => [9 * Hour - index * 25, userId, text]),
    ],
  });

export const demonstrationProjectChannels = () => [
  demoBand(),
  project('spring-tour', 'Spring Tour', 'Dates, vans and sofas to sleep on.', {
    members: { [Maya]: 'owner', [Alex]: 'member', [Theo]: 'member' },
    lines: [
      botLine(12 * Day, 'ProjectCreated', Maya),
      botLine(12 * Day - 30, 'UserJoinedProject', Alex, 'Collaborator'),
      [4 * Day + 30, Theo, 'My cousin can lend us the van for the whole of April'],
      [4 * Day, Maya, 'Ottawa and Kingston are confirmed, Toronto is on hold', reactions([Alex, 'clap'])],
    ],
  }),
  project('label-news', 'Label News', 'Announcements for everybody on the roster.', {
    members: { 'nils-eide': 'owner', [Alex]: 'viewer' },
    lines: [
      botLine(30 * Day, 'ProjectCreated', 'nils-eide'),
      [9 * Day, 'nils-eide', 'Masters for the spring sampler are due by the end of January'],
    ],
  }),
  community(
    'beat-makers',
    'Beat Makers',
    'Share loops, trade samples and get honest ears on your beats.',
    'kofi-mensah',
    [
      ['kofi-mensah', 'This week’s challenge: a whole beat from kitchen sounds'],
      ['diego-salas', 'A rice jar makes a better shaker than my shaker'],
      ['oskar-nowak', 'Fridge door, pitched down an octave. There’s your kick'],
    ],
  ),
  community(
    'songwriters-circle',
    'Songwriters’ Circle',
    'Lyrics, melodies and finding the second verse.',
    'mina-park',
    [
      ['mina-park', 'Do you start with the title or find it last?'],
      ['noor-haddad', 'Title first. It tells me what to leave out'],
    ],
  ),
];
