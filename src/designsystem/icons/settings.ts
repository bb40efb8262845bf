import { dot, filled, outlined } from './drawing';
import { withIcon } from './withIcon';

export const BellOutlined = withIcon(
  outlined(
    '<path d="M6 17.25V10a6 6 0 0 1 12 0v7.25M3.75 17.25h16.5M9.75 20a2.75 2.75 0 0 0 4.5 0M12 4V2.75"/>',
  ),
  'BellOutlined',
);

export const CaretRightOutlined = withIcon(
  outlined('<path d="M9.5 6.5L15 12l-5.5 5.5"/>'),
  'CaretRightOutlined',
);

export const CatalogueIcon = withIcon(
  filled(
    '<path d="M6 2.5h8.5V7l1.5-1.25L17.5 7V2.5h.5a2 2 0 0 1 2 2v15a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2v-15a2 2 0 0 1 2-2zM15.25 10.25a4.6 4.6 0 1 0 0 6.5l-1.4-1.4a2.6 2.6 0 1 1 0-3.7z"/>',
  ),
  'CatalogueIcon',
);

export const Copy = withIcon(
  outlined(
    '<rect x="8.5" y="8.5" width="12" height="12" rx="2"/><path d="M5.5 15.5a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2"/>',
  ),
  'Copy',
);

export const CrownOutlined = withIcon(
  outlined('<path d="M4.75 18.5L3 7.5l5.25 4.25L12 5l3.75 6.75L21 7.5l-1.75 11z"/>'),
  'CrownOutlined',
);

export const Files = withIcon(
  outlined(
    '<rect x="4.75" y="2.75" width="14.5" height="18.5" rx="2"/><path d="M8.5 7.25h7M8.5 10.5h7M8.5 13.75h7M8.5 17H12"/>',
  ),
  'Files',
);

export const Flag = withIcon(
  outlined('<path d="M5 21V4.5c5-3.5 9 3.5 14.5 0v10c-5.5 3.5-9.5-3.5-14.5 0"/>'),
  'Flag',
);

export const Help = withIcon(
  outlined(
    `<circle cx="12" cy="12" r="9.25"/><path d="M9.25 9.5a2.75 2.75 0 1 1 4 2.45c-.8.4-1.25.9-1.25 1.8"/>${dot(12, 16.75)}`,
  ),
  'Help',
);

export const Lifebuoy = withIcon(
  outlined(
    '<circle cx="12" cy="12" r="9.25"/><circle cx="12" cy="12" r="4"/><path d="M5.5 5.5l3.6 3.6M18.5 5.5l-3.6 3.6M5.5 18.5l3.6-3.6M18.5 18.5l-3.6-3.6"/>',
  ),
  'Lifebuoy',
);

export const LogOut = withIcon(
  outlined(
    '<path d="M15 7V6a2 2 0 0 0-2-2H5.5a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2H13a2 2 0 0 0 2-2v-1M9.5 12H21M18 9l3 3-3 3"/>',
  ),
  'LogOut',
);

export const ProfileOutlined = withIcon(
  outlined(
    '<circle cx="12" cy="12" r="8.25"/><circle cx="12" cy="10" r="2.5"/><path d="M6.75 18.25a6 6 0 0 1 10.5 0"/>',
  ),
  'ProfileOutlined',
);

export const Settings = withIcon(
  outlined(
    '<path d="M10.2 2.9h3.6l.5 2.6 2.2 1.25 2.5-.85 1.8 3.1-2 1.75v2.5l2 1.75-1.8 3.1-2.5-.85-2.2 1.25-.5 2.6h-3.6l-.5-2.6-2.2-1.25-2.5.85L3.2 15l2-1.75v-2.5L3.2 9 5 5.9l2.5.85L9.7 5.5z"/><circle cx="12" cy="12" r="3"/>',
  ),
  'Settings',
);

export const Shield = withIcon(
  outlined(
    '<path d="M12 2.75l7.5 2.75v6c0 4.5-3 8-7.5 9.75C7.5 19.5 4.5 16 4.5 11.5v-6z"/><path d="M11 15.3l-3-3 1.2-1.2 1.8 1.8 3.8-3.8 1.2 1.2z" fill="currentColor" stroke="none"/>',
  ),
  'Shield',
);

export const UserMessageOutlined = withIcon(
  outlined(
    '<circle cx="7.75" cy="11.25" r="3"/><path d="M2.25 21c0-2.5 2.25-4 5.5-4s5.5 1.5 5.5 4M15.5 3h4.5a1.75 1.75 0 0 1 1.75 1.75v3A1.75 1.75 0 0 1 20 9.5h-3.5l-2.75 2V4.75A1.75 1.75 0 0 1 15.5 3z"/>',
  ),
  'UserMessageOutlined',
);

export const RefreshFilled = withIcon(
  outlined(
    '<path d="M17.2 15A6 6 0 0 0 12 6h-1.5M13 3.5 10.5 6 13 8.5M6.8 9A6 6 0 0 0 12 18h1.5M11 15.5l2.5 2.5-2.5 2.5"/>',
  ),
  'RefreshFilled',
);
