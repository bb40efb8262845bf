const { AndroidConfig, withAndroidManifest, withMainApplication } = require('expo/config-plugins');

const Start = 'com.bugsnag.android.Bugsnag.start(this)';

/** The crash reporter's native side must run before any script, and reads its settings from the manifest. */
module.exports = (config, { crashReportsApiKey, crashReportsNotifyUrl, crashReportsSessionsUrl }) => {
  const values = {
    API_KEY: crashReportsApiKey,
    ENDPOINT_NOTIFY: crashReportsNotifyUrl,
    ENDPOINT_SESSIONS: crashReportsSessionsUrl,
  };
  const withValues = withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    for (const [name, value] of Object.entries(values)) {
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(
        application,
        `com.bugsnag.android.${name}`,
        value,
      );
    }
    return mod;
  });
  return withMainApplication(withValues, (mod) => {
    const source = mod.modResults;
    if (source.contents.includes(Start)) return mod;
    if (!source.contents.includes('super.onCreate()'))
      throw new Error('MainApplication has no onCreate to extend.');
    source.contents = source.contents.replace('super.onCreate()', `$&\n    ${Start}`);
    return mod;
  });
};
