import {
  Genre,
  ProofOfRights,
  ReleaseLyricsLanguage,
  ReleaseTrack,
  ReleaseTrackCoverInfos,
  ReusedTrackInfos,
  Subgenre,
} from '../classes/releaseTrack';
import {
  CoverSongOptionsEnum,
  ProofOfRightsContentTypeEnum,
  ProofOfRightsTypeEnum,
  ReleaseLanguagesEnum,
} from '../enums/releaseMetadata';
import { ReleaseStateEnum } from '../enums/releaseStates';
import { aReleaseArtist, aReleaseLyricist, aReleaseSongwriter } from './artists';
import { mockBuilder } from './mockBuilder';
import { sample } from './sample';

const trackId = '7a64c1f9-3e20-4b8d-85d7-c90e4f2a6b13';

export const aReleaseTrack = () =>
  sample(new ReleaseTrack(trackId, 'Default release track name'), {
    genre: 'Reggae',
    subGenre: 'Opera',
    isrcCode: 'CACCC1701358',
    language: ReleaseLanguagesEnum.en,
    primaryArtists: [
      aReleaseArtist().withName('Mrs Default Track Primary').withId('default-track-primary-id'),
    ],
    lyricists: [aReleaseLyricist()],
    metadata: { trackId },
    coverSongOptions: CoverSongOptionsEnum.OriginalComposition,
    isCoverSong: false,
  });

export const aReleaseTrackCoverInfos = () =>
  sample(new ReleaseTrackCoverInfos(), {
    originalTrackTitle: 'The Original Track',
    originalArtistsNames: [
      aReleaseArtist().withName('The Original Artist'),
      aReleaseArtist().withName('The Second Original Artist'),
    ],
    originalSongwriters: [
      aReleaseSongwriter()
        .withName('The Original Songwriter')
        .withPublisherName('The Original Songwriter Publisher'),
      aReleaseSongwriter()
        .withName('The Second Original Songwriter')
        .withPublisherName('The Second Original Songwriter Publisher'),
    ],
    originalTrackLink: 'https://music.example.com/the-original-track',
  });

export const aReusedTrackInfos = () =>
  sample(new ReusedTrackInfos(), {
    releaseId: 'default-release-id',
    unlockedFields: [],
    upcCode: 'default-upc-code',
    state: ReleaseStateEnum.Released,
    submittedOrReleased: true,
  });

export const aProofOfRights = () =>
  sample(new ProofOfRights(), {
    id: 'default-proof-of-rights-id',
    value: 'Default ProofOfRights value',
    contentType: ProofOfRightsContentTypeEnum.Samples,
    proofType: ProofOfRightsTypeEnum.Url,
  });

export const aReleaseLyricsLanguage = () =>
  sample(new ReleaseLyricsLanguage(), { name: 'French', code: 'FR' });

export const aGenre = () => mockBuilder(new Genre('Genre Name', 'Localized Genre Name'));

export const aSubgenre = () =>
  mockBuilder(
    new Subgenre('Subgenre Name', 'Localized Subgenre Name', 'Subgenre Category', 'Localized Category Name'),
  );
