import { dot, filled, outlined } from './drawing';
import { withIcon } from './withIcon';

export const AddOutlined = withIcon(outlined('<path d="M12 5v14M5 12h14"/>'), 'AddOutlined');

export const CheckIcon = withIcon(outlined('<path d="M4.5 12.5l5 5 10-11"/>'), 'CheckIcon');

export const CloseOutlined = withIcon(outlined('<path d="M6.5 6.5l11 11m0-11l-11 11"/>'), 'CloseOutlined');

export const CloseFilled = withIcon(outlined('<path d="M5.5 5.5l13 13m0-13l-13 13"/>'), 'CloseFilled');

export const SearchOutlined = withIcon(
  outlined('<circle cx="10.5" cy="10.5" r="7"/><path d="M15.5 15.5l5 5"/>'),
  'SearchOutlined',
);

export const UploadOutlined = withIcon(
  outlined('<path d="M5 4h14M12 20V8.5M6.5 14L12 8.5l5.5 5.5"/>'),
  'UploadOutlined',
);

export const LeaveOutlined = withIcon(
  outlined('<path d="M10 4H6a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h4M9.5 12h11M16 7.5l4.5 4.5-4.5 4.5"/>'),
  'LeaveOutlined',
);

export const Pen = withIcon(
  outlined('<path d="M3.5 20.5l1-5L16 4a2.83 2.83 0 0 1 4 4L8.5 19.5zM14 6l4 4"/>'),
  'Pen',
);

export const Trash = withIcon(
  outlined(
    '<path d="M4 6.5h16M9 6.5V5a1.5 1.5 0 0 1 1.5-1.5h3A1.5 1.5 0 0 1 15 5v1.5M6 6.5l.8 12.1a2 2 0 0 0 2 1.9h6.4a2 2 0 0 0 2-1.9L18 6.5M10 10.5v6M14 10.5v6"/>',
  ),
  'Trash',
);

export const MeatballsFilled = withIcon(
  filled(dot(5, 12, 2) + dot(12, 12, 2) + dot(19, 12, 2)),
  'MeatballsFilled',
);

export const DownloadOutline = withIcon(
  outlined('<path d="M12 4v12M7 11l5 5 5-5M5 20h14"/>'),
  'DownloadOutline',
);

export const MailOutlined = withIcon(
  outlined(
    '<rect x="2.75" y="6" width="18.5" height="12" rx="1.25"/><path d="m3.1 6.4 8.9 6.7 8.9-6.7M3.1 17.6l4.5-3.8M20.9 17.6l-4.5-3.8"/>',
  ),
  'MailOutlined',
);

export const CommentMusicNoteOutlined = withIcon(
  outlined(
    '<path d="M5 3.5h14a2 2 0 0 1 2 2V16a2 2 0 0 1-2 2H8l-5 3.5v-16a2 2 0 0 1 2-2z"/><circle cx="10.75" cy="12.75" r="1.75"/><path d="M12.5 12.75V7l2.5 1.5"/>',
  ),
  'CommentMusicNoteOutlined',
);
