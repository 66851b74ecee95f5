/*
 * Turns a table of names, grouped by city, into full directory entries. Each row names a trade,
 * which supplies the categories, the menu and the words and pictures to pick from. The rest comes
 * from the English name or from arithmetic on the id: hours, special mark and discount. Entries in
 * `oddOnes` are spread last, so they win over what was worked out. The list is built once, when
 * the module loads.
 */
import { createChance } from '../random';
import type { Business } from '../directory/business';
import { OWNER } from './ids';
import { BAGHDAD, BASRA, DUHOK, ERBIL, KIRKUK, MOSUL, NAJAF, SULAYMANIYAH } from './places';
import { type Trade, trades } from './trades';

/**
 * Counted in hours. The start lies below zero, so these businesses have already been open for five
 * hours at the moment the count starts from, while those with a start of 3 open only later.
 * Business 126 names these hours again in `oddOnes`, since 126 divides by seven and would
 * otherwise open late.
 */
const OPEN_TODAY = { from: -5, to: 12 };

/** For looking at pages that have a lot to show, or little. */
const oddOnes: Record<number, Partial<Business>> = {
  126: { ownerId: OWNER, rating: 4.5, reviewCount: 8, hours: OPEN_TODAY, takesBookings: true },
  134: { rating: 4.4, reviewCount: 40 },
  136: { rating: 4, reviewCount: 1 },
  137: { photos: [] },
};

/**
 * The id does more than identify: it ends the phone number and decides hours, special mark and
 * discount, so it must be unique and keep its three digits. The trade must be a key of `trades`,
 * so a misspelt one fails type checking.
 */
type Row = [id: number, trade: keyof typeof trades, en: string, ar: string, ckb: string];

/**
 * Gaps between ids do no harm, as each id is written down and not counted from its place. Changing
 * one changes what follows from it. Business 168 divides by six and by seven, so it opens late and
 * has a discount; 154 divides by seven and eleven, so it opens late and is special. Sample orders
 * also refer to business 126 by its id.
 */
