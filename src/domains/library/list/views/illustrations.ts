import { coloredIllustration } from '#/designsystem';

const bar = (x: number, height: number) =>
  `M${x} ${60 - height / 2}a6 6 0 0 1 12 0v${height}a6 6 0 0 1-12 0z`;

export const ColoredLibrary = coloredIllustration(
  [16, 52, 92, 40, 64, 20].map((height, index) => bar(7 + 19 * index, height)).join(''),
  'ColoredLibrary',
);

export const ColoredFolder = coloredIllustration(
  'M22 16h22a14 14 0 0 1 10 4l8 8h37a14 14 0 0 1 14 14v48a14 14 0 0 1-14 14H22A14 14 0 0 1 8 90V30a14 14 0 0 1 14-14z' +
    'M22 26a4 4 0 0 0-4 4v60a4 4 0 0 0 4 4h77a4 4 0 0 0 4-4V42a4 4 0 0 0-4-4H58L47 27.2a4 4 0 0 0-3-1.2z',
  'ColoredFolder',
);
