/*
 * Holds the saved addresses of the sample people, one list for each person, built on two small
 * helpers that fill in the shared fields. Ids run from 301 to 307 across all the lists and stay
 * below the 401 from which createState counts on. Every list has exactly one default address, its
 * first.
 */
import type { Address } from '../records';
import { BAGHDAD, ERBIL } from './places';

/**
 * Marks the address as the default, so use it once in a list and `other` for the rest.
 */
const home = (id: number, label: string, mobile: string) => ({
  id,
  label,
  mobile,
  isDefault: true,
});
/**
 * `isDefault` has to come after the spread, or the `true` from `home` would win.
 */
const other = (id: number, label: string, mobile: string) => ({
  ...home(id, label, mobile),
  isDefault: false,
});

/** Where the sample people live and work; the newcomer has yet to say. */
export const avinsAddresses: Address[] = [
  {
    ...home(301, 'ماڵ', '+9647500000002'),
    cityId: ERBIL,
    detected: 'شەقامی گوڵان، بەختیاری، هەولێر، عێراق',
    details:
      'Street Name: گوڵان\nStreet No: 12\nFlat No: 3\nLandmark: بەرامبەر نانەواخانەی ئارام\nType: ماڵ',
    lat: 36.1989,
    lon: 43.9915,
  },
  {
    ...other(302, 'کار', '+9647500000002'),
    cityId: ERBIL,
    detected: 'شەقامی شەست مەتری، ئیسکان، هەولێر، عێراق',
    details: 'Street Name: شەست مەتری\nFloor: 4\nLandmark: سەرووی بانک\nType: کار',
    lat: 36.1826,
    lon: 44.0131,
  },
];

/**
 * The third address shows a label of the person's own: `details` then has the general type in its
 * Type line and repeats the label in a Nickname line.
 */
export const husseinsAddresses: Address[] = [
  {
    ...home(303, 'المنزل', '+9647500000003'),
    cityId: BAGHDAD,
    detected: 'شارع الكورنيش، الكرادة، بغداد، العراق',
    details: 'Street Name: الكرادة داخل\nStreet No: 62\nLandmark: قرب صيدلية النور\nType: المنزل',
    lat: 33.3021,
    lon: 44.4274,
  },
  {
    ...other(304, 'العمل', '+9647500000003'),
    cityId: BAGHDAD,
    detected: 'شارع 14 رمضان، المنصور، بغداد، العراق',
    details: 'Street Name: 14 رمضان\nFloor: 2\nType: العمل',
    lat: 33.3142,
    lon: 44.3478,
  },
  {
    ...other(305, 'بيت الوالدة', '+9647500000003'),
    cityId: BAGHDAD,
    detected: 'الأعظمية، بغداد، العراق',
    details: 'Landmark: خلف جامع الإمام\nType: أخرى\nNickname: بيت الوالدة',
    lat: 33.3676,
    lon: 44.3702,
  },
];

export const soransAddresses: Address[] = [
  {
    ...home(306, 'ماڵ', '+9647500000004'),
    cityId: ERBIL,
    detected: 'برایەتی، هەولێر، عێراق',
    details: 'Street No: 7\nLandmark: تەنیشت قوتابخانەی هێمن\nType: ماڵ',
    lat: 36.2065,
    lon: 44.0207,
  },
];

export const rebwarsAddresses: Address[] = [
  {
    ...home(307, 'Home', '+9647500000005'),
    cityId: ERBIL,
    detected: 'Azadi, Erbil, Iraq',
    details: 'Street No: 31\nType: Home',
    lat: 36.1787,
    lon: 44.0291,
  },
];
