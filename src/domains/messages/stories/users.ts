/*
 * Generates a fixed list of profile cards for stories, the bot first and 95 members after it.
 * Names and occupations are picked by arithmetic on the index instead of at random, so every run
 * draws the same list.
 */
import { emptyFunction } from '#/devtools/storyKit';
import type { ProfilesItem } from '../openChannel/profileSheetStores';
import { atService } from './samples';

const GivenNames =
  'Maya Theo Imani Lucas Noor Felix Yuna Mateo Zoe Kofi Elsa Ravi Nina Oskar Lila Jonah Aiko Marco Freya';
const FamilyNames = 'Okafor Lindqvist Moreau Tanaka Silva';

const Occupations = {
  Producer: 26,
  Musician: 13,
  Artist: 12,
  Composer: 8,
  Engineer: 5,
  Beatmaker: 5,
  Designer: 3,
  Lyricist: 2,
  Educator: 1,
  'Artist manager': 2,
  'Label owner': 1,
  Bassist: 1,
  '': 16,
};

const [givenNames, familyNames] = [GivenNames.split(' '), FamilyNames.split(' ')];
/**
 * Lays the counts out as one entry per member, 95 in all. That total must share no factor with the
 * stride of 41 below.
 */
const occupations = Object.entries(Occupations).flatMap(([name, count]) => Array<string>(count).fill(name));

/**
 * With 19 given and 5 family names, the pairs repeat only after 95 steps, so the first 94 members
 * all differ.
 */
const members = occupations.map((_, index) => {
  // The last member shares the first one's name.
  const name = index % (occupations.length - 1);
  // Member 1 takes entry 41, an Artist; member 2 takes entry 82, which is empty and becomes
  // undefined.
  return {
    text: `${givenNames[name % givenNames.length]} ${familyNames[name % familyNames.length]}`,
    // A stride that visits each occupation once, and mixes them.
    subtext: occupations[(index * 41) % occupations.length] || undefined,
  };
});

export const users: ProfilesItem[] = [{ text: 'TAVRO', subtext: 'Educator' }, ...members].map(
  (card, index) => {
    const id = `7a1c9e52-4b0d-4f36-9c81-${String(index).padStart(12, '0')}`;
    return {
      ...card,
      avatarUrl: atService(`/user/api/v1/users/${id}/picture?width=72&height=72`),
      onPress: emptyFunction,
      shouldBeHidden: false,
    };
  },
);
