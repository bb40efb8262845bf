/*
 * Sends accepted events to the remote log over HTTP and joins consecutive equal ones. `send`
 * builds a record without a time and compares its text with the last one of the same level. A new
 * text is posted at once, while a repeat is only counted until the bundle is full or a different
 * record of that level arrives. `post` adds the count and the time, and turns a failure into a
 * console line.
 */
import {
  isClassLogEnable,
  shouldLogToProvider,
  type ClassLevels,
  type LogLevel,
  type SinkSettings,
} from '../levels';
import type { LogEvent } from '../prepareEvent';
import {
  finalizeLogglyEvent,
  prepareLogglyEvent,
  type AdditionalFields,
  type DefaultProperties,
  type LogglyRecord,
  type UserInfos,
} from './logglyRecord';

export type LogglySettings = SinkSettings & {
  url: string;
  apiKey: string;
  tags: string;
  /** How many repeats are held back before the record is sent again with their number. */
  maxBundleSize: number;
  /** Classes that are sent from this level on, even below `minLevel`. */
  forcedModule?: ClassLevels;
};

type BrowserWindow = { navigator: { onLine: boolean } };
type HttpClient = (url: string, request: RequestInit) => Promise<{ ok: boolean }>;

/**
 * `iPhone OS 17_2` gives the name `iPhone OS` and the version `17.2`; the `NT` in `Windows NT
 * 10.0` is skipped. Without a user agent or a known system the result is undefined.
 */
function userInfosFromUserAgent(): UserInfos | undefined {
  const userAgent = (globalThis as { navigator?: { userAgent?: string } }).navigator?.userAgent;
  const [, name, version] =
    userAgent?.match(/(Android|Windows|iPhone OS|Mac OS X|CrOS)(?: NT)? ?([\d._]*)/) ?? [];
  return name ? { os: { name, version: version?.replaceAll('_', '.') }, device: {} } : undefined;
}

/** Sends one record in each request, and a run of identical ones as one record with their number. */
export class LogglyService {
  private readonly defaults: DefaultProperties;
  /**
   * Kept by level, so a WARN in between doesn't end a run of INFO. The text serves for comparing
   * and the record for sending again.
   */
  private readonly savedLogs = new Map<LogLevel, { record: LogglyRecord; text: string }>();
  /**
   * Counts the repeats held back since the last request for the saved record; the first occurrence
   * isn't included.
   */
  private readonly savedLogsOccurrences = new Map<LogLevel, number>();

  constructor(
    private readonly settings: LogglySettings,
    defaults: DefaultProperties,
    private readonly window?: BrowserWindow,
    private readonly http: HttpClient = (url, request) => fetch(url, request),
  ) {
    this.defaults = LogglyService.computeDefaultProperties(defaults);
  }

  static computeDefaultProperties({
    serviceKey,
    deploymentKind,
    version,
    application,
    userInfos,
  }: DefaultProperties) {
    // The zero reserves the first place in the record for the count, which is filled in when the
    // record is sent.
    return {
      consecutiveOccurrences: 0,
      serviceKey,
      deploymentKind,
      version,
      application,
      userInfos: userInfos ?? userInfosFromUserAgent(),
    };
  }

  /** Gives the requests that it started. Nobody has to wait for them: they never fail. */
  send(event: LogEvent, additional: AdditionalFields = {}): Promise<unknown> | undefined {
    // A refused event leaves the saved run as it is, so it neither ends nor extends it.
    if (!this.accepts(event)) return undefined;
    // The address and the user are part of the record, so the same message on another screen
    // starts a new run.
    const record = prepareLogglyEvent({ ...event, ...additional }, this.defaults);
    const text = JSON.stringify(record);
    const saved = this.savedLogs.get(event.level);
    const repeats = this.savedLogsOccurrences.get(event.level) ?? 0;

    if (saved?.text !== text) {
      this.savedLogs.set(event.level, { record, text });
      this.savedLogsOccurrences.delete(event.level);
      // The held repeats of the old run go first, then the new record. With none held, for example
      // right after a full bundle, the old record isn't sent again.
      return Promise.all([saved && repeats > 0 && this.post(saved.record, repeats), this.post(record)]);
    }
    // With a size of 100 the 100th repeat sends the record with the count 100 and sets the counter
    // to 0. The saved record stays, so the next equal event counts as repeat 1.
    const isFull = repeats + 1 >= this.settings.maxBundleSize;
    this.savedLogsOccurrences.set(event.level, isFull ? 0 : repeats + 1);
    return isFull ? this.post(saved.record, repeats + 1) : undefined;
  }

  async post(record: LogglyRecord, count = 0) {
    const { url, apiKey, tags } = this.settings;
    // The time is taken before the wait below, so it is that of the logging call and not of the
    // request.
    const final = finalizeLogglyEvent(record, count);
    try {
      // Lets the code that logged go on before the request is made.
      await Promise.resolve();
      const request = {
        method: 'POST',
        headers: { 'Content-Type': 'text/plain' },
        body: JSON.stringify(final),
      };
      const { ok } = await this.http(`${url}/inputs/${apiKey}/tag/${tags}/`, request);
      // A refused record takes the same way as a network failure: it is dropped without another
      // attempt.
      if (!ok) throw new Error('The record was refused');
    } catch {
      // Goes to the console directly, as the logger would make another record out of the failure.
      console.log('Could not send log to Loggly.');
    }
  }

  private accepts({ className, level }: LogEvent) {
    const { enabled, apiKey, forcedModule } = this.settings;
    // Without a `window` the connection isn't checked; only an explicit `false` for `onLine` stops
    // the sending.
    if (!enabled || !apiKey || this.window?.navigator.onLine === false) return false;
    // With `minLevel` INFO and `{ X: 'DEBUG' }` forced, a DEBUG event of X passes and one of any
    // other class doesn't, because the fallback is false.
    return (
      shouldLogToProvider(level, this.settings) || isClassLogEnable(className, level, forcedModule, false)
    );
  }
}
