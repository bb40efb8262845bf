/*
 * Runs the tracking plan's service on top of the phone's own client. An adapter gives that client
 * the shape of the browser library, and the object that holds it takes the place of the window for
 * `AnalyticsService`. The same object stays in `fakeWindow`, so page properties written there
 * appear in the events tracked afterwards.
 */
import { EventIds, log } from '#/foundation/logging';
import type { AnalyticsClient } from '#/platform/analytics/types';
import type { AnalyticsHost, HostClient, PageProperties } from '../host';
import { AnalyticsService } from '../plan/AnalyticsService';
import type { InteractionSource } from '../plan/interactionSources';
import { AssetCategory, AssetCategoryGroup, AssetMasterType } from '../plan/values';
import { AnalyticsPlatformName, type AnalyticsApplication } from '../vocabulary';

type PlayedLibraryItem = {
  isMaster?: boolean | null;
  audioInfo?: { duration?: number | null } | null;
  masterInfo?: { isMasterRevision?: boolean | null } | null;
};

/** What analytics reads of a player item. */
type PlayedItem = { id: string; title?: string | null; libraryItem?: PlayedLibraryItem | null };

const warn = (error: unknown) =>
  log.warn('Failed to queue an analytics event', EventIds.AnalyticsLoadFailed, error);

const asHostClient = (client: AnalyticsClient): HostClient => ({
  invoked: true,
  // Calls back at once, as there is no script to wait for.
  ready: (callback) => callback(),
  page() {},
  on() {},
  identify: (userId, traits) => void client.identify(userId, traits).catch(warn),
  // The `catch` comes before the `then`, so `onQueued` also runs after a failure; the other way
  // round, a caller waiting for it would never hear of a failed event.
  track: (name, properties, _options, onQueued) =>
    void client.track(name, properties).catch(warn).then(onQueued),
  reset: () => client.reset(),
});

/**
 * The revision flag counts only for a master: with `isMaster` false the type is 'Not Mastered',
 * whatever `masterInfo` says.
 */
function describeLibraryItem({ isMaster, audioInfo, masterInfo }: PlayedLibraryItem) {
  const masterType = masterInfo?.isMasterRevision ? AssetMasterType.Revision : AssetMasterType.Master;
  return {
    assetCategory: isMaster ? AssetCategory.MasteredTrack : AssetCategory.OriginalTrack,
    assetLength: audioInfo?.duration,
    assetMasterType: isMaster ? masterType : AssetMasterType.NotMastered,
  };
}

export class CustomAnalyticsService extends AnalyticsService {
  private readonly fakeWindow: AnalyticsHost;

  constructor(private readonly segmentClient: AnalyticsClient) {
    // Built before `super`, while `this` can't be used yet, and kept afterwards so that the base
    // class and `fakeWindow` hold one object.
    const host = { analytics: asHostClient(segmentClient) };
    super(AnalyticsPlatformName.Mobile, host);
    this.fakeWindow = host;
  }

  /** The phone's client starts by itself. */
  async load() {}

  getUserAnonymousId() {
    return this.segmentClient.getAnonymousId();
  }

  getUserId() {
    return this.segmentClient.getUserId();
  }

  updatePageProperties(currentPageProperties: PageProperties) {
    this.fakeWindow.tavroAnalytics = { currentPageProperties, subscribedToPageEvents: true };
  }

  trackAssetPlayedFromPlayerItem(
    { id, title, libraryItem }: PlayedItem,
    interactionSource: InteractionSource,
    application?: AnalyticsApplication,
  ) {
    // Without a library item only the category 'Audio' is known; length and master type stay
    // absent and `trackAssetPlayed` sends them as null.
    const asset = {
      assetCategoryGroup: AssetCategoryGroup.Audio,
      assetId: id,
      assetName: title,
      interactionSource,
      ...(libraryItem ? describeLibraryItem(libraryItem) : { assetCategory: AssetCategory.Audio }),
    };
    return this.trackAssetPlayed(asset, application);
  }
}
