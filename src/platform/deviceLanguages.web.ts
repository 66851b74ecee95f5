/** The language code that the user put first in the browser's settings, as the browser writes it. */
export const firstDeviceLanguage = () => navigator.language.split('-')[0] || 'en';
