/*
 * Holds the studio's own icons, each built from SVG markup and given a name.
 */
import { outlined, withIcon } from '#/designsystem';

export const CloudUploadOutlined = withIcon(
  outlined(
    '<path d="M7.5 17.5H7a4.5 4.5 0 0 1-.9-8.9 6 6 0 0 1 11.8 0 4.5 4.5 0 0 1-.9 8.9h-.5M12 21v-9.5M8.75 14.25 12 11l3.25 3.25"/>',
  ),
  'CloudUploadOutlined',
);

export const FeatherOutlined = withIcon(
  outlined(
    '<path d="M6 19v-7.5l6-6a5.3 5.3 0 0 1 7.5 7.5l-6 6zM15.5 9.5 3 22M17 15.5H9.5"/>',
    1.5,
    '0 0 24 25',
  ),
  'FeatherOutlined',
);

/**
 * Drawn on a 20 by 20 grid: the cups span 3 to 7 and 13 to 17, which is centred only in that view
 * box.
 */
export const HeadphonesOutlined = withIcon(
  outlined(
    '<path d="M3 14v-4a7 7 0 0 1 14 0v4"/><rect x="3" y="11.5" width="4" height="5.5" rx="1.5"/><rect x="13" y="11.5" width="4" height="5.5" rx="1.5"/>',
    1.5,
    '0 0 20 20',
  ),
  'HeadphonesOutlined',
);

/**
 * The cross takes the place of the sound waves in `Volume2Outlined`; the action bar swaps the two
 * icons on mute.
 */
export const VolumeXOutlined = withIcon(
  outlined(
    '<path d="M9.5 4 5.25 7.5H2v5h3.25L9.5 16zM13.25 7.75l4.5 4.5M17.75 7.75l-4.5 4.5"/>',
    1.5,
    '0 0 20 20',
  ),
  'VolumeXOutlined',
);

export const Volume2Outlined = withIcon(
  outlined(
    '<path d="M11.4 4.8 6.3 9H2.4v6h3.9l5.1 4.2zM15.4 8.8a4.6 4.6 0 0 1 0 6.4M18.6 5.6a9.2 9.2 0 0 1 0 12.8"/>',
  ),
  'Volume2Outlined',
);
