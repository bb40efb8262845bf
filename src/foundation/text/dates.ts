type DateInput = Date | string | number | null | undefined;

const Months = 'January February March April May June July August September October November December'.split(
  ' ',
);
const Weekdays = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' ');
const DayMs = 86_400_000;

const twoDigits = (value: number) => String(value).padStart(2, '0');

// A token stands before the shorter ones that it begins with.
const Tokens: Record<string, (date: Date) => string | number | undefined> = {
  ll: (date) => formatDate(date, 'MMM D, YYYY'),
  YYYY: (date) => date.getFullYear(),
  MMMM: (date) => Months[date.getMonth()],
  MMM: (date) => Months[date.getMonth()]?.slice(0, 3),
  MM: (date) => twoDigits(date.getMonth() + 1),
  DD: (date) => twoDigits(date.getDate()),
  D: (date) => date.getDate(),
  dddd: (date) => Weekdays[date.getDay()],
  hh: (date) => twoDigits(date.getHours() % 12 || 12),
  mm: (date) => twoDigits(date.getMinutes()),
  A: (date) => (date.getHours() < 12 ? 'AM' : 'PM'),
};
const AnyToken = new RegExp(Object.keys(Tokens).join('|'), 'g');

function toDate(input: DateInput) {
  // A day without a time would be read as midnight in UTC, which is the day before in the Americas.
  const isBareDay = typeof input === 'string' && /^\d{4}-\d\d-\d\d$/.test(input);
  return new Date(isBareDay ? `${input}T00:00:00` : (input ?? NaN));
}

/** In the device's time zone, with English names. An absent or unreadable date gives the empty text. */
export function formatDate(input: DateInput, pattern = 'll'): string {
  const date = toDate(input);
  if (Number.isNaN(date.getTime())) return '';
  return pattern.replace(AnyToken, (token) => String(Tokens[token]?.(date)));
}

export const formatLatestMessageDateAsTime = (date: DateInput) => formatDate(date, 'hh:mm A');

// Counted on the calendar, because a day on which the clocks change isn't 24 hours long.
const dayNumber = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DayMs;

export function formatLatestMessageDate(date: DateInput) {
  const daysAgo = dayNumber(new Date()) - dayNumber(toDate(date));
  if (daysAgo === 0) return formatLatestMessageDateAsTime(date);
  if (daysAgo === 1) return 'Yesterday';
  return formatDate(date, daysAgo > 1 && daysAgo < 7 ? 'dddd' : 'll');
}
