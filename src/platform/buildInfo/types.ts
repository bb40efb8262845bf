/**
 * Describes what a build knows about itself and the services it talks to. A `Deployment` holds one
 * set of values for each environment and one set shared by them all, and `BuildInfo` carries it
 * together with facts about the build.
 */
export type EnvironmentValues = Record<
  | 'apiUrl'
  | 'wsUrl'
  | 'networkUrl'
  | 'webappUrl'
  | 'fusionAuthApiUrl'
  | 'fusionAuthClientId'
  | 'webFusionAuthClientId'
  | 'getstreamApiKey'
  | 'oneSignalAppId'
  | 'recaptchaSiteKey'
  | 'recaptchaBaseUrl'
  | 'segmentAnalyticsApiKey'
  | 'offlineUrl'
  | 'supportAdminBaseUrl',
  string
>;

/** The addresses and keys of the online service. They come with the build; none stands in the source. */
export type Deployment = {
  /**
   * A `Record` over a union requires each of its keys, so a new environment value has to be given
   * for all four.
   */
  environments: Record<'production' | 'development' | 'demo' | 'partner', EnvironmentValues>;
  shared: Record<
    | 'errorTypeBaseUrl'
    | 'supportUrlOrigin'
    | 'publicSiteUrl'
    | 'demoAudioUrl'
    | 'castLogoUrl'
    | 'logLogglyUrl'
    | 'logLogglyApiKey'
    | 'logLogglyUserSearchBaseUrl'
    | 'crashReportsApiKey'
    | 'crashReportsNotifyUrl'
    | 'crashReportsSessionsUrl'
    | 'analyticsEventsUrl'
    | 'analyticsSettingsUrl'
    | 'chatApiUrl'
    | 'browserPushUrl'
    | 'updatesUrl'
    | 'updatesDashboardBaseUrl',
    string
  >;
};

export type BuildInfo = {
  deployment: Deployment;
  /**
   * Taken from `__DEV__`, not from the manifest's `extra`.
   */
  isDevBuild: boolean;
  version?: string;
  isLocalBuild?: boolean;
  buildCommitHash?: string;
  buildUpdateSource?: string;
  androidPackage?: string;
  localBffIp?: string;
  localWebAppIp?: string;
};
