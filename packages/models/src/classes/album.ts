import { TrackTypeEnum } from '../enums/library';
import type { IntensityEnum, MasteringStyleEnum } from '../enums/mastering';
import type { State } from './files';
import { LibraryAsset } from './library';
import type { Collaborator } from './sharing';

export class Album extends LibraryAsset {
  override trackType = TrackTypeEnum.Album;
  collaborators: Collaborator[] = [];
  canAddFormats = false;
}

export class AlbumItem {
  id: string | null = null;
  creationDate: string | null = null;
  isAtLeastCdAudioQuality: boolean | null = null;
}

export class AlbumOriginal extends AlbumItem {
  tracksOrder: string[] = [];
}

export class AlbumVersion extends AlbumItem {
  intensity: IntensityEnum | null = null;
  creationState: State | null = null;
  canAddFormats = true;
  engineVersion: string | null = null;
  style: MasteringStyleEnum | null = null;
}
