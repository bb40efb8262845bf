import { filled, outlined } from './drawing';
import { withIcon } from './withIcon';

export const LibraryOutlined = withIcon(
  outlined(
    '<path d="M3 6h10M3 11h10M3 16h5.5M17.5 17.5V4.5c.4 2 1.7 3.1 4 3.5"/><circle cx="14.75" cy="17.5" r="2.75"/>',
  ),
  'LibraryOutlined',
);

export const MusicNote = withIcon(
  outlined(
    '<path d="M9 18V5.5L20 3v13M9 9.5L20 7"/><circle cx="6.25" cy="18" r="2.75"/><circle cx="17.25" cy="16" r="2.75"/>',
  ),
  'MusicNote',
);

export const ImageOutlined = withIcon(
  outlined(
    '<rect x="3" y="3" width="18" height="18" rx="3"/><circle cx="15.5" cy="8.5" r="1.75"/><path d="M3 16.5L8.5 11l9.8 10M14.5 17l2.5-2.5 4 3.5"/>',
  ),
  'ImageOutlined',
);

export const RawFileOutlined = withIcon(
  outlined(
    '<path d="M14 2.5H6.5a2 2 0 0 0-2 2v15a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2V8zM14 2.5v4A1.5 1.5 0 0 0 15.5 8h4"/>',
    1,
  ),
  'RawFile',
);

export const TextFileOutlined = withIcon(
  outlined(
    '<rect x="3" y="3" width="18" height="18" rx="3"/><path d="M7 7.5h10M7 10.5h10M7 13.5h10M7 16.5h6"/>',
    1,
  ),
  'TextFile',
);

export const VideoSquareOutlined = withIcon(
  outlined('<rect x="3" y="3" width="18" height="18" rx="3"/><path d="M9.75 8.25L16 12l-6.25 3.75z"/>', 1),
  'VideoSquareOutlined',
);

export const PlayFilled = withIcon(
  filled('<path d="M7.5 5.9c0-1.2 1.3-1.9 2.3-1.3l9.3 6.1c.9.6.9 2 0 2.6l-9.3 6.1c-1 .6-2.3-.1-2.3-1.3z"/>'),
  'PlayFilled',
);
