import type { FeatureEnum, UnavailabilityEnum } from '../enums/mastering';
import type { Price } from './price';

/** The right to one feature, such as a WAV download. */
export class FeatureToken {
  id: string | null = null;
  feature: FeatureEnum | null = null;
  isUnlimited = false;
  price: Price | null = null;
  currentConsumption = 0;
  remaining: number | null = null;
}

export class UnavailableFeature {
  constructor(
    public feature: FeatureEnum,
    public reason: UnavailabilityEnum,
  ) {}
}

export class SamplesCredits {
  remaining: number | null = null;
}
