import type { Category } from '../records';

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
export const GRILL = 21;
export const BURGERS = 22;
export const PIZZA = 23;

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
];
