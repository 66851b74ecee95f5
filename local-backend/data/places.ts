import type { City, Province, Texts } from '../records';

const text = (en: string, ar: string, ckb: string): Texts => ({ en, ar, ckb });

const city = (id: number, slug: string, name: Texts, lat: number, lon: number): City => ({
  id,
  slug,
  name,
  lat,
  lon,
});

export const ERBIL = 11;
export const SULAYMANIYAH = 21;
export const DUHOK = 31;
export const BAGHDAD = 41;
export const BASRA = 51;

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
    cities: [city(61, 'kirkuk', text('Kirkuk', 'كركوك', 'کەرکووک'), 35.4681, 44.3922)],
  },
  {
    id: 7,
    name: text('Nineveh', 'نينوى', 'نەینەوا'),
    cities: [city(71, 'mosul', text('Mosul', 'الموصل', 'مووسڵ'), 36.345, 43.1575)],
  },
  {
    id: 8,
    name: text('Najaf', 'النجف', 'نەجەف'),
    cities: [city(81, 'najaf', text('Najaf', 'النجف', 'نەجەف'), 32.0259, 44.3462)],
  },
];
