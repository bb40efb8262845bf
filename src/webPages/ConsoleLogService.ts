/*
 * Turns log calls into masked records on the console, carrying the service's name, version and
 * deployment. The public methods are fields made from `write`, which decides whether the level is
 * printed, masks the input and builds the record. `getInstance` derives loggers for parts of the
 * program, whose names grow as a prefix of each message.
 */
import { filterUnallowedExtraInfosFields } from '#/foundation/logging/fieldFilters';
import { LogLevel, shouldLogToProvider, type SinkSettings } from '#/foundation/logging/levels';
import { describeError } from '#/foundation/logging/remote/logglyRecord';
import { maskSecrets, maskSecretsInText } from '#/foundation/secrets';

type Settings = SinkSettings &
  Record<'separator' | 'serviceKey' | 'deploymentKind' | 'application', string> & { stringify?: boolean };

type ExtraInfos = Record<string, unknown> | undefined;

/** Prints each event as one line of JSON, for places where the console is what gets collected. */
export class ConsoleLogService {
  /**
   * `note` fits the three lower levels, which take no error: their third argument is the extra
   * information. From `warn` upwards the third is the error and the fourth the extra information.
   */
  log = this.note(LogLevel.LOG);
  debug = this.note(LogLevel.DEBUG);
  info = this.note(LogLevel.INFO);
  /**
   * Bound, so the method can be passed around without its object.
   */
  warn = this.write.bind(this, LogLevel.WARN);
  error = this.write.bind(this, LogLevel.ERROR);
  fatal = this.write.bind(this, LogLevel.FATAL);
  private readonly isPrinted: Partial<Record<LogLevel, boolean>> = {};

  constructor(
    private readonly className: string | undefined,
    private readonly settings: Settings,
    private readonly version: string,
  ) {}

  /**
   * With the separator ` :: `, asking logger `A` for `B` gives messages that start with `A :: B ::
   * `. The new logger decides afresh which levels it prints.
   */
  getInstance(name: string, settings = this.settings, version = this.version) {
    return new ConsoleLogService(this.prefixed(name), settings, version);
  }

  private prefixed(text: string) {
    return this.className ? `${this.className}${this.settings.separator}${text}` : text;
  }

  private note(level: LogLevel) {
    return (message: string, eventId: number, extraInfos?: ExtraInfos) =>
      this.write(level, message, eventId, undefined, extraInfos);
  }

  private write(level: LogLevel, message: string, eventId: number, error?: unknown, extraInfos?: ExtraInfos) {
    // `??=` also keeps a `false`, so each level is decided once per logger, and settings changed
    // later have no effect on it.
    if (!(this.isPrinted[level] ??= shouldLogToProvider(level, this.settings))) return;
    const { serviceKey, deploymentKind, application, stringify = true } = this.settings;
    // Masked before anything is taken from it, so the ids and both forms of the extra information
    // come from the masked copy.
    const infos = maskSecrets(extraInfos) as ExtraInfos;
    const record = {
      level,
      eventId,
      message: maskSecretsInText(this.prefixed(message)),
      userId: infos?.userId,
      correlationId: infos?.correlationId,
      consecutiveOccurrences: infos?.consecutiveOccurrences ?? 0,
      extraInfos: filterUnallowedExtraInfosFields(infos),
      extraInfosRaw: infos && JSON.stringify(infos),
      ...describeError(maskSecrets(error)),
      timestamp: new Date().toUTCString(),
      serviceKey,
      deploymentKind,
      version: this.version,
      application,
    };
    console.log(stringify ? JSON.stringify(record) : record);
  }
}
