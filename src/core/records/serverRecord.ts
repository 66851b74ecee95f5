export type ServerRecord = Record<string, unknown>;

/** Ids come as numbers or as their texts. */
export type Id = string | number;

/** Amounts come as numbers or as their texts. */
export type Amount = string | number | null;

/** A text for each language: "en", "ar" and "ckb". */
export type Translations = Record<string, string | null | undefined>;
