import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** Never "in a few seconds": the service's clock may be ahead of the device's. */
export function timeSince(date: string | Date) {
  const time = new Date(date).getTime();
  return time ? dayjs(Math.min(time, Date.now())).fromNow() : '';
}
