const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The gesture library still carries its former browser implementation, which nothing switches on.
config.resolver.resolveRequest = (context, name, platform) =>
  name.includes('/web_hammer/') ? { type: 'empty' } : context.resolveRequest(context, name, platform);

module.exports = config;
