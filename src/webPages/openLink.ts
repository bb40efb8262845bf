/*
 * Opens an address in the way its host calls for: the same host changes the history only, another
 * host of the service loads in this tab, and anything else gets a new tab without access to this
 * one.
 */
import type { Environment } from '#/foundation/config/createConfig';
import {
  getEducationLink,
  getGuestSiteLink,
  getNetworkLink,
  getSamplesLink,
  getWebAppLink,
  ServiceDomain,
} from './addresses';

/**
 * The leading dots make the domain itself match, but not a name that merely ends alike: for
 * `tavro.example`, `nottavro.example` fails.
 */
const belongsToService = (hostname: string) => `.${hostname}`.endsWith(`.${ServiceDomain}`);

export function openLink(address: string) {
  const target = new URL(address);
  if (target.host === location.host) history.pushState(null, '', address);
  else if (belongsToService(target.hostname) && belongsToService(location.hostname)) location.assign(address);
  else window.open(address, '_blank', 'noopener');
}

const opener = (build: typeof getWebAppLink) => (environment: Environment, path?: string) =>
  openLink(build(environment, path));

export const openWebAppLink = opener(getWebAppLink);
export const openGuestSiteLink = opener(getGuestSiteLink);
export const openNetworkLink = opener(getNetworkLink);
export const openSamplesLink = opener(getSamplesLink);
export const openEducationLink = opener(getEducationLink);
