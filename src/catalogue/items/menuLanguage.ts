/** The server calls Kurdish "ckb", the app "ku". */
export const toMenuLanguage = (lang: string) => (lang === 'ckb' ? 'ku' : lang);
