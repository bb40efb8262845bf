/*
 * Reports a press on a release's share button as a click whose goal is to open the sharing drawer.
 */
import {
  AnalyticsApplication,
  CtaGoal,
  CtaType,
  getAnalytics,
  InteractionSource,
} from '#/foundation/analytics';

const sendAnalytics = () =>
  getAnalytics().trackCTAClicked(
    {
      ctaGoal: CtaGoal.OpenSharingDrawer,
      ctaType: CtaType.Button,
      interactionSource: InteractionSource.AssetAction,
    },
    AnalyticsApplication.Distribution,
  );

export const useReleasesPromoShareAnalytics = () => ({ sendAnalytics });
