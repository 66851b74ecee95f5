/*
 * Holds the provinces with their cities as a nested table, and derives from it a flat list in
 * which every city also knows its province. The small builders `text` and `city` keep the table
 * short, and the exported ids let other modules point to the larger cities without repeating
 * numbers. Everything is built once, when the module loads, and shared by whoever imports it.
 */
import type { City, Province, Texts } from '../records';

/**
 * The order is English, Arabic, Central Kurdish. All three are plain strings, so the compiler does
 * not notice when two of them are swapped.
 */
const text = (en: string, ar: string, ckb: string): Texts => ({ en, ar, ckb });

/**
 * Latitude comes before longitude, and the compiler can't tell them apart. In this table latitudes
 * lie between 30 and 38 and longitudes between 42 and 48, which makes a swapped pair easy to spot.
 */
const city = (id: number, slug: string, name: Texts, lat: number, lon: number): City => ({
  id,
  slug,
  name,
  lat,
  lon,
});

/**
 * City ids are the province's id followed by one digit for the place in its list: province 1 has
 * 11, 12 and 13, province 17 has 171. That leaves room for nine cities in a province. Some of
 * these numbers, such as 101, are business ids elsewhere, so the two kinds must not be mixed.
 */
export const ERBIL = 11;
export const SULAYMANIYAH = 21;
export const DUHOK = 31;
export const BAGHDAD = 41;
export const BASRA = 51;
export const KIRKUK = 61;
export const MOSUL = 71;
export const NAJAF = 81;

/**
 * A new city belongs in the list of its province; `cities` below picks it up from there without
 * further changes.
 */
export const provinces: Province[] = [
  {
    id: 1,
    name: text('Erbil', 'أربيل', 'هەولێر'),
    cities: [
      city(ERBIL, 'erbil', text('Erbil', 'أربيل', 'هەولێر'), 36.1911, 44.0092),
      city(12, 'soran', text('Soran', 'سوران', 'سۆران'), 36.6531, 44.5442),
      city(13, 'koya', text('Koya', 'كويه', 'کۆیە'), 36.0828, 44.6289),
    ],
  },
  {
    id: 2,
    name: text('Sulaymaniyah', 'السليمانية', 'سلێمانی'),
    cities: [
      city(
        SULAYMANIYAH,
        'sulaymaniyah',
        text('Sulaymaniyah', 'السليمانية', 'سلێمانی'),
        35.5613,
        45.4329,
      ),
      city(22, 'ranya', text('Ranya', 'رانية', 'ڕانیە'), 36.2556, 44.8831),
    ],
  },
  {
    id: 3,
    name: text('Duhok', 'دهوك', 'دهۆک'),
    cities: [
      city(DUHOK, 'duhok', text('Duhok', 'دهوك', 'دهۆک'), 36.8669, 42.9884),
      city(32, 'zakho', text('Zakho', 'زاخو', 'زاخۆ'), 37.1436, 42.6819),
    ],
  },
  {
    id: 4,
    name: text('Baghdad', 'بغداد', 'بەغدا'),
    cities: [
      city(BAGHDAD, 'baghdad', text('Baghdad', 'بغداد', 'بەغدا'), 33.3152, 44.3661),
      city(42, 'al-mahmudiyah', text('Al-Mahmudiyah', 'المحمودية', 'مەحموودییە'), 33.0667, 44.35),
    ],
  },
  {
    id: 5,
    name: text('Basra', 'البصرة', 'بەسرە'),
    cities: [
      city(BASRA, 'basra', text('Basra', 'البصرة', 'بەسرە'), 30.5081, 47.7835),
      city(52, 'al-zubayr', text('Al-Zubayr', 'الزبير', 'زوبێر'), 30.3892, 47.7081),
    ],
  },
  {
    id: 6,
    name: text('Kirkuk', 'كركوك', 'کەرکووک'),
    cities: [city(KIRKUK, 'kirkuk', text('Kirkuk', 'كركوك', 'کەرکووک'), 35.4681, 44.3922)],
  },
  {
    id: 7,
    name: text('Nineveh', 'نينوى', 'نەینەوا'),
    cities: [city(MOSUL, 'mosul', text('Mosul', 'الموصل', 'مووسڵ'), 36.345, 43.1575)],
  },
  {
    id: 8,
    name: text('Najaf', 'النجف', 'نەجەف'),
    cities: [city(NAJAF, 'najaf', text('Najaf', 'النجف', 'نەجەف'), 32.0259, 44.3462)],
  },
  {
    id: 9,
    name: text('Karbala', 'كربلاء', 'کەربەلا'),
    cities: [city(91, 'karbala', text('Karbala', 'كربلاء', 'کەربەلا'), 32.616, 44.0249)],
  },
  {
    id: 10,
    name: text('Babil', 'بابل', 'بابل'),
    cities: [city(101, 'hillah', text('Hillah', 'الحلة', 'حیللە'), 32.4722, 44.4217)],
  },
  {
    id: 11,
    name: text('Anbar', 'الأنبار', 'ئەنبار'),
    cities: [
      city(111, 'ramadi', text('Ramadi', 'الرمادي', 'ڕومادی'), 33.4258, 43.2994),
      city(112, 'fallujah', text('Fallujah', 'الفلوجة', 'فەللووجە'), 33.3538, 43.7794),
    ],
  },
  {
    id: 12,
    name: text('Diyala', 'ديالى', 'دیالە'),
    cities: [
      city(121, 'baqubah', text('Baqubah', 'بعقوبة', 'بەعقووبە'), 33.7466, 44.6437),
      city(122, 'khanaqin', text('Khanaqin', 'خانقين', 'خانەقین'), 34.3484, 45.3906),
    ],
  },
  {
    id: 13,
    name: text('Halabja', 'حلبجة', 'هەڵەبجە'),
    cities: [city(131, 'halabja', text('Halabja', 'حلبجة', 'هەڵەبجە'), 35.1778, 45.9861)],
  },
  {
    id: 14,
    name: text('Dhi Qar', 'ذي قار', 'زیقار'),
    cities: [city(141, 'nasiriyah', text('Nasiriyah', 'الناصرية', 'ناسرییە'), 31.0579, 46.2573)],
  },
  {
    id: 15,
    name: text('Maysan', 'ميسان', 'مەیسان'),
    cities: [city(151, 'amarah', text('Amarah', 'العمارة', 'عەمارە'), 31.8356, 47.1448)],
  },
  {
    id: 16,
    name: text('Wasit', 'واسط', 'واست'),
    cities: [city(161, 'kut', text('Kut', 'الكوت', 'کووت'), 32.5128, 45.8182)],
  },
  {
    id: 17,
    name: text('Saladin', 'صلاح الدين', 'سەڵاحەدین'),
    cities: [city(171, 'tikrit', text('Tikrit', 'تكريت', 'تکریت'), 34.6071, 43.6782)],
  },
];

/**
 * Each entry is a copy with `province` added, so the cities inside `provinces` stay without a
 * reference back. That keeps the data free of cycles, and it can be turned into JSON. The copy is
 * shallow: `name` and `province` are the same objects as in the table.
 */
export const cities = provinces.flatMap((province) =>
  province.cities.map((one) => ({ ...one, province })),
);
