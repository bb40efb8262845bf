import { coloredIllustration } from '#/designsystem';

const Envelope =
  'M18 22h85a10 10 0 0 1 10 10v56a10 10 0 0 1-10 10H18A10 10 0 0 1 8 88V32a10 10 0 0 1 10-10z' +
  'M19 34v8l37 26.5a8 8 0 0 0 9 0L102 42v-8L60.5 63z';

export const ColoredMessages = coloredIllustration(Envelope, 'ColoredMessages');
