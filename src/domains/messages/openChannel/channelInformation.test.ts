/*
 * Checks the title, avatars and picture derived from a channel's type, data and members, and the
 * text shown for an occupation. `informationOf` builds just the parts of a channel that the
 * function is given here, with "Me" as the current user.
 */
import type { ChatUser } from '../client/types';
import { getChannelInformation } from './channelInformation';
import { getOccupationsText } from '../people/occupations';

const person = (name: string): ChatUser => ({ id: name, name, avatarUrl: `${name}.png`, permalink: name });
const [me, ann, bob, cy] = [person('Me'), person('Ann'), person('Bob'), person('Cy')];
const bot = { id: 'tavro-bot', name: 'TAVRO' };

function informationOf(type: string, users: ChatUser[], data = {}) {
  // Keyed by id in the order given, which decides the order of names and the first member.
  const members = Object.fromEntries(users.map((user) => [user.id, { user_id: user.id, user }]));
  return getChannelInformation({ type, data, state: { members } }, me.id);
}

// The current user and the bot are left out, unless nobody else is there: a project of one shows
// "Me". In the faceless case two names fit the title, and the 2 not included are the nameless
// member and Cy, though only Cy gets an avatar.
test.each<[string, string, ChatUser[], object, object, string[]]>([
  ['two people', 'user', [me, bot, ann], {}, { result: 'Ann' }, ['Ann']],
  [
    'three people',
    'user',
    [ann, me, bob],
    {},
    { result: 'Ann, Bob', amountOfNamesNotIncluded: 0 },
    ['Ann', 'Bob'],
  ],
  [
    'a faceless member',
    'user',
    [ann, bob, { id: 'x' }, cy],
    {},
    { result: 'Ann, Bob', amountOfNamesNotIncluded: 2 },
    ['Ann', 'Bob', 'Cy'],
  ],
  ['a project of one', 'project', [bot, me], { name: 'EP' }, { result: 'EP' }, ['Me']],
  ['a project of three', 'project', [me, ann, bob], { name: 'EP' }, { result: 'EP' }, ['Ann', 'Bob']],
  ['a project named like its first member', 'project', [me, ann], { name: 'Ann' }, { result: '' }, ['Ann']],
  ['nobody', 'user', [], {}, { result: '' }, ['']],
])('the title and avatars of a channel with %s', (_, type, users, data, title, avatars) => {
  const { displayedTitle, avatarUrls } = informationOf(type, users, data);
  // `toEqual` ignores undefined properties, so the cases without a count also pass if the count is
  // present but undefined.
  expect(displayedTitle).toEqual(title);
  expect(avatarUrls.map(({ name }) => name)).toEqual(avatars);
});

// Only a project uses its own image. Without one, or for another type, the picture is that of the
// first other member.
test.each([
  ['project', { image: 'ep.png' }, 'ep.png'],
  ['project', {}, 'Ann.png'],
  ['work', { image: 'ep.png' }, 'Ann.png'],
])('the picture of a %s channel with %j is %s', (type, data, picture) =>
  expect(informationOf(type, [me, ann], data).firstMemberAvatarUrl).toBe(picture),
);

// An underscore reads as a space, except in "A_R", which has a spelling of its own; an unknown
// value gives undefined rather than the raw text.
test.each([
  ['A_R', 'A&R'],
  ['Sound_design', 'Sound design'],
  ['youtuber', undefined],
  ['', undefined],
])('the occupation %j reads %j', (value, text) => expect(getOccupationsText(value)).toBe(text));
