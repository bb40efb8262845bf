/*
 * Sends page analytics through the Segment client on the given window. `identify` and `track`
 * first wait in `readyClient` and do nothing if there is no client, while `reset` acts at once on
 * whatever is there.
 */
import type { Properties } from '#/platform/analytics/types';
import type { AnalyticsHost } from '#/foundation/analytics/host';
import { SegmentLoader } from '#/foundation/analytics/loaders/SegmentLoader';

export enum TransformMethods {
  JOIN = 0,
  UPPERCASE = 1,
  LOWERCASE = 2,
}

const TraitNames: Record<string, string | undefined> = {
  id: 'User ID',
  firstName: 'First Name',
  lastName: 'Last Name',
  email: 'Email',
  language: 'Language',
};

type EventDetails = { category: string; label?: string; value?: number };

/** The base class of the older web pages. It waits for the client without any limit. */
export abstract class AbstractSegmentService {
  private readonly segmentLoader: SegmentLoader;

  constructor(private readonly window: AnalyticsHost | undefined) {
    this.segmentLoader = new SegmentLoader(window);
  }

  load(writeKey: string) {
    return this.segmentLoader.load(writeKey);
  }

  async identify(userId: string, traits: Properties = {}) {
    const client = await this.readyClient();
    // Read before `identify`, so it is the id that the visitor had until now.
    const previousId = client?.user?.()?.anonymousId?.();
    const renamed = Object.entries(traits).map(([name, value]) => [TraitNames[name] ?? name, value] as const);
    client?.identify(userId, Object.fromEntries(renamed));
    // `All: false` keeps the alias from every integration except the one named.
    if (previousId) client?.alias?.(userId, previousId, { integrations: { All: false, Chameleon: true } });
  }

  async track(eventName: string, { category, label, value }: EventDetails, properties: Properties = {}) {
    const client = await this.readyClient();
    // The event's own fields come last and win over properties of the same name.
    const all = { ...properties, 'Event Category': category, 'Event Label': label, 'Event Value': value };
    // Resolves when the client calls back, so a caller can await it before leaving the page.
    if (client) await new Promise<void>((resolve) => client.track(eventName, all, {}, resolve));
  }

  async reset() {
    await this.window?.analytics?.reset();
    this.window?.analytics?.user?.()?.id(null);
  }

  private async readyClient() {
    await new Promise<void>((resolve) =>
      this.window?.analytics ? this.window.analytics.ready(resolve) : resolve(),
    );
    // Read again after the wait, because Segment's loaded library replaces the stub that queued
    // the calls.
    return this.window?.analytics;
  }
}
