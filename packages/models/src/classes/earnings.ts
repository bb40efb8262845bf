import type { ReleasePayoutGlobalStatusEnum, ReleasePayoutStatusEnum } from '../enums/payouts';
import { Price } from './price';

export class ReleaseBalance extends Price {
  totalAmountReceived: number | null = null;
}

export class SplitVersion {
  versionKey: number | null = null;
  sharePercentage: number | null = null;
}

export class Trend {
  date: string | null = null;
  downloads: number | null = null;
  streams: number | null = null;
}

export class ReleaseTrendsDailyTotal {
  date: string | null = null;
  downloads: number | null = null;
  streams: number | null = null;
}

export class ReleaseTrend {
  constructor(
    public value: string,
    public count: number,
  ) {}
}

export class ReleaseAssetRoyalty {
  id: string | null = null;
  name: string | null = null;
  earning: Price | null = null;
  trend: Trend | null = null;
  split: SplitVersion | null = null;
}

export class ReleasePayoutRecipient {
  amount: Price | null = null;
  fee: Price | null = null;
  email: string | null = null;
  status: ReleasePayoutStatusEnum | null = null;
  globalStatus: ReleasePayoutGlobalStatusEnum | null = null;
}

/** A request has no `id`, and its recipients only an `amount`. Preparing it fills in their `fee`. */
export class ReleasePayout {
  id: string | null = null;
  creationTime: string | null = null;
  recipients: ReleasePayoutRecipient[] = [];
}
