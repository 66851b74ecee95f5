/*
 * Finds names for positions and positions for names, from fixed lists of cities and
 * neighbourhoods. `placeAt` resolves a point to a `Place`, while a search filters `searchable`,
 * which is built once when the module loads. Both ways end in `describePlace`, so a hit and its
 * position are described alike.
 */
import { type Neighbourhood, neighbourhoods, streetNames } from '../data/neighbourhoods';
import { cities } from '../data/places';
import { createSearch } from '../menus/search';
import { type ApiRequest, ok, refuse, type Reply } from '../protocol';
import type { Language, Texts } from '../records';
import { chanceAt, distance, type Position, toPlan } from './streets';

const COUNTRY: Texts = { en: 'Iraq', ar: 'العراق', ckb: 'عێراق' };
/**
 * Functions, because the word for governorate follows the name in English but precedes it in
 * Arabic and Kurdish.
 */
const GOVERNORATE: Record<Language, (name: string) => string> = {
  en: (name) => `${name} Governorate`,
  ar: (name) => `محافظة ${name}`,
  ckb: (name) => `پارێزگای ${name}`,
};
/** How far from its middle a city reaches, in kilometres. */
const CITY_RADIUS = 14;
/**
 * Both in kilometres, like the radius above. A point 20 km from the nearest city gets only the
 * city's name; one 200 km away gets none.
 */
const NEIGHBOURHOOD_RADIUS = 4;
const COUNTRY_RADIUS = 160;

type Query = Pick<ApiRequest, 'query'>;
type City = (typeof cities)[number];

/** Answers as the geocoder of the open map does: what a point is called, and where a name is. */
export function answerGeocoder(path: string, { query }: Query): Reply {
  if (path === '/reverse') return nameOf(query);
  return path === '/search' ? findByName(query) : refuse(404, 'There is nothing at this address.');
}

function nameOf(query: URLSearchParams): Reply {
  const position = { lat: Number(query.get('lat')), lon: Number(query.get('lon')) };
  // A missing `lat` would turn into the number 0, so its presence is checked in the query itself.
  const place = query.get('lat') ? placeAt(position) : undefined;
  return ok(
    place ? describePlace(position, place, languageOf(query)) : { error: 'Unable to geocode' },
  );
}

/** What a point is called: the street with its neighbourhood, and the whole name. */
export function namePoint(position: Position): { street: Texts; whole: Texts } | undefined {
  const place = placeAt(position);
  if (!place) return undefined;
  const inAll = (name: (language: Language) => string): Texts => ({
    en: name('en'),
    ar: name('ar'),
    ckb: name('ckb'),
  });
  // Outside the city radius there is neither road nor neighbourhood, so `street` falls back to the
  // city's name.
  const { road, neighbourhood, city } = place;
  return {
    street: inAll((language) =>
      joinNames([(road ?? city.name)[language], neighbourhood?.[language]], language),
    ),
    whole: inAll((language) => describePlace(position, place, language).display_name),
  };
}

function placeAt(position: Position): Place | undefined {
  const city = nearest(cities, position);
  if (!city || distance(city, position) > COUNTRY_RADIUS) return undefined;
  const isInCity = distance(city, position) < CITY_RADIUS;
  const around = isInCity && nearest(neighbourhoodsOf(city), position);
  const neighbourhood =
    around && distance(around, position) < NEIGHBOURHOOD_RADIUS ? around.name : undefined;
  const road = isInCity ? streetAt(position) : undefined;
  return { road, neighbourhood, city };
}

function findByName(query: URLSearchParams): Reply {
  const question = query.get('q') ?? '';
  // Commas become spaces because the searchable names are joined by spaces.
  const isFound = createSearch(question.replace(/[,،]/g, ' '));
  const language = languageOf(query);
  // What is called like that comes before what lies in it.
  const isCalledSo = createSearch(question.split(/[,،]/)[0]!);
  // Lower comes first. For "Erbil", the city ranks 16 by the length of "Erbil Erbil Iraq", while
  // Ankawa, matched only through its surroundings, ranks 1000 + 17.
  const rank = ({ own, name }: (typeof searchable)[number]) =>
    (isCalledSo({ name: own }) ? 0 : 1000) + name.en.length;
  const hits = question.trim()
    ? searchable.filter(isFound).sort((one, other) => rank(one) - rank(other))
    : [];
  // A limit that is missing, 0 or not a number becomes 10.
  return ok(
    hits
      .slice(0, Number(query.get('limit')) || 10)
      .map(({ position, place }) => describePlace(position, place, language)),
  );
}

interface Place {
  road?: Texts;
  neighbourhood?: Texts;
  city: City;
}

/** A name holds those of everything around it, so "Ankawa, Erbil" is found too. */
const searchable = cities.flatMap((city) => [
  {
    own: city.name,
    name: joined(city.name, city.province.name, COUNTRY),
    position: city as Position,
    place: { city } as Place,
  },
  ...neighbourhoodsOf(city).map((one) => ({
    own: one.name,
    name: joined(one.name, city.name, COUNTRY),
    position: one as Position,
    place: { neighbourhood: one.name, city } as Place,
  })),
]);

/**
 * `searchable` calls this while the module loads, so it has to stay a hoisted function
 * declaration; a `const` down here would not be initialised yet. The same goes for
 * `neighbourhoodsOf`.
 */
function joined(...names: Texts[]): Texts {
  const inOne = (language: Language) => names.map((name) => name[language]).join(' ');
  return { en: inOne('en'), ar: inOne('ar'), ckb: inOne('ckb') };
}

function describePlace(
  position: Position,
  { road, neighbourhood, city }: Place,
  language: Language,
) {
  // The order of these keys is the order of the parts in `display_name`, from the narrowest to the
  // widest.
  const names = {
    road: road?.[language],
    neighbourhood: neighbourhood?.[language],
    city: city.name[language],
    state: GOVERNORATE[language](city.province.name[language]),
    country: COUNTRY[language],
  };
  return {
    lat: position.lat.toFixed(7),
    lon: position.lon.toFixed(7),
    display_name: joinNames(Object.values(names), language),
    address: { ...names, country_code: 'iq' },
  };
}

const joinNames = (names: (string | undefined)[], language: Language) =>
  names.filter(Boolean).join(language === 'en' ? ', ' : '، ');

/** The nearest street that runs through a point from west to east. */
function streetAt(position: Position): Texts | undefined {
  const { x, y } = toPlan(position);
  // Rounding puts nearby points into one cell, so they share a street name: x 30 and y 4.6 fall
  // into cell 2, 5.
  const chance = chanceAt(Math.floor(x / 12), Math.round(y), 7);
  return streetNames[Math.floor(chance * streetNames.length)];
}

function neighbourhoodsOf(city: City): Neighbourhood[] {
  return neighbourhoods.filter(({ cityId }) => cityId === city.id);
}

/**
 * On equal distance the earlier place stays; an empty list gives undefined.
 */
function nearest<Place extends Position>(places: Place[], position: Position): Place | undefined {
  return places.reduce<Place | undefined>(
    (best, place) => (!best || distance(place, position) < distance(best, position) ? place : best),
    undefined,
  );
}

function languageOf(query: URLSearchParams): Language {
  // Only the beginning counts: `ar-IQ` gives Arabic, `ku` gives `ckb`, and anything else, or
  // nothing, gives English.
  const asked = query.get('accept-language') ?? '';
  if (asked.startsWith('ar')) return 'ar';
  return /^(ckb|ku)/.test(asked) ? 'ckb' : 'en';
}
