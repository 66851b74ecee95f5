const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');

const config = getDefaultConfig(__dirname);
config.watchFolders = [path.resolve(__dirname, '../..')];
// As in the app itself, so that only what the app adds makes a difference.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = '0';
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