const byCity: [cityId: number, rows: Row[]][] = [
  [
    ERBIL,
    [
      [121, 'grill', 'Shaqlawa Garden Grill', 'مشويات حديقة شقلاوة', 'برژاوی باخچەی شەقڵاوە'],
      [122, 'burgers', 'Gulan Burger', 'برغر كولان', 'بەرگری گوڵان'],
      [123, 'pizza', 'Ankawa Stone Pizza', 'بيتزا عنكاوا الحجرية', 'پیتزای بەردی عەنکاوە'],
      [124, 'cafe', 'Minaret Cafe', 'مقهى المنارة', 'کافێی منارە'],
      [125, 'market', 'Iskan Market', 'ماركت الإسكان', 'مارکێتی ئیسکان'],
      [126, 'womenswear', 'Rojin Fashion', 'أزياء روژين', 'جلی ڕۆژین'],
      [127, 'sweets', 'Qaysari Sweets', 'حلويات القيصرية', 'شیرینی قەیسەری'],
      [128, 'bakery', 'Azadi Bakery', 'مخبز آزادي', 'نانەواخانەی ئازادی'],
      [129, 'healthy', 'Fit Kitchen', 'فت كيتشن', 'فیت کیچن'],
      [130, 'smokers', 'Cloud Lounge', 'كلاود لاونج', 'کلاود لاونج'],
      [131, 'pets', 'Paws of Hawler', 'مخالب هولير', 'پەنجەی هەولێر'],
      [132, 'flowers', 'Tulip House', 'بيت التوليب', 'ماڵی لالە'],
      [133, 'electronics', 'Sami Phones', 'هواتف سامي', 'مۆبایلی سامی'],
      [134, 'salon', 'Salon Avan', 'صالون آفان', 'ساڵۆنی ئاڤان'],
      [135, 'dentist', 'Dr. Hiwa Dental', 'عيادة د. هيوا للأسنان', 'کلینیکی ددانی د. هیوا'],
      [136, 'carCare', 'Blue Drop Car Wash', 'غسيل القطرة الزرقاء', 'شۆردنی دڵۆپی شین'],
      [137, 'gym', 'Zagros Gym', 'نادي زاكروس', 'هۆڵی زاگرۆس'],
    ],
  ],
  [
    SULAYMANIYAH,
    [
      [141, 'grill', 'Goizha Kebab', 'كباب كويزه', 'کەبابی گۆیژە'],
      [142, 'cafe', 'Salim Street Coffee', 'قهوة شارع سالم', 'قاوەی شەقامی سالم'],
      [143, 'market', 'Sarchnar Market', 'ماركت سرجنار', 'مارکێتی سەرچنار'],
      [144, 'menswear', 'Hawraman Tailor', 'خياط هورامان', 'بەرگدرووی هەورامان'],
      [145, 'pharmacy', 'Raparin Pharmacy', 'صيدلية رابرين', 'دەرمانخانەی ڕاپەڕین'],
      [146, 'sweets', 'Manna House', 'بيت المن', 'ماڵی گەزۆ'],
      [147, 'cosmetics', 'Lana Beauty', 'لانا بيوتي', 'جوانکاری لانە'],
      [148, 'bakery', 'Sabunkaran Oven', 'فرن صابونكران', 'فڕنی سابوونکەران'],
      [149, 'healthy', 'Green Fork', 'الشوكة الخضراء', 'چەتاڵی سەوز'],
    ],
  ],
  [
    DUHOK,
    [
      [151, 'grill', 'Zawita Grill', 'مشويات زاويته', 'برژاوی زاویتە'],
      [152, 'burgers', 'Duhok Dam Burger', 'برغر سد دهوك', 'بەرگری بەنداوی دهۆک'],
      [153, 'market', 'Malta Market', 'ماركت مالطا', 'مارکێتی ماڵتا'],
      [154, 'cafe', 'Cliff Cafe', 'مقهى الجرف', 'کافێی کەند'],
      [155, 'nuts', 'Amedi Nuts', 'مكسرات العمادية', 'چەرەزاتی ئامێدی'],
      [156, 'pharmacy', 'Nizarke Pharmacy', 'صيدلية نزاركي', 'دەرمانخانەی نزارکێ'],
    ],
  ],
  [
    BAGHDAD,
    [
      [161, 'grill', 'Abu Nuwas Grill', 'مشويات أبو نواس', 'برژاوی ئەبو نەواس'],
      [162, 'burgers', 'Mansour Burger Lab', 'مختبر برغر المنصور', 'تاقیگەی بەرگری مەنسوور'],
      [163, 'cafe', 'Mutanabbi Books & Coffee', 'كتب وقهوة المتنبي', 'کتێب و قاوەی موتەنەبی'],
      [164, 'market', 'Karrada Market', 'ماركت الكرادة', 'مارکێتی کەڕادە'],
      [165, 'womenswear', 'Zayouna Dresses', 'فساتين زيونة', 'جلی زەیوونە'],
      [166, 'pharmacy', 'Yarmouk Pharmacy', 'صيدلية اليرموك', 'دەرمانخانەی یەرمووک'],
      [167, 'cosmetics', 'Babylon Beauty', 'جمال بابل', 'جوانی بابل'],
      [168, 'bakery', 'Adhamiyah Samoon', 'صمون الأعظمية', 'سەموونی ئەعزەمییە'],
      [169, 'healthy', 'Diet Corner', 'ركن الدايت', 'گۆشەی دایەت'],
      [170, 'smokers', 'Layali Lounge', 'ليالي لاونج', 'لەیالی لاونج'],
      [
        171,
        'electronics',
        'Sinaa Street Laptops',
        'لابتوبات شارع الصناعة',
        'لاپتۆپی شەقامی سیناعە',
      ],
      [172, 'salon', 'Sama Salon', 'صالون سما', 'ساڵۆنی سەما'],
      [173, 'dentist', 'Tigris Dental Clinic', 'عيادة دجلة للأسنان', 'کلینیکی ددانی دیجلە'],
      [174, 'carCare', 'Dora Car Care', 'الدورة لخدمات السيارات', 'خزمەتگوزاری ئۆتۆمبێلی دۆرە'],
      [175, 'nuts', 'Shorja Spices & Nuts', 'بهارات ومكسرات الشورجة', 'بەهارات و چەرەزاتی شۆرجە'],
    ],
  ],
  [
    BASRA,
    [
      [181, 'fish', 'Shatt Fish House', 'بيت سمك الشط', 'ماڵی ماسی شەت'],
      [183, 'market', 'Ashar Market', 'ماركت العشار', 'مارکێتی عەشار'],
      [184, 'sweets', 'Date Palm Sweets', 'حلويات النخلة', 'شیرینی دارخورما'],
      [185, 'pharmacy', 'Al-Jazair Pharmacy', 'صيدلية الجزائر', 'دەرمانخانەی جەزائیر'],
      [186, 'burgers', 'Corniche Burger', 'برغر الكورنيش', 'بەرگری کۆرنیش'],
    ],
  ],
  [
    KIRKUK,
    [
      [187, 'grill', 'Baba Gurgur Grill', 'مشويات بابا كركر', 'برژاوی باباگوڕگوڕ'],
      [188, 'market', 'Rahimawa Market', 'ماركت رحيم آوه', 'مارکێتی ڕەحیماوە'],
    ],
  ],
  [
    MOSUL,
    [
      [189, 'grill', 'Nineveh Kubba House', 'بيت كبة نينوى', 'ماڵی کوبەی نەینەوا'],
      [190, 'sweets', 'Al-Hadba Sweets', 'حلويات الحدباء', 'شیرینی حەدبا'],
      [191, 'menswear', 'Mosul Menswear', 'أزياء الموصل الرجالية', 'جلی پیاوانەی مووسڵ'],
    ],
  ],
  [
    NAJAF,
    [
      [192, 'cafe', 'Kufa Tea & Coffee', 'شاي وقهوة الكوفة', 'چا و قاوەی کوفە'],
      [193, 'market', 'Al-Amir Market', 'ماركت الأمير', 'مارکێتی ئەمیر'],
    ],
  ],
];

