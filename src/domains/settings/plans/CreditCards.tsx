import { Text } from '#/designsystem';
import { pluralize } from '#/foundation/text';
import type { accountInformationQueryMapper } from '#/identity';
import { Plan } from './Plan';

export type AccountInformation = ReturnType<typeof accountInformationQueryMapper>;
type Credits = AccountInformation['credits']['samples'];

const amountOf = ({ balance, isUnlimited }: Credits) =>
  isUnlimited ? 'Unlimited' : pluralize({ value: balance, one: 'credit', other: 'credits' });

export const MasteringCard = ({
  credits,
  hasSomeMasteringCredits,
  hasSomeUnlimitedMasteringCredits,
}: AccountInformation) => (
  <Plan.Card>
    <Plan.Title title="Mastering" />
    {hasSomeMasteringCredits || hasSomeUnlimitedMasteringCredits ? (
      <>
        <Plan.RowWithBadge text="MP3" badgeText={amountOf(credits.mp3)} />
        <Plan.RowWithBadge text="WAV" badgeText={amountOf(credits.wav)} />
        <Plan.RowWithBadge text="HD-WAV" badgeText={amountOf(credits.hdWav)} />
      </>
    ) : (
      <Text contrast="low">You don't have any Mastering credits</Text>
    )}
  </Plan.Card>
);

export function SamplesCard(samples: Credits) {
  const hasSome = samples.balance !== 0 || samples.isUnlimited;
  return (
    <Plan.Card>
      <Plan.Title
        title="Samples"
        badge={hasSome ? { variant: 'primary', text: amountOf(samples) } : undefined}
      />
      {!hasSome && <Text contrast="low">You don't have any Sample credits</Text>}
    </Plan.Card>
  );
}
