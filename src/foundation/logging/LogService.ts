/*
 * Builds loggers whose methods share one path: prepare() binds a level, eventOf() turns the
 * arguments into an event or drops it, print() writes it to the console sink, and the consumer
 * receives it. Children made by getInstance share sink, settings and consumer and extend the name
 * that prefixes messages and selects the class level. Two limits apply: the class level stops an
 * event altogether, the console's limit stops just the printing. Failures in logging end in the
 * console and don't reach the caller.
 */
import { getRealLogLevel } from './errors';
import {
  isClassLogEnable,
  LogLevel,
  shouldLogToProvider,
  type ClassLevels,
  type SinkSettings,
} from './levels';
import { prepareEvent, wrongCall, type LogEvent } from './prepareEvent';

type Print = (message: string, eventId: number | undefined, rest: Partial<LogEvent>) => void;
export type ConsoleSink = Record<'log' | 'debug' | 'info' | 'warn' | 'error', Print>;

export type LogSettings = {
  enabled: boolean;
  separator: string;
  console: SinkSettings;
  module?: ClassLevels;
  /** Also prints an error's stack by itself. */
  debug?: boolean;
};

type Note = (message: string, eventIdOrValue?: unknown, extraInfos?: unknown) => void;
type Complaint = (message: string, eventId: number, error?: unknown, extraInfos?: unknown) => void;

export type Logger = Record<'log' | 'debug' | 'info', Note> &
  Record<'warn' | 'error' | 'fatal', Complaint> & { getInstance(name: string): Logger };

const PrintNames = {
  LOG: 'log',
  DEBUG: 'debug',
  INFO: 'info',
  WARN: 'warn',
  ERROR: 'error',
  FATAL: 'error',
} as const;

/** Turns logging calls into events, prints them and hands them to one consumer. */
export class LogService implements Logger {
  /**
   * prepare() returns an arrow function that reads the settings at call time, so these can be set
   * up as fields and passed around without their logger.
   */
  log: Note = this.prepare(LogLevel.LOG);
  debug: Note = this.prepare(LogLevel.DEBUG);
  info: Note = this.prepare(LogLevel.INFO);
  warn: Complaint = this.prepare(LogLevel.WARN);
  error: Complaint = this.prepare(LogLevel.ERROR);
  fatal: Complaint = this.prepare(LogLevel.FATAL);

  constructor(
    private readonly sink: ConsoleSink,
    private readonly settings: LogSettings,
    protected consumer: (event: LogEvent) => void = () => {},
    readonly className?: string,
  ) {}

  getInstance(name: string) {
    return new LogService(this.sink, this.settings, this.consumer, this.prefixed(name));
  }

  isLevelEnabled(level: LogLevel) {
    return this.settings.enabled && isClassLogEnable(this.className, level, this.settings.module);
  }

  getLogFunction(level: LogLevel) {
    return this.sink[PrintNames[level] ?? 'log'];
  }

  prepare(level: LogLevel) {
    return (...args: unknown[]) => {
      try {
        const event = this.eventOf(level, args);
        if (!event) return;
        this.print(event);
        this.consumer(event);
      } catch (error) {
        console.error('A record could not be logged.', error);
      }
    };
  }

  private prefixed(text: string) {
    // With ' :: ' as separator, B inside A gives 'A :: B', and its message 'kept' becomes 'A :: B
    // :: kept'.
    return this.className ? `${this.className}${this.settings.separator}${text}` : text;
  }

  private eventOf(calledLevel: LogLevel, [message, ...rest]: unknown[]) {
    try {
      const args = [this.prefixed(message as string), ...rest];
      // The arguments can change the level, so the check comes after: an InternalError logged as
      // error counts as DEBUG.
      const level = getRealLogLevel(args, calledLevel);
      return this.isLevelEnabled(level) ? prepareEvent(level, args, this.className) : undefined;
    } catch {
      // Merely looking at an argument threw.
      return this.isLevelEnabled(calledLevel)
        ? wrongCall(this.className, { eventArgs: '[Unreadable]' })
        : undefined;
    }
  }

  private print({ level, message, eventId, ...rest }: LogEvent) {
    // Ends the printing alone; prepare() still hands the event to the consumer.
    if (!shouldLogToProvider(level, this.settings.console)) return;
    const stack = (rest.error as Partial<Error> | undefined)?.stack;
    if (this.settings.debug && stack) console.error(stack);
    this.getLogFunction(level)(message, eventId, rest);
  }
}
