/*
 * Turns the untyped fields of a form into checked changes to a business, for the registration and
 * for later edits. A reader returns either the change or a refusal that names the fields at fault,
 * and leaves saving the business to its caller. Reading is not free of effects, though: pictures
 * are kept and new ids are taken from the state on the way.
 */
import { cities } from '../../data/places';
import type { Business, Photo, Place, WorkSample } from '../../directory/business';
import { keepFile, pictureAddress } from '../../files/uploads';
import { isRecord, refuseFields, type Reply, wholeNumber } from '../../protocol';
import type { Texts } from '../../records';
import type { State } from '../../state';

type Form = Record<string, unknown>;
/** What a form changes, or why it is refused. */
export type Read<Change> = { change: Change } | { refusal: Reply };

/**
 * '0750' passes. '+964 750' fails for its plus and its space, and an empty text fails because at
 * least one digit is needed.
 */
const DIGITS = /^\d+$/;
/**
 * The field of the business on the left, its name in the form on the right.
 */
const OPTIONAL = {
  secondPhone: 'phone',
  website: 'website',
  telegram: 'telegram',
  instagram: 'instagram',
  whatsapp: 'whatsapp',
  menuLink: 'menu_link',
} as const;

/** The first step, which the editor has too. What is left out is cleared, but for the banner. */
export function readInformation(
  form: Form,
  state: State,
  before?: Business,
): Read<Partial<Business> & Pick<Business, 'name' | 'about' | 'phone'>> {
  const name = textOf(form.name);
  const about = textOf(form.description);
  const phone = textOf(form.mobile);
  // Without a banner in the form this yields nothing, which is an error only if the field was
  // sent.
  const banner = keepFile(state, form.banner, 'image');
  // Spreading `false` adds nothing, so the object holds just the errors that occurred and the
  // owner sees them together.
  const errors = {
    ...(!name && { name: 'The name is missing.' }),
    ...(!DIGITS.test(phone) && { mobile: 'The phone number has to be digits.' }),
    ...(!about && { description: 'The description is missing.' }),
    ...(form.banner !== undefined && !banner && { banner: 'The banner has to be a picture.' }),
  };
  if (Object.keys(errors).length > 0) return { refusal: refuseFields(errors) };
  // A field that is missing from the form becomes an empty text, which overwrites the stored one.
  const others = Object.entries(OPTIONAL).map(([field, sent]) => [field, textOf(form[sent])]);
  // The banner is added only if there is a new one: a key with undefined would clear the stored
  // banner.
  return {
    change: {
      ...Object.fromEntries(others),
      name: inOwnWords(name, before?.name),
      about: inOwnWords(about, before?.about),
      phone,
      takesBookings: form.enable_booking === '1',
      ...(banner && { banner }),
    },
  };
}

export function readAddress(form: Form): Read<{ cityId: number; place: Place }> {
  const city = cities.find(({ id }) => id === wholeNumber(form.city));
  const address = textOf(form.address);
  // `Number('')` would be 0 and pass as a position, so an empty text is turned into NaN first. The
  // text '0' is truthy and stays a valid 0.
  const [lat, lon] = [Number(form.lat || NaN), Number(form.lon || NaN)];
  // The two errors about the city exclude each other. The position is tested as "not within the
  // range" because NaN fails every comparison and is caught that way.
  const errors = {
    ...(!wholeNumber(form.province) && { province: 'The province is missing.' }),
    ...(!city && { city: 'The city is missing.' }),
    ...(city &&
      city.province.id !== wholeNumber(form.province) && {
        city: 'The city is not in this province.',
      }),
    ...(!address && { address: 'The address is missing.' }),
    ...(!(Math.abs(lat) <= 90 && Math.abs(lon) <= 180) && { lat: 'The position is not valid.' }),
  };
  // A missing city is among the errors already; testing it again tells the compiler that it is
  // defined below.
  if (!city || Object.keys(errors).length > 0) return { refusal: refuseFields(errors) };
  const inMap = isRecord(form.map_address_translations) ? form.map_address_translations : {};
  // Looks in the nested translations, then in the field of the language, then in the plain one. If
  // only `map_address` is sent, as 'Duhok', it serves for the three languages.
  const mapName = (language: keyof Texts) =>
    textOf(inMap[language]) || textOf(form[`map_address_${language}`]) || textOf(form.map_address);
  const place: Place = { lat, lon, address: inOwnWords(address) };
  // Without an English or plain name the map fields are left out altogether, which lets an address
  // edit at the same point keep the earlier ones.
  if (mapName('en')) {
    place.mapAddress = { en: mapName('en'), ar: mapName('ar'), ckb: mapName('ckb') };
    place.detectedAddress = textOf(form.detected_address) || mapName('en');
  }
  return { change: { cityId: city.id, place } };
}

/** A sent list replaces the stored one; a picture is a file, or the path of one that stays. */
export function readPhotos(rows: unknown, file: string, before: Photo[], state: State) {
  return readPictures(rows, file, before, state, ({ name }) => ({ name: textOf(name) }));
}

export function readWorkSamples(rows: unknown, before: WorkSample[], state: State) {
  return readPictures(rows, 'image', before, state, readCaption);
}

export const readCaption = ({ title, des }: Form) => ({
  title: inOwnWords(textOf(title)),
  about: inOwnWords(textOf(des)),
});

function readPictures<Texts extends object>(
  sent: unknown,
  field: string,
  before: { id: number; picture: string }[],
  state: State,
  readTexts: (row: Form) => Texts,
): Read<(Texts & { id: number; picture: string })[]> {
  // Anything that isn't a list counts as an empty one and so clears what was stored.
  const rows = Array.isArray(sent) ? sent.filter(isRecord) : [];
  const read = rows.map((row) => {
    // The client sends back the address it was shown, so the stored path is turned into an address
    // before the two are compared. A match keeps its id and picture; other values have to be
    // files, which get a new id.
    const kept = before.find(({ picture }) => pictureAddress('banner', picture) === row[field]);
    const picture = kept?.picture ?? keepFile(state, row[field], 'image');
    return picture ? { id: kept?.id ?? state.nextId++, picture, ...readTexts(row) } : undefined;
  });
  const change = read.flatMap((row) => row ?? []);
  // Rows without a picture were dropped above, so a shorter list means that at least one failed,
  // and then the whole list is refused.
  return change.length === rows.length
    ? { change }
    : { refusal: refuseFields({ [field]: 'Each entry needs a picture.' }) };
}

/**
 * ' 200 ' and 200 both give '200'. Null, lists, objects and files give an empty text, which the
 * readers treat as missing.
 */
export const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

/** Owners write in one language. As long as they leave a text alone, its translations stay. */
export const inOwnWords = (text: string, before?: Texts): Texts =>
  before && Object.values(before).includes(text) ? before : { en: text, ar: text, ckb: text };
