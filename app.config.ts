import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import type { Deployment } from './src/platform/buildInfo/types';

const { env } = process;
const androidPackage = 'com.tavro.mobile.app';
const background = '#0c1b2b';

// Addresses and keys come with the build. Without a file of its own, a build talks to the local service.
const deployment = JSON.parse(
  readFileSync(env.TAVRO_DEPLOYMENT ?? `${__dirname}/deployment.generated.json`, 'utf8'),
) as Deployment;
const isLocalBuild = env.TAVRO_LOCAL_BUILD === '1';
const crashReports: [string, object][] = isLocalBuild
  ? []
  : [['./plugins/withCrashReports', deployment.shared]];

const config: ExpoConfig = {
  name: 'TAVRO',
  slug: 'tavro',
  scheme: 'tavro',
  version,
  platforms: ['android', 'web'],
  backgroundColor: background,
  icon: './assets/icon.png',
  android: {
    package: androidPackage,
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/adaptive-icon.png',
      backgroundColor: background,
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  experiments: { reactCompiler: true },
  runtimeVersion: { policy: 'appVersion' },
  // The application asks for updates itself, as it starts.
  updates: { url: `${deployment.shared.updatesUrl}/latest`, checkAutomatically: 'ON_ERROR_RECOVERY' },
  plugins: [
    ['onesignal-expo-plugin', { mode: 'production' }],
    ...crashReports,
    'expo-secure-store',
    'expo-web-browser',
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 240, backgroundColor: background }],
    // It plays only in the foreground, and only formats that need no FFmpeg.
    [
      'react-native-audio-api',
      { androidForegroundService: false, androidPermissions: [], disableFFmpeg: true },
    ],
    'react-native-google-cast',
  ],
  extra: {
    deployment,
    androidPackage,
    isLocalBuild,
    buildCommitHash: env.TAVRO_COMMIT,
    buildUpdateSource: env.TAVRO_UPDATE_SOURCE,
    localBffIp: env.TAVRO_LOCAL_BFF_IP,
    localWebAppIp: env.TAVRO_LOCAL_WEBAPP_IP,
  },
};

export default config;
