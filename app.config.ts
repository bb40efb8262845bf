import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const { env } = process;
const androidPackage = 'com.tavro.app';
const background = '#0c1b2b';

// Addresses and keys come with the build. Without a file of its own, a build talks to the local service.
const deployment: unknown = JSON.parse(
  readFileSync(env.TAVRO_DEPLOYMENT ?? `${__dirname}/deployment.generated.json`, 'utf8'),
);

const config: ExpoConfig = {
  name: 'TAVRO',
  slug: 'tavro',
  scheme: 'tavro',
  version,
  platforms: ['android', 'web'],
  backgroundColor: background,
  android: { package: androidPackage },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  plugins: ['expo-secure-store', 'expo-web-browser'],
  extra: {
    deployment,
    androidPackage,
    isLocalBuild: env.TAVRO_LOCAL_BUILD === '1',
    buildCommitHash: env.TAVRO_COMMIT,
    buildUpdateSource: env.TAVRO_UPDATE_SOURCE,
    localBffIp: env.TAVRO_LOCAL_BFF_IP,
    localWebAppIp: env.TAVRO_LOCAL_WEBAPP_IP,
  },
};

export default config;
