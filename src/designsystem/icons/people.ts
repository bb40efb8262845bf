import { dot, outlined } from './drawing';
import { withIcon } from './withIcon';

export const UserPlusOutlined = withIcon(
  outlined(
    '<circle cx="9.5" cy="7.5" r="3.75"/><path d="M2.5 20.25c0-3.5 3-5.75 7-5.75s7 2.25 7 5.75M19 8v6M16 11h6"/>',
  ),
  'UserPlusOutlined',
);

export const ProductNetworkOutlined = withIcon(
  outlined(
    '<circle cx="8.5" cy="8" r="3.5"/><circle cx="17" cy="9" r="2.5"/><path d="M2 19.5c0-3.2 2.8-5 6.5-5s6.5 1.8 6.5 5M17 14.5c3 0 5 1.5 5 4.25"/>',
  ),
  'ProductNetworkOutlined',
);

export const BellOutlinedOff = withIcon(
  outlined(
    `<path d="M9 5.3a6 6 0 0 1 9 5.2v3M6.4 8.3A6 6 0 0 0 6 10.5V14l-1.75 3.25H17M9.75 20a2.75 2.75 0 0 0 4.5 0M3.5 3.75l17 17"/>${dot(12, 3.25, 1.25)}`,
  ),
  'BellOutlinedOff',
);

export const VideoChatOutlined = withIcon(
  outlined(
    `<path d="M6 4h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H8l-5 3V7a3 3 0 0 1 3-3z"/><circle cx="12" cy="11" r="3.25"/>${dot(12, 11)}${dot(17.5, 7.5, 0.75)}`,
  ),
  'VideoChatOutlined',
);

export const ThreadOutlined = withIcon(
  outlined('<path d="M6 4h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H8l-5 3V7a3 3 0 0 1 3-3zM7.5 9h9M7.5 13H13"/>'),
  'ThreadOutlined',
);

export const Reply = withIcon(
  outlined('<path d="M9 5l-5.5 5.5L9 16M3.5 10.5H13a7.5 7.5 0 0 1 7.5 7.5v1"/>'),
  'Reply',
);

export const PaperPlaneOutlined = withIcon(
  outlined('<path d="M21 3l-6.5 18-4-7.5L3 9.5zM21 3L10.5 13.5"/>', 2),
  'PaperPlaneOutlined',
);
