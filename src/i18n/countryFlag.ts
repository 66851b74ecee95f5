const REGIONAL_A = 0x1f1e6;

/** A country's flag is written with its two letters from the block of regional indicators. */
export const countryFlag = (letters: string) =>
  String.fromCodePoint(...[...letters].map((letter) => REGIONAL_A + letter.charCodeAt(0) - 65));
