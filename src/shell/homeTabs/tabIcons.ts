import { LibraryOutlined, filled, outlined, palette, withIcon, type IconComponent } from '#/designsystem';
import type { HomeTabName } from './lastScreenStore';

const solid = (path: string) => `<path d="${path}" fill="currentColor"/>`;
const line = (path: string) => `<path d="${path}"/>`;
/** In the tab bar's own colour, a line reads as a cut. */
const cut = (path: string) => `<path d="${path}" stroke="${palette.neutral[900]}"/>`;

const Envelope =
  'M5.5 5h13A2.5 2.5 0 0 1 21 7.5v9a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 3 16.5v-9A2.5 2.5 0 0 1 5.5 5z';
const Folds = 'm4 6.5 6.7 5.7a2 2 0 0 0 2.6 0L20 6.5M4.2 17.7l5.2-6M19.8 17.7l-5.2-6';
const Camera =
  'M5.5 5h8A2.5 2.5 0 0 1 16 7.5v7a2.5 2.5 0 0 1-2.5 2.5H7l-4 3V7.5A2.5 2.5 0 0 1 5.5 5zM16 9.5l5-2.5v8l-5-2.5z';
const CameraLine = 'M7 9h4';

const LibraryFilled = withIcon(
  outlined(
    line('M3 6h10M3 11h10M3 16h5.5M17.5 17.5V4.5') +
      solid('M17.5 4.5c.4 1.2 1.7 1.7 4 2v2.5c-1.7-.2-3-.6-4-1.5z') +
      '<circle cx="14.75" cy="17.5" r="2.75" fill="currentColor"/>',
  ),
  'LibraryFilled',
);
const MessageFilled = withIcon(outlined(solid(Envelope) + cut(Folds)), 'MessageFilled');
const MessageOutlined = withIcon(outlined(line(Envelope) + line(Folds)), 'MessageOutlined');
const SessionsFilled = withIcon(outlined(solid(Camera) + cut(CameraLine)), 'SessionsFilled');
const SessionsOutlined = withIcon(outlined(line(Camera) + line(CameraLine)), 'SessionsOutlined');
const ReleasesFilled = withIcon(
  filled(
    line(
      'M12 2.25a9.75 9.75 0 1 0 0 19.5 9.75 9.75 0 0 0 0-19.5zm0 7.25a2.5 2.5 0 1 1 0 5 2.5 2.5 0 0 1 0-5z',
    ),
  ),
  'ReleasesFilled',
);
const ProductReleasesOutlined = withIcon(
  outlined('<circle cx="12" cy="12" r="9"/><circle cx="12" cy="12" r="2.5"/>'),
  'ProductReleasesOutlined',
);

export const TabIcons: Record<HomeTabName, { focused: IconComponent; idle: IconComponent }> = {
  Library: { focused: LibraryFilled, idle: LibraryOutlined },
  Messages: { focused: MessageFilled, idle: MessageOutlined },
  Sessions: { focused: SessionsFilled, idle: SessionsOutlined },
  Releases: { focused: ReleasesFilled, idle: ProductReleasesOutlined },
};
