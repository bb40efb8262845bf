import { SparklingPage } from '#/core/rows/shapes';
import { filled, outlined, withIcon } from '#/designsystem';

export const FiltersOutlined = withIcon(
  outlined(
    '<path d="M3 17h10m5 0h3M3 7h3m5 0h10"/><circle cx="8.5" cy="7" r="2.5"/><circle cx="15.5" cy="17" r="2.5"/>',
  ),
  'FiltersOutlined',
);

export const ListUnorderedOutlined = withIcon(
  filled([5, 10.5, 16].map((y) => `<path d="M3 ${y}h3v3H3zm5.5.75H21v1.5H8.5z"/>`).join('')),
  'ListUnorderedOutlined',
);

export const MasterFilled = withIcon(
  outlined('<path d="M4 20v-6m4 6V8m4 12V4m4 16V10m4 10v-4"/>'),
  'MasterFilled',
);

export const DiskOutlined = withIcon(
  outlined('<circle cx="12" cy="12" r="9.25"/><circle cx="12" cy="12" r="2.75"/>'),
  'DiskOutlined',
);

export const FolderOutlined = withIcon(
  outlined('<path d="M3 6.5a2 2 0 0 1 2-2h4l2.5 2.5H19a2 2 0 0 1 2 2v8.5a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z"/>'),
  'FolderOutlined',
);

export const FileAiOutlined = withIcon(
  outlined(`<g stroke="#F9FAFB">${SparklingPage}</g>`),
  'FileAiOutlined',
);
