const SecondsPerDay = 86_400;

function twoDigits(value: number) {
  'worklet';
  return String(value).padStart(2, '0');
}

/** "1:15", or "1:01:01" from an hour on. */
export function formatTime(seconds?: number | null) {
  'worklet';
  if (!seconds || seconds < 0 || !Number.isFinite(seconds)) return '0:00';
  const whole = Math.floor(seconds) % SecondsPerDay;
  const hours = Math.floor(whole / 3600);
  const minutes = Math.floor(whole / 60) % 60;
  const rest = twoDigits(whole % 60);
  return hours ? `${hours}:${twoDigits(minutes)}:${rest}` : `${minutes}:${rest}`;
}

/** The time at a share of a clip, to the nearest second. A share beyond either end reads as that end. */
export function formatElapsedTime(share: number, durationSeconds: number) {
  'worklet';
  return formatTime(Math.round(durationSeconds * Math.min(share, 1)));
}
