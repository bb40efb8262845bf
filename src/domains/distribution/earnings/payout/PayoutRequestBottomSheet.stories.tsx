import { useEffect } from 'react';
import { aRoyaltiesPayoutRequestOutput } from '#/devtools/schemaMocks.generated';
import { NotCenterViewDecorator, SheetHostDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import type { RoyaltiesPayoutRequestFragment } from '../earnings.generated';
import { PayoutLabels } from '../stories/mocks';
import { PayoutRequestBottomSheet } from './PayoutRequestBottomSheet';
import { openPayoutRequestBottomSheet } from './sheetStores';

type Args = { payoutRequest: RoyaltiesPayoutRequestFragment };

function ReleasesEarningsScreenStory({ payoutRequest }: Args) {
  useEffect(() => openPayoutRequestBottomSheet(payoutRequest), [payoutRequest]);
  return <PayoutRequestBottomSheet />;
}

export default {
  title: 'Domains/Distribution/Components/PayoutRequestBottomSheet',
  component: ReleasesEarningsScreenStory,
  decorators: [SheetHostDecorator, NotCenterViewDecorator],
  args: { payoutRequest: aRoyaltiesPayoutRequestOutput({ ...PayoutLabels, taxAmount: 10 }) },
} satisfies Meta<Args>;

export const Default: StoryObj<Args> = {};
