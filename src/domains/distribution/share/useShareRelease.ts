import {
  AnalyticsApplication,
  CtaGoal,
  CtaType,
  getAnalytics,
  InteractionSource,
} from '#/foundation/analytics';
import { EventIds, log } from '#/foundation/logging';
import { share } from '#/platform/share';
import { showFailure } from '../errors';

export type SharedRelease = {
  promoLink?: string | null;
  releaseName: string;
  isReleaseDateInTheFuture?: boolean;
};

const sendAnalytics = () =>
  getAnalytics().trackCTAClicked(
    {
      ctaGoal: CtaGoal.OpenSharingDrawer,
      ctaType: CtaType.Button,
      interactionSource: InteractionSource.AssetAction,
    },
    AnalyticsApplication.Distribution,
  );

async function handleOnShareRelease({ promoLink, releaseName, isReleaseDateInTheFuture }: SharedRelease) {
  void sendAnalytics();
  const news = isReleaseDateInTheFuture
    ? ' will be out soon! Pre-save it now: '
    : ' is out now—give it a listen! 🎧 ';
  try {
    const { action, activityType } = await share.text(releaseName + news + (promoLink ?? ''));
    if (action === 'sharedAction')
      log.info('Release shared with success', EventIds.ReleaseSharedSuccess, { activityType });
  } catch (error) {
    log.error('Error while sharing release', EventIds.ReleaseSharedError, error);
    showFailure();
  }
}

export const useShareRelease = () => ({ handleOnShareRelease });
