/*
 * Lists neighbourhoods with their city and a point on the map, and the names that streets can
 * take. The neighbourhoods are written as short rows under their city, and `inCity` turns each row
 * into a full record; the results are joined into one flat list, so whoever needs one city filters
 * by `cityId`. Street names belong to no city and are kept apart. Both lists are built once, when
 * the module loads.
 */
import type { Texts } from '../records';
import { BAGHDAD, BASRA, DUHOK, ERBIL, KIRKUK, MOSUL, NAJAF, SULAYMANIYAH } from './places';

/**
 * A neighbourhood is known by its city and name together. Bakhtiari in Erbil and Bakhtiary in
 * Sulaymaniyah are written alike in Arabic and in Kurdish, so a name alone can match two places.
 */
export interface Neighbourhood {
  /**
   * Filled in by `inCity` from one of the constants in `places`, so that no row has to repeat it.
   */
  cityId: number;
  name: Texts;
  /**
   * Degrees north. In this list it runs from about 30.5 in Basra to about 36.9 in Duhok.
   */
  lat: number;
  /**
   * Degrees east, from about 42.9 to 47.8 here, so it is larger than the latitude in every row.
   */
  lon: number;
}

/**
 * The order matters and the types cannot guard all of it: the two numbers can be swapped, and so
 * can the three names, without an error. Latitude comes before longitude.
 */
type Row = [en: string, ar: string, ckb: string, lat: number, lon: number];

/**
 * Ankawa's row under Erbil becomes a record with the city's id, its three names gathered under
 * `name`, 36.229 as `lat` and 43.994 as `lon`. The rows keep their order.
 */
const inCity = (cityId: number, rows: Row[]): Neighbourhood[] =>
  rows.map(([en, ar, ckb, lat, lon]) => ({ cityId, name: { en, ar, ckb }, lat, lon }));

export const neighbourhoods: Neighbourhood[] = [
  ...inCity(ERBIL, [
    ['Citadel', 'القلعة', 'قەڵا', 36.1912, 44.0094],
    ['Ankawa', 'عنكاوا', 'عەنکاوە', 36.229, 43.994],
    ['Bakhtiari', 'بختياري', 'بەختیاری', 36.199, 43.991],
    ['Iskan', 'الإسكان', 'ئیسکان', 36.182, 44.012],
    ['Azadi', 'آزادي', 'ئازادی', 36.178, 44.03],
    ['Dream City', 'دريم ستي', 'دریم سیتی', 36.204, 43.968],
    ['Brayati', 'برايتي', 'برایەتی', 36.206, 44.022],
    ['Shorsh', 'شورش', 'شۆڕش', 36.186, 43.986],
    ['Zaniary', 'زانياري', 'زانیاری', 36.167, 43.999],
  ]),
  ...inCity(SULAYMANIYAH, [
    ['Sarchnar', 'سرجنار', 'سەرچنار', 35.582, 45.392],
    ['Bakhtiary', 'بختياري', 'بەختیاری', 35.57, 45.415],
    ['Rizgary', 'رزكاري', 'ڕزگاری', 35.552, 45.418],
    ['Goizha', 'كويزه', 'گۆیژە', 35.576, 45.45],
    ['Sabunkaran', 'صابونكران', 'سابوونکەران', 35.558, 45.443],
    ['Raparin', 'رابرين', 'ڕاپەڕین', 35.543, 45.398],
  ]),
  ...inCity(DUHOK, [
    ['Masike', 'ماسيكي', 'ماسیکێ', 36.858, 42.957],
    ['Nizarke', 'نزاركي', 'نزارکێ', 36.872, 43.018],
    ['Malta', 'مالطا', 'ماڵتا', 36.846, 42.94],
    ['Shindokha', 'شندوخا', 'شندۆخا', 36.876, 42.984],
  ]),
  ...inCity(BAGHDAD, [
    ['Karrada', 'الكرادة', 'کەڕادە', 33.301, 44.429],
    ['Mansour', 'المنصور', 'مەنسوور', 33.313, 44.346],
    ['Adhamiyah', 'الأعظمية', 'ئەعزەمییە', 33.368, 44.371],
    ['Kadhimiya', 'الكاظمية', 'کازمییە', 33.38, 44.34],
    ['Zayouna', 'زيونة', 'زەیوونە', 33.326, 44.456],
    ['Yarmouk', 'اليرموك', 'یەرمووک', 33.297, 44.338],
    ['Dora', 'الدورة', 'دۆرە', 33.25, 44.395],
    ['Jadriya', 'الجادرية', 'جادرییە', 33.282, 44.385],
    ['Sadr City', 'مدينة الصدر', 'شاری سەدر', 33.389, 44.458],
    ['Bab al-Sharqi', 'الباب الشرقي', 'باب شەرقی', 33.327, 44.412],
  ]),
  ...inCity(BASRA, [
    ['Ashar', 'العشار', 'عەشار', 30.516, 47.838],
    ['Al-Jazair', 'الجزائر', 'جەزائیر', 30.503, 47.822],
    ['Al-Junaina', 'الجنينة', 'جونەینە', 30.528, 47.806],
    ['Old Basra', 'البصرة القديمة', 'بەسرەی کۆن', 30.498, 47.806],
  ]),
  ...inCity(KIRKUK, [
    ['Rahimawa', 'رحيم آوه', 'ڕەحیماوە', 35.492, 44.387],
    ['Arafa', 'عرفة', 'عەرەفە', 35.487, 44.366],
    ['Domiz', 'دوميز', 'دۆمیز', 35.443, 44.392],
  ]),
  ...inCity(MOSUL, [
    ['Al-Zuhur', 'الزهور', 'زهوور', 36.367, 43.178],
    ['Al-Muhandisin', 'المهندسين', 'موهەندیسین', 36.372, 43.157],
    ['Old Mosul', 'الموصل القديمة', 'مووسڵی کۆن', 36.342, 43.13],
  ]),
  ...inCity(NAJAF, [
    ['Old Najaf', 'النجف القديمة', 'نەجەفی کۆن', 31.996, 44.314],
    ['Al-Amir', 'حي الأمير', 'ئەمیر', 32.016, 44.338],
  ]),
];

