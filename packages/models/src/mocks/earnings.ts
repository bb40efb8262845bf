import {
  ReleaseAssetRoyalty,
  ReleaseBalance,
  ReleasePayout,
  ReleasePayoutRecipient,
  ReleaseTrendsDailyTotal,
  type SplitVersion,
  Trend,
} from '../classes/earnings';
import { ReleasePayoutGlobalStatusEnum, ReleasePayoutStatusEnum } from '../enums/payouts';
import { createMock } from './createMock';
import { generateId } from './generateId';
import { aPrice } from './price';
import { sample } from './sample';
import { UsDollars } from './sampleValues';

export const aReleaseBalance = () =>
  sample(new ReleaseBalance(), { value: 9.99, ...UsDollars, totalAmountReceived: 123 });

export const aSplitVersion = createMock<SplitVersion>({ versionKey: 0, sharePercentage: 50 });

export const aTrend = () => sample(new Trend(), { date: 'valid date', downloads: 10, streams: 200 });

export const aReleaseTrendsDailyTotal = () =>
  sample(new ReleaseTrendsDailyTotal(), { date: '1999-12-31', downloads: 5, streams: 50 });

export const aReleaseAssetRoyalty = () =>
  sample(new ReleaseAssetRoyalty(), {
    id: generateId('asset_stats_id', 1),
    name: generateId('asset_stats_name', 1),
    earning: aPrice(),
    trend: aTrend(),
    split: aSplitVersion(),
  });

const payoutFee = () => aPrice().withValue(0.5);

export const aReleasePayoutRecipient = () =>
  sample(new ReleasePayoutRecipient(), {
    amount: aPrice().withValue(10),
    fee: payoutFee(),
    email: 'recipient@example.com',
    status: ReleasePayoutStatusEnum.Processing,
    globalStatus: ReleasePayoutGlobalStatusEnum.Pending,
  });

export const aReleasePayout = () =>
  sample(new ReleasePayout(), {
    id: 'payout-1',
    creationTime: '2017-09-12T12:00:00.0000Z',
    recipients: [aReleasePayoutRecipient()],
  });

const requestedRecipient = () =>
  aReleasePayoutRecipient().withFee(null).withEmail(null).withStatus(null).withGlobalStatus(null);

export const aPayoutRequest = () => aReleasePayout().withId(null).withRecipients([requestedRecipient()]);

export const aPreparePayoutResponse = () =>
  aPayoutRequest().withRecipients([requestedRecipient().withFee(payoutFee())]);
