import { Alex } from '../../identity/accounts';
import { AlexConnections, Ann, Ben, Dan } from '../../members';
import { Day, Hour, reactions, stage, type Line } from './script';

export const [Maya, Theo] = ['maya-lindqvist', 'theo-marchetti'];
const connected = { usersConnectedInNetwork: true, usersNetworkConnectionState: 'Connected' } as const;

type Extras = Partial<Parameters<typeof stage>[0]>;

/** Its id is "alex-" and the other's first name. */
const chatWith = (userId: string, lines: Line[], { data, ...extras }: Extras = {}) =>
  stage({
    id: `alex-${userId.split('-')[0]}`,
    type: 'user',
    data: { ...connected, ...data },
    members: { [Alex]: 'owner', [userId]: 'member' },
    lines,
    ...extras,
  });

/** What each acquaintance wrote last, and what Alex answered, in the order of `AlexConnections` after Ann and Ben. */
const SmallTalk: [theirs: string, answer?: string][] = [
  ['Flatwounds or rounds for the slow one?', 'Flats. I want it to sound like 1972'],
  ['Found the capo. It was in the kick drum, of course'],
  ['The grant application is in. We hear back in March'],
  ['Leave me 6 dB of headroom and take the limiter off the bus', 'Bouncing it again tonight'],
  ['Three cover drafts are ready. My favourite is the orange one'],
  ['I can offer you the support slot on the 14th, 35 minutes', 'We’ll take it!'],
  ['“Paper lanterns” scans better than “city lanterns”, try it'],
  ['The Rhodes is back from repair and sounds lovely', 'Bring it on Thursday'],
  ['Played Morning in our listening meeting. They asked for more'],
  ['I recorded an hour of tram brakes. Want some for the intro?', 'More than anything'],
  ['Is the bridge in 6/8, or am I counting it wrong?', 'It is 6/8, the chart is wrong'],
  ['Dropped your track at 2 am and the floor stayed full 🔥'],
  ['Golden hour is at 4:10 on Sunday, bring the blue jacket'],
  ['I can add kora to the outro if you send me the tempo', '92 bpm, and thank you'],
  ['You’re on the Tuesday evening playlist from next week'],
  ['Room B is free on Friday from noon', 'Booked. We’ll bring our own snare'],
  ['Sent the harmonies, the high one is optional'],
  ['Strings for Daybreak: quartet or just two cellos?', 'Two cellos, close and dry'],
  ['Could we do the interview on Monday? Twenty minutes is plenty'],
  ['First cut of the live video is rendering now', 'Can’t wait'],
  ['The split sheet still needs Ann’s signature'],
  ['Trumpet takes are done, number three has the best ending'],
  ['The press text is fine, but we need a landscape photo', 'Freya is shooting one on Sunday'],
  ['Swap you a drum loop for that pad sound'],
  ['I have a chorus and no verse. Want to write together?', 'Always. Next week?'],
  ['Your preamp ships on Wednesday'],
  ['The episode is out, thanks again for coming on'],
  ['We could press 300 copies in spring', 'Let’s talk numbers after the holidays'],
  ['My students loved the workshop'],
  ['Charts for the showcase are in the shared folder'],
  ['The festival line-up is closed now, see you next year'],
  ['Selling my old tape echo, interested?', 'Not this month, sadly'],
];

const Quirks: Record<string, Extras> = {
  'priya-nair': { settings: { [Alex]: { unread: 1 } } },
  'diego-salas': { settings: { [Alex]: { isMuted: true } } },
  'vera-novak': { data: { frozen: true } },
  'hugo-teixeira': { settings: { [Alex]: { isHidden: true } } },
};

const smallTalk = () =>
  SmallTalk.map(([theirs, answer], index) => {
    const [userId, minutesAgo] = [AlexConnections[index + 2]!, 7 * Hour + index * (index + 4) * 97];
    const lines: Line[] = [[minutesAgo + 12, userId, theirs]];
    if (answer) lines.push([minutesAgo, Alex, answer]);
    return chatWith(userId, lines, Quirks[userId]);
  });

export const demonstrationChats = () => [
  chatWith(
    Ann,
    [
      [Day + 50, Ann, 'I woke up with the second verse in my head'],
      [Day + 46, Alex, 'Record it before it goes away!'],
      [
        Day + 44,
        Ann,
        'Already did, in the stairwell. Best reverb in the building',
        reactions([Alex, 'fire']),
      ],
      [35, Alex, 'Could you come by on Thursday to sing it properly?'],
      [9, Ann, 'Thursday works. I’ll bring the good microphone'],
      [8, Ann, 'Can we try it a half step lower?'],
    ],
    { settings: { [Alex]: { unread: 2 } } },
  ),
  chatWith(Ben, [
    [2 * Day, Ben, 'New heads on the toms, they finally sing'],
    [3 * Hour + 5, Alex, 'Brushes or sticks for Daybreak?'],
    [3 * Hour, Ben, 'Brushes in the verse, sticks from the bridge on'],
  ]),
  stage({
    id: 'rehearsal-group',
    type: 'user',
    data: connected,
    members: { [Alex]: 'owner', [Ann]: 'member', [Ben]: 'member', [Maya]: 'member' },
    lines: [
      [5 * Hour + 30, Alex, 'Rehearsal on Saturday at two?'],
      [5 * Hour + 21, Maya, 'Two is good. I’ll drive, there’s room for one amp'],
      [5 * Hour + 9, Ben, 'I’m in', reactions([Alex, 'thumbsup'], [Maya, 'the_horns'])],
      [5 * Hour, Ann, 'Me too. I’ll bring cake 🎂'],
    ],
  }),
  chatWith(
    Dan,
    [[6 * Hour, Dan, 'Hi Alex! I loved Morning and made a beat around it. Would you like to hear it?']],
    {
      data: { usersConnectedInNetwork: false, usersNetworkConnectionState: 'Pending' },
      members: { [Dan]: 'owner', [Alex]: 'member' },
      settings: { [Alex]: { unread: 1 } },
    },
  ),
  ...smallTalk(),
];
