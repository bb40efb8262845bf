import { withIcon } from './withIcon';

const badge = (width: number, height: number, tint: string, line: string, path: string) =>
  `<svg viewBox="0 0 ${width} ${height}" fill="none">` +
  `<rect width="${width}" height="${height}" rx="8" fill="${tint}" fill-opacity="0.32"/>` +
  `<path d="${path}" stroke="${line}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/></svg>`;

/** A level meter. */
export const MasteringBadgeIcon = withIcon(
  badge(28, 28, '#A467F1', '#F0B6FF', 'M7 20.5v-5M10.5 20.5v-9M14 20.5v-13M17.5 20.5v-7M21 20.5v-3'),
  'MasteringBadgeIcon',
);

/** A disc on its way out. */
export const DistributionBadgeIcon = withIcon(
  badge(
    28,
    28,
    '#1DB691',
    '#74FFB4',
    'M19 12.5A6.25 6.25 0 1 0 13.3 19.3M15 13a2.25 2.25 0 1 0-4.5 0 2.25 2.25 0 1 0 4.5 0M15.75 17.75H22M19.5 15.25l2.5 2.5-2.5 2.5',
  ),
  'DistributionBadgeIcon',
);

export const SessionsBadgeIcon = withIcon(
  badge(
    37,
    36,
    '#EA2684',
    '#FFABDD',
    'M12 11h9a3 3 0 0 1 3 3v6.5a3 3 0 0 1-3 3h-5.5L12 26.5v-3a3 3 0 0 1-3-3V14a3 3 0 0 1 3-3zM24 15.5l4.5-2.5v8.5L24 19M13.5 15.5h6M13.5 19h3.5',
  ),
  'SessionsBadgeIcon',
);
