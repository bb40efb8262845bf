/*
 * Draws a square SVG cover from nothing but the seed in the address and serves it. The seed picks
 * a palette through noise and a motif through its last character, and the motif then places its
 * shapes by asking for named chances. Nothing is stored, so an address can be drawn again whenever
 * it is asked for.
 */
import type { Route } from '../../kit/feature';
import { HttpError } from '../../kit/http';
import { noise } from '../../kit/noise';

/**
 * Gives a number for a name. Motifs ask for the same name several times, as sunset does with 'x'
 * for the sun and each stripe, and rely on getting the same number back.
 */
type Chance = (name: string | number) => number;
type Motif = (chance: Chance, colors: string[]) => string;

/** From dark to light. */
const Palettes = [
  ['#1b1035', '#7b2d6e', '#f2643f', '#ffd08a'],
  ['#06243b', '#0b6e8a', '#32cbcb', '#e6fbf5'],
  ['#131a4a', '#3c4fd7', '#ff6fa5', '#ffe3ec'],
  ['#12291f', '#2f7d5b', '#b8d86b', '#fbf6d9'],
  ['#2b1210', '#a8322d', '#f29e4c', '#fff1d6'],
  ['#171821', '#4a4e69', '#c9ada7', '#f7f0ea'],
  ['#1d0b3a', '#6236c9', '#47b7ff', '#dff4ff'],
];

const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

const sunset: Motif = (chance, [dark, , bright, light]) =>
  `<circle cx="${35 + chance('x') * 30}" cy="52" r="24" fill="${light}"/><rect y="60" width="100" height="40" fill="${dark}"/>` +
  times(6, (row) => {
    // Stripes narrow by 7 a row with up to 8 of play: at a chance of 0.5, row 0 is 56 wide and row
    // 5 is 21. Half the width is taken off x below, which keeps them centred under the sun.
    const width = 52 - row * 7 + chance(row) * 8;
    return `<rect x="${35 + chance('x') * 30 - width / 2}" y="${63 + row * 5.5}" width="${width}" height="2" rx="1" fill="${bright}"/>`;
  });

const hills: Motif = (chance, [dark, deep, , light]) =>
  `<circle cx="${20 + chance('x') * 60}" cy="30" r="11" fill="${light}"/>` +
  times(4, (row) => {
    // The row is part of the name, so each hill has its own four heights. Row 2 lies between 64
    // and 86, and later rows are drawn lower, over the earlier ones.
    const y = (name: string) => 38 + row * 13 + chance(name + row) * 22;
    return `<path d="M0 ${y('a')}C30 ${y('b') - 16} 60 ${y('c') + 10} 100 ${y('d')}V100H0z" fill="${row < 2 ? deep : dark}" opacity="${0.55 + row * 0.15}"/>`;
  });

/**
 * The radius falls from 78 to 8, so the largest circle comes first and the smaller ones stay
 * visible on top.
 */
const rings: Motif = (chance, colors) =>
  times(
    8,
    (ring) =>
      `<circle cx="${30 + chance('x') * 40 + ring}" cy="${30 + chance('y') * 40}" r="${78 - ring * 10}" fill="${colors[ring % 4]}"/>`,
  );

const tiles: Motif = (chance, colors) =>
  times(9, (tile) => {
    const ground = Math.floor(chance(tile) * 4);
    // Tile 5 sits in column 2 of row 1, at 66.6 and 33.3. The turn is about the tile's own centre,
    // and tiles are 33.6 wide on a step of 33.3, so they overlap slightly.
    const place = `translate(${(tile % 3) * 33.3} ${Math.floor(tile / 3) * 33.3}) rotate(${Math.floor(chance(`turn${tile}`) * 4) * 90} 16.8 16.8)`;
    // Two steps on in the palette is never the ground's own colour: ground 3 takes colour 1.
    return `<g transform="${place}"><rect width="33.6" height="33.6" fill="${colors[ground]}"/><path d="M0 0h33.6A33.6 33.6 0 0 1 0 33.6z" fill="${colors[(ground + 2) % 4]}"/></g>`;
  });

const skyline: Motif = (chance, [dark, , , light]) =>
  `<circle cx="${25 + chance('x') * 50}" cy="38" r="18" fill="${light}"/>` +
  times(
    10,
    (house) =>
      `<rect x="${house * 10}" y="${42 + chance(house) * 38}" width="10.3" height="60" fill="${dark}"/>`,
  );

const Motifs = [sunset, hills, rings, tiles, skyline];

function drawCover(seed: string) {
  const chance: Chance = (name) => Math.floor(noise(`${seed}:${name}`) * 100) / 100;
  const colors = Palettes[Math.floor(chance('palette') * Palettes.length)]!;
  // Seeds that count up take the motifs in turn.
  const motif = Motifs[seed.charCodeAt(seed.length - 1) % Motifs.length]!;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 100 100">` +
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${colors[1]}"/><stop offset=".7" stop-color="${colors[2]}"/></linearGradient>` +
    `<rect width="100" height="100" fill="url(#sky)"/>${motif(chance, colors)}</svg>`
  );
}

export const coverRoute: Route = {
  name: 'cover',
  method: 'GET',
  path: /^\/covers\/(?<seed>[\w-]+)\.svg$/,
  handle({ response, params: { seed = '' } }) {
    // The oldest demonstration release has this seed, so its cover fails to load.
    if (seed === 'lost') throw new HttpError(404, 'This cover is gone.');
    response
      .writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' })
      .end(drawCover(seed));
  },
};
