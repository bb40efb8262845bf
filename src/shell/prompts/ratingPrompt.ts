/*
 * Asks for a store review once the user has done a major action and the opening count has reached
 * the threshold. A stored mark ends the asking for good; it is set after a completed request or a
 * cancellation. Other failures are logged and leave the mark unset, so a later opening may ask
 * again.
 */
import { delayPromise } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { AppStorageKeyNames, LocalStorage } from '#/foundation/storage';
import { InAppReview } from '#/platform/storeReview';
import { recordUsage, useAtOpening, type Opening } from './usage';

const DaysBeforeAsking = 3;
const CanceledCode = 108;
/**
 * Holds codes and messages in one list, because handleFailure looks up both fields of the error. A
 * match lowers the log from error to warning.
 */
const BeyondHelp: unknown[] = [22, 25, 'GOOGLE_SERVICES_NOT_AVAILABLE', "SCENE_DOESN'T_EXIST"];

const neverAskAgain = () => LocalStorage.setItem(AppStorageKeyNames.AppReviewHasDisplayedRatingModal, 'true');

async function handleFailure(error: { code?: number; message?: string }) {
  if (error.code === CanceledCode) {
    // A rejected request skips the mark in requestReview, so a cancellation has to set it here.
    await neverAskAgain();
    log.warn('User canceled app review', EventIds.AppReviewRequestCanceled, error);
  } else if (BeyondHelp.includes(error.code) || BeyondHelp.includes(error.message)) {
    log.warn(
      'Failed to display in app review but nothing can be done',
      EventIds.AppReviewRequestFailed,
      error,
    );
  } else {
    log.error('Failed to request in app review', EventIds.AppReviewRequestFailed, error);
  }
}

async function requestReview(signal: AbortSignal) {
  if (!(await InAppReview.isAvailable())) {
    return log.warn('App review is not available', EventIds.AppReviewRequestNotAvailable);
  }
  log.info('Requesting in app review', EventIds.AppReviewRequestRequesting);
  await delayPromise(2000);
  // The opening may have been aborted during the two seconds of waiting. Past this check the
  // signal is not consulted again.
  if (signal.aborted) return;
  await InAppReview.request();
  await neverAskAgain();
  log.info('Requested in app review', EventIds.AppReviewRequestRequested);
}

async function showAppRatingModalIfNeeded(opening: Opening) {
  // Tests for a non-empty value, not for "true" itself, and returns before usage is recorded.
  if (await LocalStorage.getItem(AppStorageKeyNames.AppReviewHasDisplayedRatingModal)) return;
  const usage = await recordUsage(
    {
      days: AppStorageKeyNames.AppReviewCountTimesAppOpened,
      majorAction: AppStorageKeyNames.AppReviewHasDoneMajorAction,
    },
    opening,
  );
  log.debug('App review data loaded', EventIds.AppReviewDataLoaded, usage);
  // Both conditions must hold: a count of 2 is too low even with a major action, and 3 is enough.
  if (usage.hasDoneMajorAction && usage.countTimesAppOpened >= DaysBeforeAsking) {
    await requestReview(opening.signal).catch(handleFailure);
  }
}

export const useShowAppRatingModalIfNeeded = () => useAtOpening(showAppRatingModalIfNeeded);
