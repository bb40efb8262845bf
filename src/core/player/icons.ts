import { filled, outlined, withIcon } from '#/designsystem';

export const PauseFilled = withIcon(
  filled(
    '<rect x="6" y="5" width="4" height="14" rx="1.5"/><rect x="14" y="5" width="4" height="14" rx="1.5"/>',
  ),
  'PauseFilled',
);

const skipping =
  '<path d="M5 6.4c0-1 1.1-1.6 1.9-1l8 5.6c.7.5.7 1.5 0 2l-8 5.6c-.8.6-1.9 0-1.9-1z"/><rect x="16.5" y="5" width="2.5" height="14" rx="1.25"/>';

export const NextFilled = withIcon(filled(skipping), 'NextFilled');

export const PreviousFilled = withIcon(
  filled(`<g transform="matrix(-1 0 0 1 24 0)">${skipping}</g>`),
  'PreviousFilled',
);

export const LoopOutlined = withIcon(
  outlined('<path d="M5 12a7 7 0 1 0 2.3-5.2L5 9M5 4.5V9h4.5"/><circle cx="12" cy="12" r="1"/>', 2),
  'LoopOutlined',
);

const repeating = 'M17 2.5l3 3-3 3M4 12V9.5a4 4 0 0 1 4-4h12M7 21.5l-3-3 3-3M20 12v2.5a4 4 0 0 1-4 4H4';

export const RepeatOutlined = withIcon(outlined(`<path d="${repeating}"/>`), 'RepeatOutlined');

export const RepeatOneOutlined = withIcon(
  outlined(`<path stroke="#64E4E0" d="${repeating}M10.75 10.5l1.5-1v5"/>`),
  'RepeatOneOutlined',
);

export const GoogleCastIcon = withIcon(
  outlined(
    '<path d="M2.5 8V6.5a2 2 0 0 1 2-2h15a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H14M2.5 11.5a8 8 0 0 1 8 8M2.5 15a4.5 4.5 0 0 1 4.5 4.5M2.5 18.5a1 1 0 0 1 1 1"/>',
  ),
  'GoogleCastIcon',
);
