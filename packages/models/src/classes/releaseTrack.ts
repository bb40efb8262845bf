/*
 * Describes one track of a release, together with the details it may carry about a cover song, an
 * earlier release it is reused from, and proof of rights. A new track starts as an original
 * composition with empty credit lists and an automatic ISRC. CoverSongOptionsEnum is imported as a
 * value, unlike the other enums, because that default is read from it at run time. Genres and
 * subgenres pair a name with its localized form.
 */
import {
  CoverSongOptionsEnum,
  type ProofOfRightsContentTypeEnum,
  type ProofOfRightsTypeEnum,
  type ReleaseLanguagesEnum,
  type ReleaseParentalWarningEnum,
} from '../enums/releaseMetadata';
import type { ReleaseStateEnum } from '../enums/releaseStates';
import type {
  ReleaseArtist,
  ReleaseContributor,
  ReleaseLyricist,
  ReleasePublisher,
  ReleaseSongwriter,
} from './artists';
import { keysOf } from './keyList';
import { Named } from './Named';

export class ReleaseTrackCoverInfos {
  originalTrackTitle: string | null = null;
  originalArtistsNames: ReleaseArtist[] = [];
  originalSongwriters: ReleaseSongwriter[] = [];
  originalTrackLink: string | null = null;
}

/**
 * A track holds null in place of this object until it is marked as reused.
 */
export class ReusedTrackInfos {
  releaseId: string | null = null;
  /**
   * Plain strings, so the compiler does not check them against the field names of a track.
   */
  unlockedFields: string[] = [];
  upcCode: string | null = null;
  state: ReleaseStateEnum | null = null;
  submittedOrReleased: boolean | null = null;
}

export class ReleaseTrack extends Named {
  reusedTrack: ReusedTrackInfos | null = null;
  genre: string | null = null;
  subGenre: string | null = null;
  /** In seconds, as is the length. */
  previewStart = 0;
  /**
   * With previewStart at 0, the preview of a new track runs from second 0 to second 30.
   */
  previewLength = 30;
  primaryArtists: ReleaseArtist[] = [];
  additionalArtists: ReleaseArtist[] = [];
  publishers: ReleasePublisher[] = [];
  producers: ReleaseArtist[] = [];
  contributors: ReleaseContributor[] = [];
  remixers: ReleaseArtist[] = [];
  /**
   * Goes with isrcCode, which is null at the start.
   */
  autoGenerateIsrcCode = true;
  isrcCode: string | null = null;
  parentalAdvisory = false;
  parentalWarning: ReleaseParentalWarningEnum | null = null;
  availableSeparately = true;
  language: ReleaseLanguagesEnum | null = null;
  metadata: { trackId: string } | null = null;
  isCoverSong = false;
  /**
   * Starts as an object, not null, so its fields can be read even when isCoverSong is false. It is
   * a literal, not an instance of the class; a required field added to ReleaseTrackCoverInfos must
   * be added here as well or this no longer compiles.
   */
  coverInfos: ReleaseTrackCoverInfos = {
    originalTrackTitle: null,
    originalArtistsNames: [],
    originalSongwriters: [],
    originalTrackLink: null,
  };
  /**
   * Matches isCoverSong, which starts as false; the two are separate fields and have to be changed
   * together.
   */
  coverSongOptions = CoverSongOptionsEnum.OriginalComposition;
  songwriters: ReleaseSongwriter[] = [];
  lyricists: ReleaseLyricist[] = [];
  /**
   * Three states: null is not yet answered, which differs from an explicit false.
   */
  hasLyrics: boolean | null = null;
  lyricsLanguage: string | null = null;
  version: string | null = null;
}

export class ReleaseLyricsLanguage {
  name: string | null = null;
  code: string | null = null;
}

export class ProofOfRights {
  id: string | null = null;
  value: string | null = null;
  contentType: ProofOfRightsContentTypeEnum | null = null;
  proofType: ProofOfRightsTypeEnum | null = null;
}

/**
 * The keys are taken from a fresh instance, so a new field needs an initial value to be present on
 * it.
 */
export const keysOfProofOfRights = keysOf(new ProofOfRights());

export class Genre {
  constructor(
    public name: string,
    public localizedName: string,
  ) {}
}

/**
 * Carries its category in both forms too, so it can be shown under that category without a lookup.
 */
export class Subgenre {
  constructor(
    public name: string,
    public localizedName: string,
    public category: string,
    public localizedCategory: string,
  ) {}
}
