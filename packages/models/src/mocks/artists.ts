import {
  ArtistProfile,
  DspArtist,
  DspArtistRelease,
  ReleaseArtist,
  ReleaseArtistV2,
  ReleaseContributor,
  ReleaseLyricist,
  ReleasePublisher,
  ReleaseSongwriter,
} from '../classes/artists';
import { ReleaseContributorRoleEnum } from '../enums/releaseMetadata';
import { ReleaseStoreEnum } from '../enums/stores';
import { sample } from './sample';

export const aReleaseArtist = () => sample(new ReleaseArtist(), { name: 'Mr Default Artist' });

export const aReleaseArtistV2 = () => sample(new ReleaseArtistV2(), { name: 'Mr Default Artist', order: 0 });

export const aReleaseSongwriter = () =>
  sample(new ReleaseSongwriter(), { name: 'Mr Default Songwriter', publisherName: 'Default Publisher Name' });

export const aReleaseLyricist = () =>
  sample(new ReleaseLyricist(), { name: 'Mr Default Lyricist', publisherName: 'Default Publisher Name' });

export const aPublisher = () =>
  sample(new ReleasePublisher(), {
    name: 'Mr Default Publisher',
    email: 'publisher@example.com',
    publishingHouse: 'Default Publishing House',
  });

export const aReleaseContributor = () =>
  sample(new ReleaseContributor(), {
    role: ReleaseContributorRoleEnum.Arranger,
    artists: [aReleaseArtist().withName('Mr Contributor')],
  });

export const aDspArtistRelease = () =>
  sample(new DspArtistRelease(), {
    name: 'Default DspArtistRelease Name',
    releaseDate: '2019-03-01T00:00:00.000000+00:00',
    pictureUrl: 'https://pictures.example.com/cover.png',
    url: 'https://pictures.example.com/release.png',
  });

export const aDspArtist = () =>
  sample(new DspArtist(), {
    dspName: ReleaseStoreEnum.ITunes,
    id: '4820173',
    recentRelease: aDspArtistRelease(),
    name: 'Alex Rivers',
    url: 'https://pictures.example.com/artist.png',
  });

export const anArtistProfile = () =>
  sample(new ArtistProfile(), {
    id: 'default-artist-profile-id',
    name: 'Default Artist Profile',
    dspArtists: [aDspArtist().withName('Default Artist Profile')],
  });
