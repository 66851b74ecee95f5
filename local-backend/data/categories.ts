/*
 * Defines the kinds of business as a tree of two levels, with fixed ids that other sample data
 * refers to. The constants give the ids, and the list below them adds slug, names in three
 * languages, picture and, for a narrower kind, the parent. Every `parentId` points to an entry
 * without a parent of its own, and parents stand before their children in the list.
 */
import type { Category } from '../records';

/**
 * The id of a category, not of a business: deliveries.ts has its own `MARKET`, 108, which it uses
 * to look up a menu. The sample inbox writes this 1 out as a plain number, together with the slug,
 * so a change here has to be made there too.
 */
export const MARKET = 1;
export const RESTAURANT = 2;
export const CAFE = 3;
export const CLOTHING = 4;
export const SWEETS = 5;
export const COSMETIC = 6;
export const PHARMACY = 7;
export const PETS = 8;
export const FLOWERS = 9;
export const ELECTRONICS = 10;
export const BAKERY = 11;
export const DIET = 12;
export const SMOKERS = 13;
/**
 * This one, `CLINIC`, `CAR_CARE` and `GYM` are the keys under which covers.ts keeps pictures for
 * businesses without a menu.
 */
export const BEAUTY_SALON = 14;
export const CLINIC = 15;
export const CAR_CARE = 16;
export const GYM = 17;
/**
 * From here on the ids belong to narrower kinds: 21 to 24 are under `RESTAURANT`, 25 and 26 under
 * `CLOTHING`, 27 and 28 under `MARKET`, and 29 under `CLINIC`. The ids 18 to 20 are not taken by
 * any category.
 */
export const GRILL = 21;
export const BURGERS = 22;
export const PIZZA = 23;
export const FISH = 24;
export const WOMENSWEAR = 25;
export const MENSWEAR = 26;
export const FRUIT_AND_VEGETABLES = 27;
export const SUPERMARKET = 28;
/**
 * A business without a menu has its cover chosen by its first category alone, and covers.ts
 * doesn't climb to the parent. With 29 in first place it finds no subjects and falls back on its
 * own picture; with `CLINIC` first it gets the tooth, the toothbrush and the stethoscope.
 */
export const DENTIST = 29;

