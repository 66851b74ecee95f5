const { getDefaultConfig } = require('expo/metro-config');

// A release sends passwords and tokens to this host.
const { NODE_ENV, EXPO_PUBLIC_API_HOST: apiHost } = process.env;
if (NODE_ENV === 'production' && apiHost && !apiHost.startsWith('https://')) {
  throw new Error('EXPO_PUBLIC_API_HOST must begin with https:// in a release build.');
}

const config = getDefaultConfig(__dirname);

// Compiled files are kept for later builds, and the settings' values are written into them.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// A module runs when something first uses it, not when the app starts. The React compiler would turn
// on live bindings, which run most modules at the start.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = '0';
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// Written as escapes, the Arabic and Kurdish texts would take more than twice the room.
config.transformer.minifierConfig.output.ascii_only = false;

module.exports = config;
