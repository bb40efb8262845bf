import {
  DspUrl,
  PromolinkStats,
  ReleaseLiveStatus,
  ReleaseServiceProviderState,
  ReleaseStore,
  SocialExternalUrl,
  SocialPublicUrl,
} from '../classes/stores';
import { ServiceProviderStateEnum } from '../enums/releaseStates';
import { ReleaseStoreCategoryEnum, ReleaseStoreEnum } from '../enums/stores';
import { mockBuilder } from './mockBuilder';
import { sample } from './sample';

export const aServiceProvider = () => mockBuilder({ name: ReleaseStoreEnum.ITunes });

export const aReleaseStore = () =>
  sample(new ReleaseStore(), {
    name: ReleaseStoreEnum.Spotify,
    category: ReleaseStoreCategoryEnum.Top,
    usersCount: 100,
    hasLogo: true,
  });

export const aReleaseServiceProviderState = () =>
  sample(new ReleaseServiceProviderState(), {
    name: ReleaseStoreEnum.Spotify,
    category: ReleaseStoreCategoryEnum.Top,
    state: ServiceProviderStateEnum.Released,
  });

export const aReleaseLiveStatus = () => mockBuilder(new ReleaseLiveStatus([], []));

export const aDspUrl = () => mockBuilder(new DspUrl(ReleaseStoreEnum.ITunes, 'url'));

export const aSocialExternalUrlForItunes = () =>
  mockBuilder(new SocialExternalUrl('iTunes', 'https://itunes.apple.com/album/id1000000001'));

export const aSocialExternalUrlForSpotify = () =>
  mockBuilder(new SocialExternalUrl('Spotify', 'https://open.spotify.com/album/0000000000000000000001'));

export const aSocialPublicUrlForRelease = () =>
  mockBuilder(new SocialPublicUrl('https://artists.dev.tavro.example', '/music', '800001007578'));

export const aPromolinkStats = () => sample(new PromolinkStats(), { pageViews: 5000, uniqueVisitors: 750 });
