/** The server calls Kurdish "ckb", the app "ku". */
export const toMenuLanguage = (lang: string) => (lang === 'ckb' ? 'ku' : lang);

/** What a table has for a language; English for those that it lacks. */
export const textsIn = <T>(table: { en: T; [language: string]: T }, lang: string): T =>
  table[toMenuLanguage(lang)] ?? table.en;
