/*
 * Tests the phone's analytics: the payload of a played item, the properties added to an event and
 * the report of an install. Mocks replace the client and the attribution source, and the
 * assertions look at what `track` received or what the enrichment returned.
 */
import { log } from '#/foundation/logging';
import { getAnalytics } from '..';
import { InitialPageProperties } from '../host';
import { CustomAnalyticsService } from './CustomAnalyticsService';
import { createEnrichment } from './eventRules';
import { AppleAdsAttribution, checkInstallAttribution } from './installAttribution';

// Silences the log and also records its calls, which the last test needs to count the warnings.
for (const level of ['debug', 'info', 'warn'] as const) jest.spyOn(log, level).mockImplementation();

test.each([
  [undefined, 'Audio', null, null],
  [{ isMaster: false, audioInfo: { duration: 9 } }, 'Original Track', 'Not Mastered', 9],
  [{ isMaster: true }, 'Mastered Track', 'Master', null],
  [{ isMaster: true, masterInfo: { isMasterRevision: true } }, 'Mastered Track', 'Revision', null],
])(
  'playing %j is tracked as %s, on the current screen',
  async (libraryItem, category, masterType, length) => {
    // A client with `track` alone is enough, because the adapter touches the client only when one
    // of its own methods is called.
    const track = jest.fn(async () => {});
    const service = new CustomAnalyticsService({ track } as never);
    service.updatePageProperties({ ...InitialPageProperties, name: 'Library' });

    await service.trackAssetPlayedFromPlayerItem(
      { id: '1', title: 'T', libraryItem },
      'Popover',
      'Mastering',
    );

    expect(track.mock.calls).toMatchObject([
      [
        'Asset Played',
        {
          asset_id: '1',
          asset_category: category,
          asset_master_type: masterType,
          asset_length: length,
          page_name: 'Library',
        },
      ],
    ]);
  },
);

/**
 * The device in the test has no type, hence 'unknown'. Its missing `osVersion` needs no entry
 * here, since `toEqual` ignores undefined properties.
 */
const device = { device_kind: 'unknown', device_os_name: 'android', platform: 'Mobile' };
const scale = { device_scale_customized: true, device_scale_display: 1, device_scale_font: 1.3 };

test.each([
  ['track', 'E', { platform: 'own' }, { ...device, platform: 'own' }],
  ['track', 'Application Opened', {}, { ...device, ...scale }],
  [
    'track',
    'Deep Link Opened',
    { url: 'a?code=S3&token=S3', code: 'S3', token: 'S3' },
    { ...device, url: 'a?code=***&token=***', code: '***', token: '***' },
  ],
  ['identify', undefined, undefined, undefined],
])('enrichment of %s %s', (type, event, properties, enriched) => {
  const enrich = createEnrichment({ osName: 'Android', fontScale: 1.3, displayScale: 1 });
  expect(enrich({ type, event, properties }).properties).toEqual(enriched);
});

test('an install from an ad is reported once for each ad, and again after a failure', async () => {
  // Only the first call is rejected; later ones reach the real method. `getAnalytics` throws here
  // unless the service has been initialized before this test.
  const track = jest.spyOn(getAnalytics(), 'track').mockRejectedValueOnce(new Error('no'));
  const source = jest.spyOn(AppleAdsAttribution, 'getAdServicesAttributionData');
  // Ad 0 is not attributed. The first 1 fails and is not remembered, the second is sent and
  // stored, the third is skipped, and 2 is new, which leaves '1', '1', '2'.
  for (const adId of [0, 1, 1, 1, 2]) {
    source.mockResolvedValue({
      attribution: adId > 0,
      adId,
      adGroupId: 3,
      campaignId: 4,
      keywordId: 5,
      countryOrRegion: 'CA',
    });
    await checkInstallAttribution();
  }
  expect(track.mock.calls.map(([, properties]) => properties.ad_id)).toEqual(['1', '1', '2']);
  expect(track.mock.calls[2]).toMatchObject([
    'Action Attributed',
    { conversion_type: 'Redownload', keyword_id: '5' },
    'Account',
  ]);
  // The single warning belongs to the rejected first report.
  expect(log.warn).toHaveBeenCalledTimes(1);
});
