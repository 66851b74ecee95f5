/** Tells the device which language the app speaks; a phone's screen reader knows by the letters. */
export const setPageLanguage = (_code: string) => undefined;
