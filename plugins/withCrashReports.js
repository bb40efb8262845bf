const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const withLineAtStart = require('./withLineAtStart');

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
  return withLineAtStart(withValues, 'com.bugsnag.android.Bugsnag.start(this)');
};
