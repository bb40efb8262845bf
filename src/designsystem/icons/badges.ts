import { withIcon } from './withIcon';

const badge = (width: number, height: number, radius: number, tint: string, line: string, shapes: string) =>
  `<svg viewBox="0 0 ${width} ${height}" fill="none">` +
  `<rect width="${width}" height="${height}" rx="${radius}" fill="${tint}" fill-opacity="0.32"/>` +
  `<g stroke="${line}" stroke-linecap="round" stroke-linejoin="round">${shapes}</g></svg>`;

export const MasteringBadgeIcon = withIcon(
  badge(
    28,
    28,
    6.2,
    '#A467F1',
    '#F0B6FF',
    '<path stroke-width="1.5" d="M7 12.5v3M10.5 10v8M14 7v14M17.5 10.5v7M21 12.5v3"/>',
  ),
  'MasteringBadgeIcon',
);

export const DistributionBadgeIcon = withIcon(
  badge(
    28,
    28,
    6.2,
    '#1DB691',
    '#74FFB4',
    '<path stroke-width="1.2" d="M14 7a7 7 0 1 0 7 7M14 10.5a3.5 3.5 0 1 0 3.5 3.5M14 14l4-4M18 10V7.8L20 5.8V8h2.2l-2 2z"/>',
  ),
  'DistributionBadgeIcon',
);

export const SessionsBadgeIcon = withIcon(
  badge(
    37,
    36,
    8,
    '#EA2684',
    '#FFABDD',
    '<path stroke-width="1.5" d="M12 11h9a3 3 0 0 1 3 3v6.5a3 3 0 0 1-3 3h-5.5L12 26.5v-3a3 3 0 0 1-3-3V14a3 3 0 0 1 3-3zM24 15.5l4.5-2.5v8.5L24 19M13.5 15.5h6M13.5 19h3.5"/>',
  ),
  'SessionsBadgeIcon',
);
