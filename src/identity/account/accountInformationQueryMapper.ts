import type { GetAccountInformationQuery } from './account.generated';

const MasterFormats = ['mp3', 'mp3watermark', 'wav', 'hdwav'] as const;

export function accountInformationQueryMapper(reply?: GetAccountInformationQuery) {
  const entries = reply?.myCreditsBalance.creditsBalance ?? [];
  const creditsOf = (format: (typeof MasterFormats)[number] | 'samples') => {
    const first = entries.find((entry) => entry[format])?.[format];
    return { balance: first?.totalBalance ?? 0, isUnlimited: first?.isUnlimited ?? false };
  };
  const masteringCredits = entries.flatMap((entry) => MasterFormats.flatMap((format) => entry[format] ?? []));
  const mp3 = creditsOf('mp3');

  return {
    credits: {
      mp3: { ...mp3, balance: mp3.balance || creditsOf('mp3watermark').balance },
      wav: creditsOf('wav'),
      hdWav: creditsOf('hdwav'),
      samples: creditsOf('samples'),
    },
    subscriptions: reply?.subscriptionsDetails,
    hasSomeMasteringCredits: masteringCredits.some(({ totalBalance }) => totalBalance >= 1),
    hasSomeUnlimitedMasteringCredits: masteringCredits.some(({ isUnlimited }) => isUnlimited),
  };
}
