/*
 * Makes up ids, dates, numbers, covers and names for story data. Names are remembered for as long
 * as the module lives, so they differ across all its users.
 */
import { placeholderCover } from '#/devtools/storyKit';

/** From `min` up to but without `max`. */
export const getRandomInt = (min: number, max: number) => Math.floor(Math.random() * (max - min)) + min;
/**
 * Yields 1 to 99, as the upper bound is left out.
 */
export const getRandomNumber = () => getRandomInt(1, 100);
export const getRandomTrackNumber = () => getRandomInt(0, 50);
export const getRandomCover = () => placeholderCover(`random-${getRandomNumber()}`);

/**
 * Cuts the ISO string to its date, as in 2020-02-05, counted in UTC.
 */
export const getRandomDate = (start: Date, end: Date) =>
  new Date(getRandomInt(start.getTime(), end.getTime())).toISOString().slice(0, 10);

/**
 * choices must not be empty, or the result is undefined despite the type.
 */
const oneOf = (choices: ArrayLike<string>) => choices[getRandomInt(0, choices.length)]!;

const IdCharacters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
export const getRandomId = (length: number) => Array.from({ length }, () => oneOf(IdCharacters)).join('');

const FirstWords = 'Dark Electric Neon Synthetic Deep Hypnotic Pulsating Galactic Cosmic Digital'.split(' ');
const SecondWords = 'Echo Pulse Wave Beat Rhythm Groove Bass Synth Vibe Flow'.split(' ');
const Names = FirstWords.flatMap((first) => SecondWords.map((second) => `${first} ${second}`));
const given = new Set<string>();

/** Never the same twice: when the pairs of words have run out, they get a number. */
export function generateName() {
  const unused = Names.filter((name) => !given.has(name));
  // The 101st name ends in 101. given grows with each call, so no number comes twice.
  const name = unused.length > 0 ? oneOf(unused) : `${oneOf(Names)} ${given.size + 1}`;
  given.add(name);
  return name;
}
