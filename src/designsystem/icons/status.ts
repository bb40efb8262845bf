import { dot, filled, outlined } from './drawing';
import { withIcon } from './withIcon';

const Disc = 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20z';

export const CheckCircleFilled = withIcon(
  filled(
    `<path d="${Disc}M15.8 8.3a1 1 0 0 1 1.4 1.4l-6 6a1 1 0 0 1-1.4 0l-3-3a1 1 0 0 1 1.4-1.4l2.3 2.3z"/>`,
  ),
  'CheckCircleFilled',
);

export const WarningFilled = withIcon(
  filled(
    `<path d="${Disc}M11 7.5a1 1 0 0 1 2 0v5a1 1 0 0 1-2 0zM12 15.1a1.25 1.25 0 1 1 0 2.5 1.25 1.25 0 0 1 0-2.5z"/>`,
  ),
  'WarningFilled',
);

export const InfoOutlined = withIcon(
  outlined(
    `<circle cx="12" cy="12" r="9.25"/>${dot(12, 8)}<rect x="11.25" y="10.5" width="1.5" height="6.5" rx=".75" fill="currentColor" stroke="none"/>`,
  ),
  'InfoOutlined',
);

export const ClockOutlined = withIcon(
  outlined('<circle cx="12" cy="12" r="9.25"/><path d="M12 7v5l3.5 2"/>'),
  'ClockOutlined',
);

export const InfoFilled = withIcon(
  filled(
    `<path d="${Disc}M11 11.5a1 1 0 0 1 2 0v5a1 1 0 0 1-2 0zM12 6.4a1.25 1.25 0 1 1 0 2.5 1.25 1.25 0 0 1 0-2.5z"/>`,
  ),
  'InfoFilled',
);

export const CaretUpOutlined = withIcon(outlined('<path d="m7 14.5 5-5 5 5"/>', 2), 'CaretUpOutlined');

export const CaretDownOutlined = withIcon(outlined('<path d="m7 9.5 5 5 5-5"/>', 2), 'CaretDownOutlined');
