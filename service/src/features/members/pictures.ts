/*
 * Draws portraits, emblems and covers as SVG text from nothing but a seed. The seed is hashed and
 * the bytes of the hash serve as dice, so the same seed gives the same picture and none has to be
 * stored. All three kinds share one gradient background. Using the bytes in another order would
 * change the existing pictures.
 */
import { createHash } from 'node:crypto';
import { pick } from '../../kit/pick';

const Skins = ['#f6d3b8', '#e9b48e', '#c98b62', '#9a6240', '#6d4329'];
/** Darkest first: the darker the skin, the fewer of them stand out against it. */
const HairColours = ['#1d1a1c', '#2a2438', '#3d2a20', '#74452a', '#b5772f'];
/** What lies behind the head, and what lies over it. */
const Haircuts = [
  ['', '<path d="M29 43c-2-26 44-26 42 0-4-9-10-13-21-13s-17 4-21 13"/>'],
  [
    '<rect x="24" y="18" width="52" height="58" rx="25"/>',
    '<path d="M29 44c0-29 42-29 42 0-8-3-17-8-21-15-4 7-13 12-21 15"/>',
  ],
  ['<circle cx="50" cy="37" r="28"/>', '<path d="M30 39c2-22 38-22 40 0-12-9-28-9-40 0"/>'],
  [
    '<rect x="26" y="19" width="48" height="42" rx="21"/>',
    '<path d="M29 43c-1-28 43-28 42 0-3-6-7-10-12-12-7 7-19 10-30 12"/>',
  ],
];

/**
 * SHA-256 yields 32 bytes from 0 to 255, more than any drawing takes. The defaults of 0 where they
 * are unpacked only satisfy the type check.
 */
const diceOf = (seed: string) => [...createHash('sha256').update(seed).digest()];

const onGradient = (hue: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 100 100">
  <linearGradient id="g" x2="1" y2="1"><stop stop-color="hsl(${hue},70%,66%)"/>
  <stop offset="1" stop-color="hsl(${(hue + 50) % 360},62%,44%)"/></linearGradient>
  <rect width="100" height="100" fill="url(#g)"/>${content}</svg>`;

export function drawPortrait(seed: string) {
  const [cutDie = 0, hairDie = 0, tint = 0, skinDie = 0] = diceOf(seed);
  // Spreads a byte over the colour circle: 0 stays 0, 128 becomes 180 and 255 becomes 359.
  const hue = Math.round((tint * 360) / 256);
  // A skinDie of 0 leaves all five hair colours to choose from and 3 leaves two; 4 would leave
  // one, so the minimum of two applies.
  const [skin, hair, [behind, over]] = [
    pick(Skins, skinDie),
    pick(HairColours.slice(0, Math.max(2, Skins.length - (skinDie % Skins.length))), hairDie),
    pick(Haircuts, cutDie),
  ];
  // Later shapes cover earlier ones: hair behind the head, shoulders, neck and face, hair over the
  // forehead, then eyes and mouth.
  return onGradient(
    hue,
    `<g fill="${hair}">${behind}</g>
    <ellipse cx="50" cy="104" rx="36" ry="32" fill="hsl(${(hue + 200) % 360},35%,22%)"/>
    <g fill="${skin}"><rect x="42" y="58" width="16" height="22" rx="8"/><ellipse cx="50" cy="46" rx="20" ry="22"/></g>
    <g fill="${hair}">${over}</g>
    <g fill="#22191a"><circle cx="42" cy="47" r="2"/><circle cx="58" cy="47" r="2"/></g>
    <path d="M44 56q6 5 12 0" fill="none" stroke="#22191a" stroke-width="1.8" stroke-linecap="round"/>`,
  );
}

/** A waveform of its own for every seed. */
export function drawEmblem(seed: string) {
  const [tint = 0, ...levels] = diceOf(seed);
  const bars = levels.slice(0, 7).map((level, index) => {
    // Heights run from 14 to 57, centred on the middle line. A level of 100 gives 14 + 12 = 26, so
    // that bar starts at 37. Seven bars span 17 to 83, leaving equal margins.
    const height = 14 + (level % 44);
    return `<rect x="${17 + index * 10}" y="${50 - height / 2}" width="6" height="${height}" rx="3"/>`;
  });
  return onGradient(Math.round((tint * 360) / 256), `<g fill="#fff" opacity=".92">${bars.join('')}</g>`);
}

/** Soft hills, for the strip at the top of a profile. */
export function drawCover(seed: string) {
  const [tint = 0, ...dice] = diceOf(seed);
  // Each hill starts 5 lower than the one before and bends up or down by at most 14. They are
  // translucent, so they look denser where they overlap.
  const hills = dice
    .slice(0, 3)
    .map((die, index) => `<path d="M0 ${44 + index * 5}q25 ${(die % 28) - 14} 50 0t50 0V100H0z"/>`);
  return onGradient(Math.round((tint * 360) / 256), `<g fill="#fff" opacity=".18">${hills.join('')}</g>`);
}
