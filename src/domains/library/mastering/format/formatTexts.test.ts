import { getBadgeText, getSubtitle, type PurchaseFormat } from './formatTexts';

const Mp3: PurchaseFormat = {
  type: 'mp3',
  token: 'token',
  isAvailable: true,
  unavailabilityReason: null,
  isUnlimited: false,
  isFree: false,
  isOverCompressed: false,
  creditsInBalance: 3,
};
const Usual = 'Perfect for sharing.';

test.each<[Partial<PurchaseFormat>, string | undefined, string]>([
  [{}, '3 left', Usual],
  [{ creditsInBalance: 0 }, undefined, Usual],
  [{ isFree: true }, 'Free', Usual],
  [{ isFree: true, isUnlimited: true }, 'Unlimited', Usual],
  [{ isAvailable: false, isUnlimited: true }, 'Unavailable', Usual],
  [
    { isAvailable: false, unavailabilityReason: 'AlreadyMastered' },
    'Unavailable',
    'Already in your library.',
  ],
  [{ unavailabilityReason: 'AlreadyMastered' }, '3 left', Usual],
])('%j has the badge %s and the subtitle %s', (terms, badge, subtitle) => {
  const format = { ...Mp3, ...terms };
  expect([getBadgeText(format), getSubtitle(format)]).toEqual([badge, subtitle]);
});
