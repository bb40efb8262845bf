const ByteUnits = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

/** `size` is the unit. */
export type ByteAmount = { value: number; size: string };

/** A count below 1, such as the -1 of an unknown size, is no bytes. */
export function parseBytes(bytes: number): ByteAmount {
  if (!(bytes >= 1)) return { value: 0, size: 'Bytes' };
  const power = ByteUnits.findLastIndex((_, candidate) => bytes >= 1000 ** candidate);
  return { value: bytes / 1000 ** power, size: ByteUnits[power]! };
}

export function formatBytes(bytes: number, withUnit = true, decimals = 2) {
  const { value, size } = parseBytes(bytes);
  const places = Math.max(decimals, 0);
  // `toFixed` alone rounds 1.005 down, because the nearest binary number lies just below it.
  const rounded = Math.round(Number(`${value}e${places}`)) / 10 ** places;
  return rounded.toFixed(places) + (withUnit ? ` ${size}` : '');
}

export const convertMegabytesToBytes = (megabytes: number) => megabytes * 1_000_000;