/** The businesses that fill the directory: only their names are written down, the rest follows. */
export const moreBusinesses: Business[] = byCity.flatMap(([cityId, rows]) =>
  rows.map(([id, tradeName, en, ar, ckb]): Business => {
    // Each business has a chance of its own, made from its English name, so adding or moving rows
    // does not disturb the picks of the others. The slug comes from the same name: "Mutanabbi
    // Books & Coffee" becomes "mutanabbi-books-coffee", with each run of other characters turned
    // into one dash. Two equal English names would share a slug.
    const chance = createChance(en);
    // Businesses of one trade are given the same `categoryIds` and `menu`, not copies, so neither
    // should be changed through a single business. The rating is drawn in tenths and rounded
    // before dividing: 43.7 becomes 44 and then 4.4. The discount is drawn last and only for ids
    // that divide by six, so it cannot shift the picks before it.
    const { categoryIds, menu, pictures, words }: Trade = trades[tradeName];
    return {
      id,
      slug: en.toLowerCase().replace(/[^a-z0-9]+/g, '-'),
      name: { en, ar, ckb },
      about: chance.pick(words),
      picture: chance.pick(pictures),
      categoryIds,
      cityId,
      menu,
      // Every seventh opens later in the day.
      hours: id % 7 === 0 ? { from: 3, to: 9 } : OPEN_TODAY,
      phone: `+9647500000${id}`,
      rating: Math.round(chance.between(36, 50)) / 10,
      special: id % 11 === 0,
      discountPercent: id % 6 === 0 ? chance.pick([10, 15, 20, 25]) : undefined,
      ...oddOnes[id],
    };
  }),
);
