/*
 * Connects the application's logging calls to the console, the remote log and the crash reporter.
 * `LogService` receives the console sink and the options, and the callback set as its `consumer`
 * passes events on to the other two. The remote service is created only after the device type has
 * been looked up. The user kept on the instance is read anew for each event, so a change applies
 * from the next one on.
 */
import { Config, getAppVersion } from '#/foundation/config';
import { BugsnagIntegration } from '#/foundation/crashReports';
import { getHrefFromRoute } from '#/foundation/navigation';
import { randomUUID } from '#/platform/crypto';
import { device, getDeviceTypeAsync } from '#/platform/device';
import type { DeviceType } from '#/platform/device/types';
import { consoleSink } from './consoleSink';
import { LogLevel, reaches } from './levels';
import { LogService } from './LogService';
import type { LogEvent } from './prepareEvent';
import { LogglyService } from './remote/LogglyService';

/**
 * Read once when the module loads: a later change of `Config` doesn't reach loggers that exist or
 * are created afterwards.
 */
const options = {
  enabled: Config.logEnabled,
  separator: ' :: ',
  serviceKey: Config.logServiceKey,
  deploymentKind: Config.logDeploymentKind,
  version: getAppVersion(),
  application: Config.logApplicationName,
  console: { enabled: Config.logConsoleEnabled, minLevel: Config.logConsoleMinLevel },
  loggly: {
    url: Config.logLogglyUrl,
    apiKey: Config.logLogglyApiKey,
    enabled: Config.logLogglyEnabled,
    minLevel: Config.logLogglyMinLevel,
    tags: Config.logLogglyTags,
    maxBundleSize: 100,
  },
};

const createLogglyService = (type: DeviceType | undefined) =>
  new LogglyService(options.loggly, {
    ...options,
    userInfos: {
      os: { name: device.osName, version: device.osVersion },
      device: { vendor: device.manufacturer, model: device.model, type },
    },
  });

/** Prints every record, sends INFO and above to the remote log, and reports ERROR and FATAL as crashes. */
export class Log extends LogService {
  private loggly?: LogglyService;
  /**
   * Until `setUserId` is called, events carry this random id, which is new for each `Log`
   * instance.
   */
  private _userIdInfo = { userId: randomUUID(), isAnonymous: true };

  constructor() {
    super(consoleSink, options);
    this.consumer = (event) => this.logCallback(event);
    void this.setupLogglyAsync();
  }

  setUserId(userId: string, isAnonymous: boolean) {
    this._userIdInfo = { userId, isAnonymous };
  }

  private async setupLogglyAsync() {
    // A failed lookup only leaves the type undefined, so remote logging starts anyway.
    this.loggly = createLogglyService(await getDeviceTypeAsync().catch(() => undefined));
  }

  private formatUserProfileToEventParams() {
    // The id fills one field and the other stays empty: `alex` with `isAnonymous` false gives
    // `userId: 'alex'` and `anonymousId: ''`.
    const { userId, isAnonymous } = this._userIdInfo;
    return isAnonymous ? { userId: '', anonymousId: userId } : { userId, anonymousId: '' };
  }

  private logCallback(event: LogEvent) {
    // Before the service exists the whole call is skipped, and the event is not kept for later.
    // The address is taken now, while the screen that logged is still the current one.
    void this.loggly?.send(event, { url: getHrefFromRoute().href, ...this.formatUserProfileToEventParams() });
    // An event without an error is still reported, with a fixed text in its place. The second
    // argument marks FATAL ones as unhandled.
    if (reaches(event.level, LogLevel.ERROR)) {
      BugsnagIntegration.notify(event.error ?? 'unknown error', event.level === LogLevel.FATAL);
    }
  }
}

export const log = new Log();
