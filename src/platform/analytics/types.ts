export type Properties = Record<string, unknown>;

export type AnalyticsEvent = {
  type: string;
  event?: string;
  properties?: Properties;
  anonymousId?: string;
  userId?: string;
};

export type AnalyticsOptions = {
  writeKey: string;
  eventsUrl: string;
  settingsUrl: string;
  debug: boolean;
  /** The queue is sent at start-up, at this length, at this interval, and after an urgent event. */
  flushAt: number;
  flushIntervalMs: number;
  isUrgent(event: AnalyticsEvent): boolean;
  /** Sees every event, the client's own lifecycle and deep-link events too, and gives what is sent. */
  enrich(event: AnalyticsEvent): AnalyticsEvent;
};

export type AnalyticsClient = {
  /** Both end when the event is queued. */
  track(name: string, properties: Properties): Promise<void>;
  identify(userId: string, traits: Properties): Promise<void>;
  /** Forgets the user and takes a new anonymous id. */
  reset(): Promise<void>;
  getAnonymousId(): string;
  getUserId(): string | undefined;
};

export type CreateAnalyticsClient = (options: AnalyticsOptions) => AnalyticsClient;
