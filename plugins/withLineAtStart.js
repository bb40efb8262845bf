const { withMainApplication } = require('expo/config-plugins');

/** Has the native application run a line of Kotlin as it is created, before any screen or script. */
module.exports = (config, line) =>
  withMainApplication(config, (mod) => {
    const source = mod.modResults;
    if (source.contents.includes(line)) return mod;
    if (!source.contents.includes('super.onCreate()'))
      throw new Error('MainApplication has no onCreate to extend.');
    source.contents = source.contents.replace('super.onCreate()', `$&\n    ${line}`);
    return mod;
  });
