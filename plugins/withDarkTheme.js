const withLineAtStart = require('./withLineAtStart');

const Delegate = 'androidx.appcompat.app.AppCompatDelegate';

/** On a phone in light mode the navigation bar, alerts and the cast dialog would be white. */
module.exports = (config) =>
  withLineAtStart(config, `${Delegate}.setDefaultNightMode(${Delegate}.MODE_NIGHT_YES)`);
