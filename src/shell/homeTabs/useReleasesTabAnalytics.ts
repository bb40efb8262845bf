/*
 * Reports a click that leads to the distribution trends; the function is made once, so its
 * identity is stable between renders.
 */
import {
  AnalyticsApplication,
  CtaGoal,
  CtaType,
  InteractionSource,
  getAnalytics,
} from '#/foundation/analytics';

const sendAnalytics = () =>
  getAnalytics().trackCTAClicked(
    {
      ctaGoal: CtaGoal.ViewDistributionTrends,
      ctaType: CtaType.Button,
      interactionSource: InteractionSource.MobileNav,
    },
    AnalyticsApplication.Distribution,
  );

export const useReleasesTabAnalytics = () => ({ sendAnalytics });
