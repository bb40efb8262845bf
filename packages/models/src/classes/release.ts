/*
 * Describes a music release in two shapes: the full record, with its artists, tracks, countries
 * and stores, and the short row shown in a list. A full release needs only an id, a name and a
 * creation time; its other fields take defaults that suit an untouched draft. The hand-written key
 * lists repeat the field names for use at run time, so they must change together with the shapes.
 * Dates and times are kept as strings in both shapes.
 */
import type { ReleaseLanguagesEnum, ReleaseParentalWarningEnum } from '../enums/releaseMetadata';
import type {
  MonetizationEligibilityStateEnum,
  ReleaseGlobalStateEnum,
  ReleaseStateEnum,
} from '../enums/releaseStates';
import type { ReleaseTerritoriesEnum } from '../enums/territories';
import type { ReleaseArtist } from './artists';
import type { KeyList } from './keyList';
import { Named } from './Named';
import type { ReleaseTrack } from './releaseTrack';
import type { ReleaseServiceProviderState } from './stores';

/**
 * Not exported: it only adds the creation time between Named and Release.
 */
abstract class Created extends Named {
  constructor(
    id: string,
    name: string,
    public creationTime: string,
  ) {
    // This has to come first, as `this` does not exist before it; the parameter property
    // creationTime is assigned right after it.
    super(id, name);
  }
}

/**
 * The field initialisers run anew for each instance, after the inherited constructor, so two
 * releases do not share an array.
 */
export class Release extends Created {
  additionalArtists: ReleaseArtist[] = [];
  /**
   * Both automatic flags start as true, in step with label and upcCode, which start as null.
   */
  autoGenerateLabel = true;
  autoGenerateUpcCode = true;
  catalogNumber: string | null = null;
  compositionOwner: string | null = null;
  compositionYear: number | null = null;
  /**
   * Starts empty, while excludeCountries and restrictCountries both start as false.
   */
  countries: ReleaseTerritoriesEnum[] = [];
  excludeCountries = false;
  globalState: ReleaseGlobalStateEnum | null = null;
  hasBeenDelivered = false;
  hasCoverArt = false;
  hasCoverSong = false;
  /**
   * Kept apart from originalReleaseDate: whoever changes one has to keep the other in step.
   */
  hasOriginalReleaseDate = false;
  label: string | null = null;
  language: ReleaseLanguagesEnum | null = null;
  lastUpdateTime: string | null = null;
  mainGenre: string | null = null;
  mainSubGenre: string | null = null;
  masterRecordingOwner: string | null = null;
  masterRecordingYear: number | null = null;
  originalReleaseDate: string | null = null;
  parentalAdvisory = false;
  parentalWarning: ReleaseParentalWarningEnum | null = null;
  primaryArtists: ReleaseArtist[] = [];
  releaseDate: string | null = null;
  releaseFormat: string | null = null;
  releaseTargetDate: string | null = null;
  restrictCountries = false;
  /**
   * Partial lets an entry leave out its name, category or state, so readers must expect undefined
   * as well as null.
   */
  serviceProviders: Partial<ReleaseServiceProviderState>[] = [];
  signedToken: string | null = null;
  state: ReleaseStateEnum | null = null;
  monetizationEligibilityState: MonetizationEligibilityStateEnum | null = null;
  supplier: string | null = null;
  tracks: ReleaseTrack[] = [];
  upcCode: string | null = null;
  userId: string | null = null;
  version: string | null = null;
}

/**
 * A plain record that does not extend Error: it has no stack, and `instanceof Error` is false for
 * it.
 */
export class ReleaseError {
  constructor(
    public code: string,
    public message: string,
  ) {}
}

/** A new release has no `errors`: they are added to one that was refused. */
export const keysOfRelease: KeyList<Release & { errors: ReleaseError[] }> = [
  'additionalArtists',
  'autoGenerateLabel',
  'autoGenerateUpcCode',
  'catalogNumber',
  'compositionOwner',
  'compositionYear',
  'countries',
  'errors',
  'excludeCountries',
  'globalState',
  'hasBeenDelivered',
  'hasCoverArt',
  'hasCoverSong',
  'hasOriginalReleaseDate',
  'label',
  'language',
  'lastUpdateTime',
  'mainGenre',
  'mainSubGenre',
  'masterRecordingOwner',
  'masterRecordingYear',
  'originalReleaseDate',
  'parentalAdvisory',
  'parentalWarning',
  'primaryArtists',
  'releaseDate',
  'releaseFormat',
  'releaseTargetDate',
  'restrictCountries',
  'serviceProviders',
  'signedToken',
  'state',
  'monetizationEligibilityState',
  'supplier',
  'tracks',
  'upcCode',
  'userId',
  'version',
  'id',
  'name',
  'creationTime',
];

/**
 * Not derived from Release, and stricter: upcCode, the states and the dates may not be null here,
 * so a Release cannot be used as a row as it stands. The track list is reduced to countOfTracks.
 */
export type ReleaseListItem = {
  id: string;
  name: string;
  upcCode: string;
  state: ReleaseStateEnum;
  globalState: ReleaseGlobalStateEnum;
  creationTime: string;
  lastUpdateTime: string;
  releaseTargetDate: string;
  releaseDate: string;
  hasCoverArt: boolean;
  hasCoverSong: boolean;
  countOfTracks: number;
  isPublic: boolean;
};

/**
 * A type alias leaves nothing behind at run time, so there is no instance to read these keys from
 * and they are spelled out.
 */
export const keysOfReleaseListItem: KeyList<ReleaseListItem> = [
  'id',
  'name',
  'upcCode',
  'state',
  'globalState',
  'creationTime',
  'lastUpdateTime',
  'releaseTargetDate',
  'releaseDate',
  'hasCoverArt',
  'hasCoverSong',
  'countOfTracks',
  'isPublic',
];
