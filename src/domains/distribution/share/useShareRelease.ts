/*
 * Opens the system's share sheet with a sentence about a release and its promo link, and reports
 * the press to analytics. Failures end here with a log entry and a message, so callers need no
 * catch for them.
 */
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { getUserSignal } from '#/foundation/store';
import { share } from '#/platform/share';
import { useReleasesPromoShareAnalytics } from './useReleasesPromoShareAnalytics';

export type SharedRelease = {
  promoLink?: string | null;
  releaseName: string;
  isReleaseDateInTheFuture?: boolean;
};

async function openShareSheet({ promoLink, releaseName, isReleaseDateInTheFuture }: SharedRelease) {
  // A missing flag counts as already released.
  const news = isReleaseDateInTheFuture
    ? ' will be out soon! Pre-save it now: '
    : ' is out now—give it a listen! 🎧 ';
  try {
    const { action, activityType } = await share.text(
      releaseName + news + (promoLink ?? ''),
      getUserSignal(),
    );
    // Closing the sheet without sharing is no error and is not logged.
    if (action === 'sharedAction')
      log.info('Release shared with success', EventIds.ReleaseSharedSuccess, { activityType });
  } catch (error) {
    log.error('Error while sharing release', EventIds.ReleaseSharedError, error);
    showFailure();
  }
}

export function useShareRelease() {
  const { sendAnalytics } = useReleasesPromoShareAnalytics();
  function handleOnShareRelease(release: SharedRelease) {
    // Not awaited, so the sheet doesn't wait for analytics.
    void sendAnalytics();
    return openShareSheet(release);
  }
  return { handleOnShareRelease };
}