/** `picture` names a drawing in the folder pictures. */
export const categories: Category[] = [
  {
    id: MARKET,
    slug: 'market',
    name: { en: 'Market', ar: 'ماركت', ckb: 'مارکێت' },
    picture: 'shopping-cart',
  },
  {
    id: RESTAURANT,
    slug: 'restaurant',
    name: { en: 'Restaurant', ar: 'مطعم', ckb: 'ڕێستۆرانت' },
    picture: 'fork-and-knife-with-plate',
  },
  {
    id: CAFE,
    slug: 'cafe',
    name: { en: 'Cafe', ar: 'مقهى', ckb: 'کافێ' },
    picture: 'hot-beverage',
  },
  {
    id: CLOTHING,
    slug: 'clothing-store',
    name: { en: 'Clothing Store', ar: 'متجر ملابس', ckb: 'جل و بەرگ' },
    picture: 't-shirt',
  },
  {
    id: SWEETS,
    slug: 'nuts-and-sweets',
    name: { en: 'Nuts & Sweets', ar: 'مكسرات و حلويات', ckb: 'چەرەزات و شیرینی' },
    picture: 'peanuts',
  },
  {
    id: COSMETIC,
    slug: 'cosmetic',
    name: { en: 'Cosmetic', ar: 'عطور و كماليات', ckb: 'جوانکاری' },
    picture: 'lipstick',
  },
  {
    id: PHARMACY,
    slug: 'pharmacy',
    name: { en: 'Pharmacy', ar: 'صيدلية', ckb: 'دەرمانخانە' },
    picture: 'pill',
  },
  {
    id: PETS,
    slug: 'pet-shop',
    name: { en: 'Pet Shop', ar: 'الحيوانات الأليفة', ckb: 'پێت شۆپ' },
    picture: 'paw-prints',
  },
  {
    id: FLOWERS,
    slug: 'flowers',
    name: { en: 'Flowers', ar: 'زهور', ckb: 'گوڵ' },
    picture: 'bouquet',
  },
  {
    id: ELECTRONICS,
    slug: 'electronics',
    name: { en: 'Electronics', ar: 'إلكترونيات', ckb: 'ئەلیکترۆنیات' },
    picture: 'mobile-phone',
  },
  {
    id: BAKERY,
    slug: 'bakery',
    name: { en: 'Bakery', ar: 'مخبز', ckb: 'نانەواخانە' },
    picture: 'bread',
  },
  {
    id: DIET,
    slug: 'diet-and-healthy',
    name: { en: 'Diet & Healthy', ar: 'دايت والصحة', ckb: 'دایەت و تەندروستی' },
    picture: 'avocado',
  },
  {
    id: SMOKERS,
    slug: 'vip-smokers',
    name: { en: 'VIP Smokers', ar: 'VIP Smokers', ckb: 'VIP Smokers' },
    picture: 'fire',
  },
  {
    id: BEAUTY_SALON,
    slug: 'beauty-salon',
    name: { en: 'Beauty Salon', ar: 'صالون تجميل', ckb: 'ساڵۆنی جوانکاری' },
    picture: 'scissors',
  },
  {
    id: CLINIC,
    slug: 'doctors-and-clinics',
    name: { en: 'Doctors & Clinics', ar: 'أطباء وعيادات', ckb: 'پزیشک و کلینیک' },
    picture: 'stethoscope',
  },
  {
    id: CAR_CARE,
    slug: 'car-care',
    name: { en: 'Car Care', ar: 'خدمات السيارات', ckb: 'خزمەتگوزاری ئۆتۆمبێل' },
    picture: 'automobile',
  },
  {
    id: GYM,
    slug: 'gym',
    name: { en: 'Gym', ar: 'نادي رياضي', ckb: 'هۆڵی وەرزشی' },
    picture: 'running-shoe',
  },
  {
    id: GRILL,
    slug: 'grill',
    name: { en: 'Grill', ar: 'مشويات', ckb: 'برژاو' },
    picture: 'pot-of-food',
    parentId: RESTAURANT,
  },
  {
    id: BURGERS,
    slug: 'burgers',
    name: { en: 'Burgers', ar: 'برغر', ckb: 'بەرگر' },
    picture: 'hamburger',
    parentId: RESTAURANT,
  },
  {
    id: PIZZA,
    slug: 'pizza',
    name: { en: 'Pizza', ar: 'بيتزا', ckb: 'پیتزا' },
    picture: 'pizza',
    parentId: RESTAURANT,
  },
  {
    id: FISH,
    slug: 'fish',
    name: { en: 'Fish', ar: 'أسماك', ckb: 'ماسی' },
    picture: 'fish',
    parentId: RESTAURANT,
  },
  {
    id: WOMENSWEAR,
    slug: 'womenswear',
    name: { en: 'Women’s clothes', ar: 'ملابس نسائية', ckb: 'جلی ئافرەتان' },
    picture: 'dress',
    parentId: CLOTHING,
  },
  {
    id: MENSWEAR,
    slug: 'menswear',
    name: { en: 'Men’s clothes', ar: 'ملابس رجالية', ckb: 'جلی پیاوان' },
    picture: 'necktie',
    parentId: CLOTHING,
  },
  {
    id: FRUIT_AND_VEGETABLES,
    slug: 'fruit-and-vegetables',
    name: { en: 'Fruit & Vegetables', ar: 'فواكه وخضار', ckb: 'میوە و سەوزە' },
    picture: 'leafy-green',
    parentId: MARKET,
  },
  {
    id: SUPERMARKET,
    slug: 'supermarket',
    name: { en: 'Supermarket', ar: 'سوبرماركت', ckb: 'سوپەرمارکێت' },
    picture: 'basket',
    parentId: MARKET,
  },
  {
    id: DENTIST,
    slug: 'dentist',
    name: { en: 'Dentist', ar: 'طبيب أسنان', ckb: 'پزیشکی ددان' },
    picture: 'tooth',
    parentId: CLINIC,
  },
];
