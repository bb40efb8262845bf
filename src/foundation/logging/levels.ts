/** In rising order of severity. */
export const LogLevel = {
  LOG: 'LOG',
  DEBUG: 'DEBUG',
  INFO: 'INFO',
  WARN: 'WARN',
  ERROR: 'ERROR',
  FATAL: 'FATAL',
} as const;
export type LogLevel = keyof typeof LogLevel;

export type SinkSettings = { enabled: boolean; minLevel: LogLevel };

/** From a logger's class name to the least level that counts for it. */
export type ClassLevels = Record<string, LogLevel | undefined>;

const Ranks = new Map(Object.values(LogLevel).map((level, rank) => [level, rank]));

/** What isn't a level has no rank: every comparison with it is false. */
export const getLogLevel = (level: LogLevel) => Ranks.get(level) ?? NaN;

export const reaches = (level: LogLevel, least: LogLevel) => getLogLevel(level) >= getLogLevel(least);

export const shouldLogToProvider = (level: LogLevel, sink: SinkSettings) =>
  sink.enabled && reaches(level, sink.minLevel);

export function isClassLogEnable(
  className: string | undefined,
  level: LogLevel,
  table?: ClassLevels,
  fallback = true,
) {
  const least = className === undefined ? undefined : table?.[className];
  return least ? reaches(level, least) : fallback;
}
