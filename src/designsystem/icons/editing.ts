import { dot, filled, outlined } from './drawing';
import { withIcon } from './withIcon';

export const Plus = withIcon(outlined('<path d="M12 5v14M5 12h14"/>'), 'Plus');

const openFolder = 'M11.5 19.5H5a2 2 0 0 1-2-2v-11a2 2 0 0 1 2-2h4L11.5 7H19a2 2 0 0 1 2 2v2';

export const FolderPlusOutlined = withIcon(
  outlined(`<path d="${openFolder}M18 14v7m-3.5-3.5h7"/>`),
  'FolderPlusOutlined',
);

export const MoveToFolderOutlined = withIcon(
  outlined(`<path d="${openFolder}M14.5 17.5h7m-3-3 3 3-3 3"/>`),
  'MoveToFolderOutlined',
);

export const StarOutlined = withIcon(
  outlined('<path d="M12 3l2.8 6 6.5.8-4.8 4.5 1.3 6.4-5.8-3.2-5.8 3.2 1.3-6.4-4.8-4.5 6.5-.8z"/>'),
  'StarOutlined',
);

export const StemsOutlined = withIcon(
  outlined(
    '<path d="M6.5 12h11m0-7H14a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h3.5"/><circle cx="4.5" cy="12" r="2"/>' +
      [5, 12, 19].map((y) => `<circle cx="19.5" cy="${y}" r="2"/>`).join(''),
  ),
  'StemsOutlined',
);

export const SliderOutlined = withIcon(
  outlined(
    '<path d="M3 5.5h10m4 0h4M3 12h3m4 0h11M3 18.5h8m4 0h6"/><circle cx="15" cy="5.5" r="2"/><circle cx="8" cy="12" r="2"/><circle cx="13" cy="18.5" r="2"/>',
    1.33,
  ),
  'SliderOutlined',
);

export const AddReleaseOutlined = withIcon(
  outlined('<path d="M12 21a9 9 0 1 1 9-9M18.5 15v7M15 18.5h7"/><circle cx="12" cy="12" r="2.5"/>'),
  'AddReleaseOutlined',
);

export const PencilOutlined = withIcon(
  outlined('<path d="M4 20l1-4.5L16.5 4a1.4 1.4 0 0 1 2 0L20 5.5a1.4 1.4 0 0 1 0 2L8.5 19zM14.5 6L18 9.5"/>'),
  'PencilOutlined',
);

export const DeleteOutline = withIcon(
  outlined('<path d="M4 6.5h16M9 6.5v-3h6v3M6 6.5v12a2 2 0 0 0 2 2h8a2 2 0 0 0 2-2v-12M10 11v5m4-5v5"/>'),
  'DeleteOutline',
);

export const StartOutlined = withIcon(
  '<svg viewBox="0 0 17 20" fill="currentColor"><path d="M8.5 1l4.2 4.2-.9.9-2.65-2.65V13h-1.3V3.45L5.2 6.1l-.9-.9zM1.5 9.5h1.3v7.2a1 1 0 0 0 1 1h9.4a1 1 0 0 0 1-1V9.5h1.3v7.2a2.3 2.3 0 0 1-2.3 2.3H3.8a2.3 2.3 0 0 1-2.3-2.3z"/></svg>',
  'StartOutlined',
);

export const MeatballsVerticalFilled = withIcon(
  filled([5, 12, 19].map((y) => dot(12, y, 1.5)).join('')),
  'MeatballsVerticalFilled',
);

export const PencilPaperOutlined = withIcon(
  outlined(
    '<path d="M11 4H6.5A2.5 2.5 0 0 0 4 6.5v11A2.5 2.5 0 0 0 6.5 20h11a2.5 2.5 0 0 0 2.5-2.5V13"/><path d="M17.6 3.6a2 2 0 0 1 2.8 2.8l-7.9 7.9-3.7.9.9-3.7z"/>',
  ),
  'PencilPaperOutlined',
);

export const LinkFilled = withIcon(
  outlined(
    '<path d="M10.2 13.8a4.2 4.2 0 0 0 6 0l3.1-3.1a4.2 4.2 0 0 0-6-6l-1.1 1.1M13.8 10.2a4.2 4.2 0 0 0-6 0l-3.1 3.1a4.2 4.2 0 0 0 6 6l1.1-1.1"/>',
    2.25,
  ),
  'LinkFilled',
);
