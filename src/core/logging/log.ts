/**
 * Prints messages to the console behind a prefix that grows with each getInstance:
 * `log.getInstance('A').getInstance('B')` puts "A :: B :: " before the message.
 */
type Note = (message: string, eventIdOrValue?: unknown, extraInfos?: unknown) => void;
type Complaint = (message: string, eventId: number, error?: unknown, extraInfos?: unknown) => void;

export type Logger = Record<'log' | 'debug' | 'info', Note> &
  Record<'warn' | 'error' | 'fatal', Complaint> & { getInstance(name: string): Logger };

function createLogger(prefix: string): Logger {
  // Further arguments reach the console unformatted, so an error keeps its stack there.
  const print =
    (level: 'log' | 'debug' | 'info' | 'warn' | 'error') =>
    (message: string, ...rest: unknown[]) =>
      console[level](prefix + message, ...rest);
  // `fatal` prints as an error, since the console has no such level.
  return {
    log: print('log'),
    debug: print('debug'),
    info: print('info'),
    warn: print('warn'),
    error: print('error'),
    fatal: print('error'),
    getInstance: (name) => createLogger(`${prefix}${name} :: `),
  };
}

export const log = createLogger('');
