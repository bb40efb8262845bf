import type { Deployment, EnvironmentValues } from '../../src/platform/buildInfo/types';

export const DefaultPorts = { service: 4002, webapp: 9102 };

/** Problem types are names, not places: the same in every environment, and never fetched. */
export const ErrorTypeBaseUrl = 'https://api.tavro.example';

/** The addresses and keys that lead a build to the local service. None of them is a secret. */
export function localDeployment(origin: string, webappOrigin: string): Deployment {
  // All environments are this one service; a prefix and a digit let a test see which one is in use.
  const environment = (prefix: string, digit: number): EnvironmentValues => {
    const isProduction = prefix === '';
    const uuid = (kind: number, own = digit) => `00000000-0000-4000-8000-0000000000${kind}${own}`;
    return {
      apiUrl: `${origin}${prefix}/core-bff-v2/`,
      wsUrl: `${origin.replace(/^http/, 'ws')}${prefix}/core-bff-v2/`,
      networkUrl: webappOrigin,
      webappUrl: webappOrigin,
      fusionAuthApiUrl: origin,
      fusionAuthClientId: uuid(1),
      webFusionAuthClientId: uuid(2),
      getstreamApiKey: `localchat00${digit}`,
      oneSignalAppId: uuid(3, isProduction ? 0 : 1),
      recaptchaSiteKey: `local_captcha_${digit}`.padEnd(40, '0'),
      recaptchaBaseUrl: isProduction ? webappOrigin : `${webappOrigin}/`,
      segmentAnalyticsApiKey: (isProduction ? 'localproduction' : 'localdevelopment').padEnd(32, '0'),
      offlineUrl: `${webappOrigin}${isProduction ? '' : '/development'}/offline`,
      supportAdminBaseUrl: origin,
    };
  };
  return {
    environments: {
      production: environment('', 0),
      development: environment('/development', 1),
      demo: environment('/demo', 2),
      partner: environment('/partner', 3),
    },
    shared: {
      errorTypeBaseUrl: ErrorTypeBaseUrl,
      supportUrlOrigin: origin,
      publicSiteUrl: origin,
      demoAudioUrl: `${origin}/demo-audio.mp3`,
      castLogoUrl: `${origin}/cast-logo.png`,
      logLogglyUrl: `${origin}/logs`,
      logLogglyApiKey: '00000000-0000-4000-8000-000000000040',
      logLogglyUserSearchBaseUrl: `${origin}/search#terms=&source_group=&filter=json.serviceKey;TAVRO.MobileApp&filter=json.userId;`,
      crashReportsApiKey: 'abcdef'.padEnd(32, '0'),
      crashReportsNotifyUrl: `${origin}/crashes/notify`,
      crashReportsSessionsUrl: `${origin}/crashes/sessions`,
      analyticsEventsUrl: `${origin}/analytics/batch`,
      analyticsSettingsUrl: `${origin}/analytics/settings`,
      chatApiUrl: `${origin}/chat`,
      browserPushUrl: `${origin}/push`,
      updatesUrl: `${origin}/updates`,
      updatesDashboardBaseUrl: `${origin}/dashboard`,
    },
  };
}