/** Streets are named after these, each main road after one of them. */
export const streetNames: Texts[] = [
  { en: 'Gulan Street', ar: 'شارع كولان', ckb: 'شەقامی گوڵان' },
  { en: 'Newroz Street', ar: 'شارع نوروز', ckb: 'شەقامی نەورۆز' },
  { en: 'Al-Rashid Street', ar: 'شارع الرشيد', ckb: 'شەقامی ڕەشید' },
  { en: 'Palestine Street', ar: 'شارع فلسطين', ckb: 'شەقامی فەلەستین' },
  { en: 'Mutanabbi Street', ar: 'شارع المتنبي', ckb: 'شەقامی موتەنەبی' },
  { en: 'Salim Street', ar: 'شارع سالم', ckb: 'شەقامی سالم' },
  { en: 'University Street', ar: 'شارع الجامعة', ckb: 'شەقامی زانکۆ' },
  { en: 'Hospital Street', ar: 'شارع المستشفى', ckb: 'شەقامی نەخۆشخانە' },
  { en: 'Bridge Street', ar: 'شارع الجسر', ckb: 'شەقامی پرد' },
  { en: 'Pomegranate Street', ar: 'شارع الرمان', ckb: 'شەقامی هەنار' },
  { en: 'Corniche Street', ar: 'شارع الكورنيش', ckb: 'شەقامی کۆرنیش' },
  { en: 'Mawlawi Street', ar: 'شارع مولوي', ckb: 'شەقامی مەولەوی' },
  { en: 'Peace Street', ar: 'شارع السلام', ckb: 'شەقامی ئاشتی' },
  { en: 'Old Market Street', ar: 'شارع السوق القديم', ckb: 'شەقامی بازاڕی کۆن' },
  { en: 'Date Palm Street', ar: 'شارع النخيل', ckb: 'شەقامی دارخورما' },
  { en: 'Sixty Metre Street', ar: 'شارع الستين', ckb: 'شەقامی شەست مەتری' },
];
