import { getLocales } from 'expo-localization';

/** The language code that the user put first in the device's settings, as the device writes it. */
export function firstDeviceLanguage() {
  try {
    return getLocales()[0]?.languageCode || 'en';
  } catch {
    return 'en';
  }
}
