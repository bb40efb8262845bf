import { Mask } from './maskSecrets';

/** What a member typed is nobody else's: of a request's input only its shape, numbers and ids are left. */
export function maskWords(value: unknown, name = ''): unknown {
  if (typeof value === 'string') return value && !/(^i|I)ds?$/.test(name) ? Mask : value;
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((each) => maskWords(each, name));
  return Object.fromEntries(Object.entries(value).map(([key, each]) => [key, maskWords(each, key)]));
}
