import { FeatureToken, SamplesCredits, UnavailableFeature } from '../classes/features';
import { FeatureEnum, UnavailabilityEnum } from '../enums/mastering';
import { mockBuilder } from './mockBuilder';
import { aPrice } from './price';
import { sample } from './sample';

export const aFeatureToken = () =>
  sample(new FeatureToken(), { id: 'feature-id', feature: FeatureEnum.LowResMp3 });

export const aFreeFeatureToken = () => aFeatureToken().withId('free-bundle-id');

const wavToken = () => aFeatureToken().withId('wav-bundle-id').withFeature(FeatureEnum.Wav);

export const aPaidFeatureToken = () => wavToken().withPrice(aPrice());
export const aNewPaidFeatureTokenWithRemaining = () => aPaidFeatureToken().withRemaining(10);
export const aLegacyPaidFeatureTokenWithRemaining = () => wavToken().withRemaining(10);

export const anUnavailableFeature = () =>
  mockBuilder(new UnavailableFeature(FeatureEnum.HdWav, UnavailabilityEnum.OverCompressed));

export const anUnavailableHdWavOverCompressed = () => anUnavailableFeature();

export const anUnavailableFeatureForRelease = () =>
  anUnavailableFeature().withReason(UnavailabilityEnum.UnavailableForRelease);

export const anUnavailableSoundCloundOggUnauthorized = () =>
  anUnavailableFeature().withFeature(FeatureEnum.SoundCloudOgg).withReason(UnavailabilityEnum.Unauthorized);

export const anUnavailableSoundCloundWavUnauthorized = () =>
  anUnavailableFeature().withFeature(FeatureEnum.SoundCloudWav).withReason(UnavailabilityEnum.Unauthorized);

export const aSamplesCredits = () => sample(new SamplesCredits(), { remaining: 100 });
