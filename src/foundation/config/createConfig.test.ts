/*
 * Checks which environment, addresses and version text follow from the build's facts and the
 * stored choice, using a local deployment.
 */
import type { BuildInfo } from '#/platform/buildInfo/types';
import { localDeployment } from '../../../service/src/deployment';
import { createConfig, formatVersion } from './createConfig';

const deployment = localDeployment('https://api', 'https://web');
// Gives demo a web address of its own, which the demo row then expects.
deployment.environments.demo.webappUrl = 'https://web-demo';
/**
 * Stands for a release build with nothing stored, unless a test overrides it.
 */
const configOf = (build: Partial<BuildInfo>, stored: string | null = null) =>
  createConfig({ deployment, isDevBuild: false, ...build }, stored);

// An empty stored name counts as none, while 'Demo' with a capital matches no environment and
// falls back to production. The deep link domain is the production one in every row.
test.each([
  [false, 'demo', 'production', 'Production'],
  [true, null, 'development', 'Development'],
  [true, '', 'development', 'Development'],
  [true, 'demo', 'demo', 'Demo'],
  [true, 'partner', 'partner', 'Partner'],
  [true, 'production', 'production', 'Production'],
  [true, 'Demo', 'production', 'Production'],
] as const)(
  'development build %s with %j stored runs against %s',
  (isDevBuild, stored, environment, kind) => {
    expect(configOf({ isDevBuild }, stored)).toMatchObject({
      ...deployment.environments[environment],
      environment,
      logDeploymentKind: kind,
      appDeepLinkDomains: ['https://web'],
    });
  },
);

test("only a development build talks to a developer's machine", () => {
  const machine = { localBffIp: '10.0.0.1', localWebAppIp: '10.0.0.2' };
  expect(configOf(machine)).toEqual(configOf({}));
  expect(configOf({ ...machine, isDevBuild: true }, 'demo')).toMatchObject({
    apiUrl: 'http://10.0.0.1:4002',
    wsUrl: 'ws://10.0.0.1:4002',
    webappUrl: 'http://10.0.0.2:9102',
  });
});

// The hash is cut to seven characters, a shorter one stays whole, and without source and hash the
// brackets go too.
test.each([
  [{ buildUpdateSource: 'ota', buildCommitHash: 'a1b2c3d4e5f6' }, '2.14.0 (ota-a1b2c3d)'],
  [{ buildCommitHash: 'a1b' }, '2.14.0 (a1b)'],
  [{}, '2.14.0'],
])('the version text of %j is %s', (build, text) => {
  expect(formatVersion(configOf({ version: '2.14.0', ...build }))).toBe(text);
});
