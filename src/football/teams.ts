import { countryFlag } from '@/i18n/countryFlag';

const ENGLAND = '\u{1F3F4}';

/** From the names that the server uses, in small letters, to the letters of the country. */
const COUNTRIES = `argentina AR, france FR, brazil BR, germany DE, spain ES, portugal PT, england ENG,
  italy IT, netherlands NL, holland NL, uruguay UY, belgium BE, croatia HR, morocco MA, japan JP,
  korea KR, south korea KR, usa US, united states US, mexico MX, canada CA, australia AU, qatar QA,
  saudi arabia SA, saudi SA, iraq IQ, iran IR, turkey TR, egypt EG, tunisia TN, algeria DZ,
  senegal SN, ghana GH, nigeria NG, cameroon CM, switzerland CH, denmark DK, sweden SE, norway NO,
  poland PL, serbia RS`;

export const TEAM_FLAGS = new Map(
  COUNTRIES.split(/,\s+/).map((row) => {
    const [, name, letters] = /^(.+) ([A-Z]+)$/.exec(row)!;
    return [name!, letters === 'ENG' ? ENGLAND : countryFlag(letters!)];
  }),
);

/** The flag of a team whose name, or a part of it in whole words, is known: "Korea Republic". */
export function teamFlag(team: string) {
  const name = normalizeTeamName(team);
  if (!name) return '';
  const known = TEAM_FLAGS.get(name);
  if (known) return known;
  const row = [...TEAM_FLAGS].find(([other]) => holds(name, other) || holds(other, name));
  return row?.[1] ?? '';
}

const holds = (words: string, others: string) => ` ${words} `.includes(` ${others} `);

export const normalizeTeamName = (team: string) =>
  team
    .toLowerCase()
    .replace(/[^a-z]+/g, ' ')
    .trim();

/** The first letters of a name's first two words, in place of a flag. */
export function teamInitials(team: string, fallback: string) {
  const words = team.split(/\s+/).filter(Boolean);
  const initials = words.slice(0, 2).map((word) => [...word][0]!.toUpperCase());
  return initials.join('') || fallback;
}
