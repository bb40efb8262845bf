type Fields = Record<string, unknown>;

export type LogRecord = Fields & { level: string; message: string; eventId?: number; url: string };

export type AnalyticsRecord = Fields & {
  type: string;
  event?: string;
  properties?: Fields;
  userId?: string;
  anonymousId: string;
  writeKey: string;
  receivedAt: number;
};

export type CrashReport = Fields & {
  exceptions: { errorClass: string; message: string }[];
  unhandled: boolean;
  user: { id?: string };
  context?: string;
  metaData: Record<string, Fields | undefined>;
  featureFlags: { featureFlag: string; variant?: string }[];
  breadcrumbs: { name: string; type: string; metaData?: Fields }[];
};
