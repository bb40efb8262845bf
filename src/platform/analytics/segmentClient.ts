import {
  CountFlushPolicy,
  createClient,
  FlushPolicyBase,
  Plugin,
  PluginType,
  StartupFlushPolicy,
  TimerFlushPolicy,
  type Config,
  type JsonMap,
  type SegmentEvent,
} from '@segment/analytics-react-native';
import type { AnalyticsClient, AnalyticsOptions } from './types';

class FlushEventsPolicy extends FlushPolicyBase {
  constructor(private readonly isUrgent: AnalyticsOptions['isUrgent']) {
    super();
  }

  start() {}

  onEvent(event: SegmentEvent) {
    // A policy hears of an event before it is queued: a flush right now would leave without it.
    if (this.isUrgent(event)) setTimeout(() => (this.shouldFlush.value = true));
  }
}

class SegmentIOTavroPlugin extends Plugin {
  type = PluginType.enrichment;

  constructor(private readonly enrich: AnalyticsOptions['enrich']) {
    super();
  }

  execute(event: SegmentEvent) {
    return this.enrich(event) as SegmentEvent;
  }
}

export const createAnalyticsClient = (
  options: AnalyticsOptions & Pick<Config, 'storePersistor'>,
): AnalyticsClient => {
  const client = createClient({
    writeKey: options.writeKey,
    proxy: options.eventsUrl,
    cdnProxy: options.settingsUrl,
    allowInsecureProxy: options.eventsUrl.startsWith('http://localhost:'),
    // Without settings the client drops its events, and a first start may be offline.
    defaultSettings: { integrations: { 'Segment.io': {} } },
    storePersistor: options.storePersistor,
    debug: options.debug,
    trackAppLifecycleEvents: true,
    trackDeepLinks: true,
    flushPolicies: [
      new CountFlushPolicy(options.flushAt),
      new TimerFlushPolicy(options.flushIntervalMs),
      new StartupFlushPolicy(),
      new FlushEventsPolicy(options.isUrgent),
    ],
  });
  client.add({ plugin: new SegmentIOTavroPlugin(options.enrich) });

  return {
    track: (name, properties) => client.track(name, properties as JsonMap),
    identify: (userId, traits) => client.identify(userId, traits as JsonMap),
    reset: () => client.reset(),
    getAnonymousId: () => client.userInfo.get().anonymousId,
    getUserId: () => client.userInfo.get().userId,
  };
};
