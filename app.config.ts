import type { ExpoConfig } from 'expo/config';
import { withAndroidStyles, withAppBuildGradle, withMainApplication } from 'expo/config-plugins';

import { version } from './package.json';

const PURPLE = '#6252A3';

/** They are there as soon as the app is. Loaded by its script, they would hold up the first words. */
const FONTS = [
  './src/assets/fonts/YekanBakh-Light.ttf',
  './src/assets/fonts/YekanBakh-Regular.ttf',
  './src/assets/fonts/YekanBakh-SemiBold.ttf',
  './src/assets/fonts/YekanBakh-Bold.ttf',
  './src/assets/fonts/RudawBold.ttf',
  './node_modules/@expo-google-fonts/poppins/300Light/Poppins_300Light.ttf',
  './node_modules/@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf',
  './node_modules/@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf',
  './node_modules/@expo-google-fonts/poppins/600SemiBold/Poppins_600SemiBold.ttf',
  './node_modules/@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf',
];

/** 1.2.3 is 10203. Stores take an update only with a higher one. */
const versionCode = version.split('.').reduce((code, part) => code * 100 + Number(part), 0);

const config: ExpoConfig = {
  name: 'Ziruzi',
  slug: 'ziruzi',
  version,
  primaryColor: PURPLE,
  orientation: 'default',
  icon: './src/assets/brand/icon.png',
  platforms: ['android', 'web'],
  android: {
    package: 'com.ziruzi.app',
    versionCode,
    // Without it, the device can't ask for a push token.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    adaptiveIcon: {
      foregroundImage: './src/assets/brand/adaptive-icon.png',
      backgroundColor: PURPLE,
    },
    // The project template asks for these; the app has no use for them.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/brand/favicon.png' },
  plugins: [
    // It records what is said to the assistant, and plays nothing while the app is in the background.
    ['expo-audio', { enableBackgroundPlayback: false }],
    ['expo-font', { android: { fonts: FONTS } }],
    'expo-image',
    // Photos are picked, never taken.
    ['expo-image-picker', { cameraPermission: false }],
    // Its language decides how the app runs, and never the device's.
    ['expo-localization', { supportsRTL: false }],
    // Customers are asked for the position while the app is in use. Drivers on shift share theirs
    // also while it is closed; the phone shows a notice meanwhile.
    [
      'expo-location',
      { isAndroidBackgroundLocationEnabled: true, isAndroidForegroundServiceEnabled: true },
    ],
    // Its rules keep the key-value store out of backups as well, where a driver's positions wait.
    'expo-secure-store',
    [
      'expo-splash-screen',
      { image: './src/assets/brand/splash.png', imageWidth: 180, backgroundColor: PURPLE },
    ],
    'expo-video',
    ['expo-notifications', { icon: './src/assets/brand/notification-icon.png', color: PURPLE }],
  ],
  experiments: { reactCompiler: true },
  extra: { eas: { projectId: process.env.EXPO_PUBLIC_PUSH_PROJECT_ID } },
};

/**
 * Dialogs, cursors and selected words are drawn by the phone. They are as light as the app, also on a
 * phone that is set to dark colours, and in the app's own colour.
 */
const withLightLook = withAndroidStyles(config, (change) => {
  const theme = change.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
  if (!theme) throw new Error('The project template has no AppTheme.');
  theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
  theme.item.push(
    { $: { name: 'colorAccent' }, _: PURPLE },
    // Some makers' phones would turn the colours of a light app round.
    { $: { name: 'android:forceDarkAllowed', 'tools:targetApi': '29' }, _: 'false' },
  );
  return change;
});

const CREATED = 'override fun onCreate() {\n    super.onCreate()\n';
const LIGHT = `androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO)`;

/**
 * On a phone that is set to dark, the strip behind its three buttons would be dark too. React Native
 * asks each window whether it is (`WindowUtil.kt`), so they have to know better before the first one.
 */
const withLightWindows = withMainApplication(withLightLook, (change) => {
  const light = change.modResults.contents.replace(CREATED, `${CREATED}    ${LIGHT}\n`);
  if (!light.includes(LIGHT)) throw new Error('The project template starts in another way.');
  change.modResults.contents = light;
  return change;
});

/**
 * The project template signs releases with the key of development, which everybody has: with it, anybody
 * could put another app in the place of this one. Without a key of its own, a release isn't built.
 */
const RELEASE_KEY = `
        release {
            storeFile file(System.getenv('RELEASE_KEYSTORE') ?: 'RELEASE_KEYSTORE is not set')
            storePassword System.getenv('RELEASE_KEYSTORE_PASSWORD') ?: ''
            keyAlias System.getenv('RELEASE_KEY_ALIAS') ?: ''
            keyPassword System.getenv('RELEASE_KEYSTORE_PASSWORD') ?: ''
        }`;

export default withAppBuildGradle(withLightWindows, (change) => {
  const signed = change.modResults.contents.replace(
    /(signingConfigs \{)(.*\n {8}release \{.*?signingConfigs\.)debug/s,
    `$1${RELEASE_KEY}$2release`,
  );
  if (!signed.includes(RELEASE_KEY)) throw new Error('The project template signs in another way.');
  change.modResults.contents = signed;
  return change;
});
