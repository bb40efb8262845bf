import type { AnalyticsApplication, InteractionSource } from '#/foundation/analytics';

/** Where a control is shown. It goes out with the event of a played asset. */
export type AnalyticsInfo = {
  interactionSource: InteractionSource;
  analyticsApplication: AnalyticsApplication;
};
