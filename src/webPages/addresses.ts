/*
 * Builds the addresses of the sites and services for each environment. `addressBuilder` fixes the
 * area, root path and scheme, and returns a function that adds the environment and a path. The
 * last function prefers the current host where that host carries the web application.
 */
import type { Environment } from '#/foundation/config/createConfig';
import type { Languages } from '#/foundation/text';

export const ServiceDomain = 'tavro.example';

/**
 * Production has no suffix: `api` becomes `api-demo` for the demo and stays `api` there.
 */
const Suffixes: Record<Environment, string> = {
  development: '-dev',
  demo: '-demo',
  partner: '-partner',
  production: '',
};

const hostOf = (area: string, environment: Environment) => `${area}${Suffixes[environment]}.${ServiceDomain}`;

/**
 * The path is appended as it is. It needs a slash in front where the root is empty, and none after
 * a root that ends in one.
 */
const addressBuilder =
  (area: string, root = '', scheme = 'https') =>
  (environment: Environment, path = '') =>
    `${scheme}://${hostOf(area, environment)}${root}${path}`;

export const getGuestSiteLink = addressBuilder('www');
export const getAssetsUri = addressBuilder('assets');
export const getNetworkLink = addressBuilder('network');
export const getSamplesLink = addressBuilder('samples');
export const getEducationLink = addressBuilder('education');
export const getApiUri = addressBuilder('api');
export const getGraphQLUri = addressBuilder('api', '/core-bff-v2/');
export const getGraphQLWebSocketUri = addressBuilder('ws', '/core-bff-v2/', 'wss');

export const getTermsOfServiceLink = (environment: Environment, language: Languages) =>
  getGuestSiteLink(environment, `/${language}/terms-of-service`);
export const getPrivacyLink = (environment: Environment, language: Languages) =>
  getGuestSiteLink(environment, `/${language}/privacy`);

/**
 * Hostnames carry no port, so `localhost` matches on any port, and `location.origin` then keeps
 * that port in the link.
 */
const WebAppHosts = [
  'localhost',
  ...['app', 'network', 'samples'].flatMap((area) =>
    Object.values(Suffixes).map((suffix) => `${area}${suffix}.${ServiceDomain}`),
  ),
];

/** A page that carries the web application keeps its visitor on its own host. */
export const getWebAppLink = (environment: Environment, path = '') =>
  WebAppHosts.includes(location.hostname) ? location.origin + path : addressBuilder('app')(environment, path);
