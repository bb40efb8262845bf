import { EventIds, log } from '#/foundation/logging';
import { openURL } from '#/platform/links';

/** Any other scheme would let a stranger run a script, start an application, or follow one of our own links. */
export const isWebAddress = (address: unknown): address is string =>
  typeof address === 'string' && /^https?:\/\/\S/i.test(address);

export const isWebOrMailAddress = (address: string) => /^mailto:\S/i.test(address) || isWebAddress(address);

/** Hands an address that somebody else wrote to the system. What isn't allowed is only logged. Never fails. */
export async function openOutside(address: string, isAllowed: (address: string) => boolean = isWebAddress) {
  try {
    if (!isAllowed(address)) throw new Error('Not an address to open');
    await openURL(address);
  } catch (error) {
    log.warn('Failed to open an address', EventIds.OpenAddressFailed, error);
  }
}
