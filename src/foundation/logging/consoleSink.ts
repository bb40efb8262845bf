/*
 * Prints a message through the console method of the same name, followed by the event id and the
 * remaining fields if there are any.
 */
import type { ConsoleSink } from './LogService';

const printWith =
  (name: keyof ConsoleSink): ConsoleSink['log'] =>
  (message, eventId, rest) => {
    // Only null and undefined are left out; 0, false and an empty string are printed.
    const fields = Object.entries(rest).filter(([, value]) => value !== undefined && value !== null);
    const details = [eventId, fields.length > 0 ? Object.fromEntries(fields) : undefined];
    // The method is looked up at each call, so a console method replaced later is used too.
    console[name](message, ...details.filter((detail) => detail !== undefined));
  };

export const consoleSink: ConsoleSink = {
  log: printWith('log'),
  debug: printWith('debug'),
  info: printWith('info'),
  warn: printWith('warn'),
  error: printWith('error'),
};
