import { coloredIllustration } from './coloredIllustration';
import { outlined } from './drawing';
import { withIcon } from './withIcon';

export const WarningOutlined = withIcon(
  outlined(
    `<circle cx="26.5" cy="26" r="21"/>
     <path d="M26.5 15.5V29" stroke-width="2"/>
     <path d="M26.5 35.5v.01" stroke-width="3"/>`,
    1.5,
    '0 0 53 52',
  ),
  'WarningOutlined',
);

export const NoConnection = withIcon(
  `<svg viewBox="0 0 121 120" fill="currentColor">
     <path d="M11.1 46.6a70 70 0 0 1 98.8 0 2 2 0 0 1-2.8 2.8 66 66 0 0 0-93.2 0 2 2 0 0 1-2.8-2.8z"/>
     <path d="M26.6 62.1a48 48 0 0 1 67.8 0 2 2 0 0 1-2.8 2.8 44 44 0 0 0-62.2 0 2 2 0 0 1-2.8-2.8z"/>
     <path d="M42.1 77.6a26 26 0 0 1 36.8 0 2 2 0 0 1-2.8 2.8 22 22 0 0 0-31.2 0 2 2 0 0 1-2.8-2.8z"/>
     <circle cx="60.5" cy="94" r="5"/>
     <path d="M19.1 19.4a2 2 0 0 1 2.8-2.8l82 82a2 2 0 0 1-2.8 2.8z"/>
   </svg>`,
  'NoConnection',
);

const CameraBubble =
  'M26 24h42a16 16 0 0 1 16 16v7l21-13a4 4 0 0 1 6 3.5v39a4 4 0 0 1-6 3.5L84 67v7a16 16 0 0 1-16 16H36l-20 14a3.8 3.8 0 0 1-6-3V40a16 16 0 0 1 16-16z';

export const ColoredSessions = coloredIllustration(CameraBubble, 'ColoredSessions');

const circle = (radius: number) =>
  `M60.5 ${60 - radius}a${radius} ${radius} 0 1 0 0 ${2 * radius}a${radius} ${radius} 0 1 0 0-${2 * radius}z`;

export const ColoredDisk = coloredIllustration([52, 42, 19, 9].map(circle).join(''), 'ColoredDisk');
