/*
 * Turns the build's facts and a stored environment name into one frozen configuration. The
 * environment is chosen first; it then decides the service addresses and the kind of deployment
 * named in the logs.
 */
import type { BuildInfo } from '#/platform/buildInfo/types';

export const Environment = {
  Dev: 'development',
  Demo: 'demo',
  Partner: 'partner',
  Production: 'production',
} as const;
export type Environment = (typeof Environment)[keyof typeof Environment];

const DeploymentKinds = {
  development: 'Development',
  demo: 'Demo',
  partner: 'Partner',
  production: 'Production',
} as const;

/**
 * A release build ignores the stored name. In a development build a missing or empty name gives
 * development, but an unknown one gives production.
 */
function chooseEnvironment(isDevBuild: boolean, stored: string | null): Environment {
  if (!isDevBuild) return Environment.Production;
  if (!stored) return Environment.Dev;
  return Object.values(Environment).find((name) => name === stored) ?? Environment.Production;
}

/**
 * An address that isn't set adds no key at all, so the environment's own address stays.
 */
const developerMachineAddresses = ({ localBffIp, localWebAppIp }: BuildInfo) => ({
  ...(localBffIp ? { apiUrl: `http://${localBffIp}:4002`, wsUrl: `ws://${localBffIp}:4002` } : {}),
  ...(localWebAppIp ? { webappUrl: `http://${localWebAppIp}:9102` } : {}),
});

export function createConfig(build: BuildInfo, storedEnvironment: string | null) {
  const { deployment, isDevBuild, isLocalBuild = false } = build;
  const environment = chooseEnvironment(isDevBuild, storedEnvironment);
  // Later spreads win, so the order matters: a developer's machine replaces the environment's
  // addresses, and the shared values replace both. The freeze is shallow.
  return Object.freeze({
    isLocalBuild,
    isDevBuild,
    appVersion: build.version ?? '',
    buildCommitHash: build.buildCommitHash ?? '',
    buildUpdateSource: build.buildUpdateSource ?? '',
    androidPackage: build.androidPackage ?? '',
    environment,
    ...deployment.environments[environment],
    ...(isDevBuild ? developerMachineAddresses(build) : {}),
    ...deployment.shared,
    appDeepLinkDomains: [deployment.environments.production.webappUrl],
    logEnabled: true,
    logServiceKey: 'TAVRO.MobileApp',
    logDeploymentKind: DeploymentKinds[environment],
    logApplicationName: 'MobileApp',
    logConsoleEnabled: true,
    logConsoleMinLevel: 'LOG',
    logLogglyEnabled: !isLocalBuild,
    logLogglyMinLevel: 'INFO',
    logLogglyTags: 'App,Mobile',
    uploadLibraryMaxFileSize: 500 * 1024 * 1024,
  });
}

export function formatVersion({
  appVersion,
  buildUpdateSource,
  buildCommitHash,
}: ReturnType<typeof createConfig>) {
  // Empty parts are dropped before joining: 'ota' and 'a1b2c3d4e5f6' give 'ota-a1b2c3d', and a
  // hash alone gets no dash.
  const build = [buildUpdateSource, buildCommitHash.slice(0, 7)].filter(Boolean).join('-');
  return build ? `${appVersion} (${build})` : appVersion;
}
