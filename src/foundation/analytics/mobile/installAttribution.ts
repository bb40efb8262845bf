/*
 * Reports an install that came from an ad as an 'Action Attributed' event. The hook starts the
 * check, which asks the attribution source and lets `reportInstall` compare the ad with the one
 * remembered in local storage. The analytics service must be initialized before there is an
 * install to report, because `getAnalytics` throws otherwise and the check merely logs that.
 */
import { useEffect } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { AppStorageKeyNames, LocalStorage } from '#/foundation/storage';
import { ConversionType, Provider } from '../plan/values';
import { AnalyticsApplication } from '../vocabulary';
import { getAnalytics } from './singleton';

type AttributionData = Record<'adId' | 'adGroupId' | 'campaignId' | 'keywordId', number> & {
  attribution: boolean;
  countryOrRegion: string;
  conversionType?: string;
};

/** Android has no such source, so it never has anything to tell. */
export const AppleAdsAttribution = {
  getAdServicesAttributionToken: async (): Promise<string | undefined> => undefined,
  getAdServicesAttributionData: async (): Promise<AttributionData | undefined> => undefined,
};

async function reportInstall(data: AttributionData) {
  const adId = String(data.adId);
  // Only the last reported ad is remembered, so the ids 1, 2, 1 would give three reports.
  if (adId === (await LocalStorage.getItem(AppStorageKeyNames.LastAdIdAttributed))) {
    return log.debug('App already installed from ad services');
  }
  log.info('App was installed from ad services', EventIds.AdServicesAttributionInstalled, data);
  // Any conversion type but 'Download', also a missing one, is reported as a redownload.
  const action = {
    adGroupId: String(data.adGroupId),
    adId,
    adRegion: data.countryOrRegion,
    campaignId: String(data.campaignId),
    conversionType: data.conversionType === 'Download' ? ConversionType.Download : ConversionType.Redownload,
    keywordId: String(data.keywordId),
    provider: Provider.Apple,
  };
  await getAnalytics().trackActionAttributed(action, AnalyticsApplication.Account);
  // Written only after tracking has succeeded; a rejection skips this line, and the next check
  // reports the ad again.
  await LocalStorage.setItem(AppStorageKeyNames.LastAdIdAttributed, adId);
}

export async function checkInstallAttribution() {
  try {
    const data = await AppleAdsAttribution.getAdServicesAttributionData();
    log.debug('Retrieve ad services data', { adServicesAttributionData: data });
    if (data?.attribution) await reportInstall(data);
    else log.debug('App NOT installed from ad services');
  } catch (error) {
    // A simulator can't supply a token, so this error ends the check without a warning.
    if (error instanceof Error && error.message === 'Error getting token, not available in Simulator') return;
    log.warn('Failed to get ad services attribution data', EventIds.AdServicesAttributionGetFailed, error);
  }
}

export function useInstallAttributedAnalytics() {
  useEffect(() => void checkInstallAttribution(), []);
}
