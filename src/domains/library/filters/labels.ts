import { MusicNote, type IconComponent } from '#/designsystem';
import { DiskOutlined, FileAiOutlined, FolderOutlined, ListUnorderedOutlined, MasterFilled } from './icons';
import type { LibraryFilterKind, LibrarySortKind } from './kinds';

export const SortLabels: Record<LibrarySortKind, string> = {
  AlbumIndexAsc: 'Album order',
  AlbumIndexDesc: 'Album reverse order',
  CreatedDesc: 'Most recent',
  CreatedAsc: 'Oldest',
  NameAsc: 'Alphabetical A / Z',
  NameDesc: 'Alphabetical Z / A',
};

export const FilterLooks: Record<LibraryFilterKind, { text: string; Icon: IconComponent }> = {
  All: { text: 'All files', Icon: ListUnorderedOutlined },
  Audio: { text: 'Audio', Icon: MusicNote },
  Master: { text: 'Master', Icon: MasterFilled },
  Album: { text: 'Album', Icon: DiskOutlined },
  Folder: { text: 'Folder', Icon: FolderOutlined },
  StudioAi: { text: 'Studio AI', Icon: FileAiOutlined },
};
