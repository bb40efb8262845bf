import type { ReleaseRevisionUiState, ReleaseUiState } from '../../schema.generated';

export type Track = { trackId: string; name: string; libraryAssetId?: string; needsAudio?: boolean };

/** What the wizard edits, of a draft or of a revision. */
export type Edition = {
  title: string;
  artist: string;
  tracks: Track[];
  hasCoverSong: boolean;
  /** What the cover is drawn from. */
  coverSeed?: string;
  targetDate?: string;
  /** Why the review sent it back. */
  issue?: string;
};

export type Revision = Edition & { id: string; uiState: ReleaseRevisionUiState };

export type Release = Edition & {
  id: string;
  ownerId: string;
  upc: string;
  state: 'Draft' | 'InProgress' | 'Rejected' | 'Released' | 'Paused' | 'TakenDown';
  creationTime: string;
  lastUpdateTime: string;
  /** Set at the approval; it lies ahead for a scheduled release. */
  releaseDate?: string;
  revision?: Revision;
  wasEdited?: boolean;
  /** When the review of the release or its revision ends by itself. Demonstration data stays in review. */
  reviewEndsAt?: number;
  /** Streams on an ordinary day. */
  popularity: number;
};

export const isScheduled = ({ releaseDate = '' }: Release) => Date.parse(releaseDate) > Date.now();

export const hasBeenLive = (release: Release) => Boolean(release.releaseDate) && !isScheduled(release);

export function uiStateOf(release: Release): ReleaseUiState {
  if (release.state !== 'Released') return release.state;
  if (isScheduled(release)) return 'Scheduled';
  if (release.revision?.uiState === 'InReview') return 'ReleasedEditedInProgress';
  if (release.revision?.uiState === 'Rejected') return 'ReleasedEditedRejected';
  return release.wasEdited ? 'ReleasedEditedApproved' : 'Released';
}

export const editionOf = ({ title, artist, tracks, hasCoverSong, coverSeed, targetDate }: Edition): Edition =>
  structuredClone({ title, artist, tracks, hasCoverSong, coverSeed, targetDate });

export const upcOf = (serial: number) => String(197_450_310_000 + serial);
