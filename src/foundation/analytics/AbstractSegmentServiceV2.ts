/*
 * Sends identity, page and event calls to the analytics client found on the host window.
 * `identify`, `page` and `track` first go through `readyClient`, which waits for the client at
 * most three seconds, while `reset` calls it at once. Page events from the client are stored on
 * the host, and later `track` calls take their default page fields from there. Without a window or
 * a client these calls do nothing.
 */
import type { Properties } from '#/platform/analytics/types';
import { loggedInProperties, signedUpProperties, type Claims } from './accountEvents';
import { InitialPageProperties, waitAtMost, type AnalyticsHost } from './host';
import { getPlatformName, getSanitizedPageName } from './pageContext';
import type { AnalyticsApplication, AnalyticsPlatformName } from './vocabulary';
import { ConvertExperimentLoader } from './loaders/ConvertExperimentLoader';
import { SegmentLoader } from './loaders/SegmentLoader';

const ReadyCapMs = 3000;
const TrackCapMs = 2000;

/** Stands between the application and an analytics client, so that a slow client never holds a feature up. */
export abstract class AbstractSegmentServiceV2 {
  readonly disabled: boolean;
  readonly platformName?: AnalyticsPlatformName;
  readonly convertExperiment: ConvertExperimentLoader;
  private readonly segmentLoader: SegmentLoader;
  private segmentReadyPromise?: Promise<void>;

  constructor(
    readonly applicationName: AnalyticsApplication | null,
    protected readonly window: AnalyticsHost | undefined,
    platformName?: AnalyticsPlatformName,
  ) {
    this.disabled = !window;
    this.segmentLoader = new SegmentLoader(window);
    this.convertExperiment = new ConvertExperimentLoader(window);
    if (window) {
      this.platformName = platformName ?? getPlatformName(window);
      this.subscribeToPageEvents(window);
    }
    // The cap runs from construction and the promise is shared, so a call made four seconds later
    // no longer waits. Without a client nothing calls back and the promise ends at the cap.
    this.setSegmentReadyPromise();
  }

  load(writeKey: string) {
    return this.segmentLoader.load(writeKey);
  }

  async identify(userId: string | null | undefined, claims?: Claims, traits: Properties = {}) {
    const client = await this.readyClient();
    if (!client) return;
    const user = client.user?.();
    // The empty traits are passed before the check for a user, so a call without one hands them
    // over too. Such a call then sets the id to null and sends neither `identify` nor account
    // events.
    user?.traits?.({});
    client.group?.()?.traits?.({});
    if (!userId) return user?.id(null);

    client.identify(userId, traits);
    if (user?.anonymousId) client.alias?.(userId, user.anonymousId(), { integrations: { Chameleon: true } });
    this.sendSignedUpEventIfNecessary(claims);
    this.sendLoggedInEventIfNecessary(claims);
  }

  /** Wait for it before asking for the new anonymous id. */
  async reset() {
    await this.window?.analytics?.reset();
  }

  async page(language: string, pageName?: string, applicationName?: AnalyticsApplication) {
    const client = await this.readyClient();
    const { pathname = '', href = '' } = this.window?.location ?? {};
    client?.page(pageName ?? getSanitizedPageName(pathname), {
      application_name: applicationName ?? this.applicationName,
      language,
      platform: this.platformName,
      path: pathname,
      url: href,
    });
  }

  async track(eventName: string, properties: Properties, applicationName?: AnalyticsApplication) {
    const client = await this.readyClient();
    if (!client) return;
    // The caller's properties come last and win over defaults of the same name.
    const all = { ...this.getDefaultTrackProperties(applicationName), ...properties };
    // Running out of time only releases the caller; the event has already been handed to the
    // client.
    await waitAtMost(TrackCapMs, (done) => client.track(eventName, all, {}, done));
  }

  getDefaultTrackProperties(applicationName?: AnalyticsApplication) {
    const page = this.window?.tavroAnalytics?.currentPageProperties ?? InitialPageProperties;
    return {
      application_name: applicationName ?? this.applicationName,
      platform: this.platformName,
      page_language: page.language,
      page_name: page.name,
      page_path: page.path,
      page_referrer: page.referrer,
      page_search: page.search,
      page_title: page.title,
      page_url: page.url,
    };
  }

  private async readyClient() {
    // With no client there is nothing to wait for. The client is read from the window again after
    // the wait rather than kept from before it.
    if (this.window?.analytics) await this.segmentReadyPromise;
    return this.window?.analytics;
  }

  private setSegmentReadyPromise() {
    this.segmentReadyPromise = waitAtMost(ReadyCapMs, (done) => this.window?.analytics?.ready(done));
  }

  private subscribeToPageEvents(host: AnalyticsHost) {
    // The flag sits on the host, not on this instance, so several services on one window add a
    // single handler. That handler changes the same `context` object that the host holds, which is
    // how `getDefaultTrackProperties` sees the latest page.
    if (!host.analytics || host.tavroAnalytics?.subscribedToPageEvents) return;
    const context = { currentPageProperties: InitialPageProperties, subscribedToPageEvents: true };
    host.tavroAnalytics = context;
    host.analytics.on('page', (_category, _name, properties) => (context.currentPageProperties = properties));
  }

  /**
   * Calls the client directly instead of `track`, so no default properties are added and
   * `identify` does not wait for the event to finish.
   */
  private sendSignedUpEventIfNecessary(claims: Claims) {
    const properties = signedUpProperties(claims);
    if (properties) this.window?.analytics?.track('Signed Up - Front End', properties);
  }

  private sendLoggedInEventIfNecessary(claims: Claims) {
    const properties = loggedInProperties(claims);
    if (properties) this.window?.analytics?.track('Logged In - Front End', properties);
  }
}
