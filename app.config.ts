import { readFileSync } from 'node:fs';
import { relative } from 'node:path';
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

const { webappUrl, apiUrl } = deployment.environments.production;
// Android refuses plain HTTP in a release build, and that is all that the local service speaks.
const cleartext = apiUrl.startsWith('http:') ? ['./plugins/withCleartextTraffic'] : [];

/** Only what `src/shell/links` opens: the web application's other pages must stay with the browser. */
const linkedPaths = [
  ...['/library', '/messages', '/sessions', '/projects', '/account/settings/delete-account'].map((path) => ({
    path,
  })),
  ...[
    '/library/folder/',
    '/library/album/',
    '/messages/',
    '/projects/',
    '/open-mobile-app-or-redirect-to-store',
  ].map((pathPrefix) => ({ pathPrefix })),
];

function appLinks({ protocol, hostname: host, port }: URL) {
  const origin = { scheme: protocol.slice(0, -1), host, ...(port ? { port } : {}) };
  return {
    action: 'VIEW',
    category: ['BROWSABLE', 'DEFAULT'],
    autoVerify: protocol === 'https:',
    data: linkedPaths.map((path) => ({ ...origin, ...path })),
  };
}

/** An update is code, so a build that can't check its signature takes none. */
function signedUpdates(certificate: string | undefined): ExpoConfig['updates'] {
  if (!certificate) return { enabled: false };
  return {
    url: `${deployment.shared.updatesUrl}/latest`,
    // The application asks for updates itself, as it starts.
    checkAutomatically: 'ON_ERROR_RECOVERY',
    codeSigningCertificate: relative(__dirname, certificate),
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
}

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
    // A backup would carry one member's files and settings to whoever restores it.
    allowBackup: false,
    permissions: ['android.permission.READ_CONTACTS'],
    // Asked for by Expo's template and by libraries, for things that the application doesn't do.
    blockedPermissions: [
      'SYSTEM_ALERT_WINDOW',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'WRITE_CONTACTS',
      'RECORD_AUDIO',
    ].map((name) => `android.permission.${name}`),
    intentFilters: [appLinks(new URL(webappUrl))],
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/adaptive-icon.png',
      backgroundColor: background,
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  experiments: { reactCompiler: true },
  runtimeVersion: { policy: 'appVersion' },
  updates: signedUpdates(env.TAVRO_UPDATES_CERTIFICATE),
  plugins: [
    ['onesignal-expo-plugin', { mode: 'production' }],
    ...crashReports,
    ...cleartext,
    './plugins/withDarkTheme',
    'expo-secure-store',
    'expo-web-browser',
    ['expo-video', { supportsPictureInPicture: true }],
    './plugins/withFullScreenVideoPaused',
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 240, backgroundColor: background }],
    // It plays only in the foreground, and only formats that need no FFmpeg.
    [
      'react-native-audio-api',
      { androidForegroundService: false, androidPermissions: [], disableFFmpeg: true },
    ],
    ['react-native-google-cast', { androidPlayServicesCastFrameworkVersion: '22.0.0' }],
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
