/** As the server sent it. Readers make typed records of it, such as `readOrder`. */
export type ServerRecord = Record<string, unknown>;

/**
 * A typed record that still holds what it was read from. Lists have thousands of some, so what takes
 * long to read is looked up in the source when it is first needed: by readers, and nobody else.
 */
export interface ReadRecord {
  source: unknown;
}

/** Ids come as numbers or as their texts. */
export type Id = string | number;

/** A text for each language: "en", "ar" and "ckb". */
export type Translations = Record<string, string | null | undefined>;
