import type { ReleaseContributorRoleEnum } from '../enums/releaseMetadata';
import type { ReleaseStoreEnum } from '../enums/stores';
import { keysOf } from './keyList';

export class ReleaseArtist {
  name: string | null = null;
  id: string | null = null;
}

export class ReleaseArtistV2 {
  name: string | null = null;
  id: string | null = null;
  order: number | null = null;
}

export class ReleaseSongwriter extends ReleaseArtist {
  publisherName: string | null = null;
}

export class ReleaseLyricist extends ReleaseArtist {
  publisherName: string | null = null;
}

export class ReleasePublisher extends ReleaseArtist {
  email: string | null = null;
  publishingHouse: string | null = null;
}

export class ReleaseContributor {
  role: ReleaseContributorRoleEnum | null = null;
  artists: ReleaseArtist[] = [];
}

export class DspArtistRelease {
  name: string | null = null;
  pictureUrl: string | null = null;
  releaseDate: string | null = null;
  url: string | null = null;
}

/** An artist's page at one streaming service. */
export class DspArtist {
  dspName: ReleaseStoreEnum | null = null;
  id: string | null = null;
  recentRelease: DspArtistRelease | null = null;
  name: string | null = null;
  url: string | null = null;
}

export class ArtistProfile {
  id: string | null = null;
  name: string | null = null;
  dspArtists: DspArtist[] = [];
}

export const keysOfArtistProfile = keysOf(new ArtistProfile());
