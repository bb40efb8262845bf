/*
 * Builds what one member gets to see of another: a full card, the relation between the two with
 * what it permits, and search results. All three start from the member's profile and take picture
 * and links from presentUser. The relation and the search results also depend on who is asking,
 * through connectionState; the card does not.
 */
import type { Asker } from '../../kit/feature';
import type { World } from '../../kit/world';
import { findUserChannel } from '../chat';
import { findProfile, occupationOf, presentUser, profiles, type Profile } from '../members';
import { connectionState } from './connections';

/**
 * Keyed by user id. A member without an entry still gets a card: the biography is then undefined
 * and the profile's own occupation is the only one listed.
 */
const About: Record<string, [biography: string, ...occupations: string[]]> = {
  'alex-rivers': [
    'I make slow songs with too many synthesizers, in a back room in Mile End. First EP out this spring.',
    'Songwriter',
    'Keyboardist',
  ],
  'ann-sommer': [
    'Alto, choir kid, stairwell recordist. I sing toplines in English and German and stack my own harmonies.',
    'Lyricist',
    'Vocal coach',
  ],
  'ben-okafor': [
    'Session drummer with a treated room and a 1968 kit. Send a click and a rough mix, get three takes back.',
    'Percussionist',
  ],
  'cleo-marsh': [
    'I mix folk, indie and anything with a real room in it. Twelve years behind the desk, still fond of tape.',
    'Producer',
  ],
  'dan-ito': [
    'Dusty drums and field recordings from the last train home. Always looking for a voice to build a beat around.',
    'DJ',
  ],
};

export function presentCard(world: World, userId: string) {
  const profile = findProfile(world, userId);
  if (!profile) return null;
  const { avatarUrl, permalink } = presentUser(world, userId);
  const [biography, ...occupations] = About[userId] ?? [];
  return {
    ...profile,
    coverUrl: `${world.origin}/pictures/covers/${userId}.svg`,
    avatarUrlFull: avatarUrl,
    secondaryOccupations: [occupationOf(profile), ...occupations],
    biography,
    url: permalink,
  };
}

/**
 * Null for an id without a profile. Asked about oneself, it still answers, but with canConnect
 * false.
 */
export function presentRelation({ world, userId }: Asker, otherId: string) {
  if (!findProfile(world, otherId)) return null;
  const state = connectionState(world, userId, otherId);
  // A chat without a request or a connection behind it is no thread: the member is to be asked first.
  const channel = state === 'Unconnected' ? undefined : findUserChannel(world, [userId, otherId]);
  const { name, avatarUrl } = presentUser(world, otherId);
  // A request that waits, in either direction, is enough for canSendMessage. Without a chat there
  // is nothing frozen, so the connection state alone decides.
  return {
    id: otherId,
    displayName: name,
    avatarUrl,
    messageThreadId: channel?.id,
    permissions: {
      canViewProfile: true,
      canConnect: state === 'Unconnected' && otherId !== userId,
      canSendMessage: state !== 'Unconnected' && !channel?.data.frozen,
    },
  };
}

/** Everybody else whose name holds the text, by name. */
export function searchMembers({ world, userId }: Asker, query: string | null | undefined) {
  // A missing or blank query becomes '', which every name includes, so the result is everybody but
  // the asker.
  const wanted = (query ?? '').trim().toLowerCase();
  const present = (profile: Profile) => ({
    ...presentUser(world, profile.id),
    userId: profile.id,
    name: profile.name,
    occupation: occupationOf(profile),
    connectionStatus: connectionState(world, userId, profile.id),
  });
  // The filter makes a new array, so the sort leaves the order of the shared profiles as it is.
  return profiles(world)
    .filter(({ id, name }) => id !== userId && name.toLowerCase().includes(wanted))
    .sort((one, other) => one.name.localeCompare(other.name))
    .map(present);
}
