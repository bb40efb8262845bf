/*
 * Lists what the onboarding cards say and how they are coloured, in the order the slider shows
 * them.
 */
import { DistributionBadgeIcon, MasteringBadgeIcon, SessionsBadgeIcon } from '#/designsystem';

/**
 * Titles serve as React keys and tab labels, so they must differ. The gradient colour is parsed by
 * glowOf and needs the rgba form with decimal numbers.
 */
export const cards = [
  {
    Icon: MasteringBadgeIcon,
    title: 'Master and play tracks',
    subtitle: 'The best sounding AI mastering at your fingertips.',
    gradientColor: 'rgba(164,103,241,0.2)',
    borderColor: 'rgba(255,182,255,0.25)',
  },
  {
    Icon: SessionsBadgeIcon,
    title: 'Collaborate',
    subtitle: 'Share your songs and ideas with messaging built for music makers.',
    gradientColor: 'rgba(234,38,132,0.2)',
    borderColor: 'rgba(255,171,221,0.25)',
  },
  {
    Icon: DistributionBadgeIcon,
    title: 'Track your audience',
    subtitle: 'Share and promote your releases to build a fan base.',
    gradientColor: 'rgba(29,182,145,0.2)',
    borderColor: 'rgba(116,255,180,0.25)',
  },
];
