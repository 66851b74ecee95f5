/*
 * Describes each kind of business once, with its categories, menu, pictures and slogans, so that
 * many businesses can be made from one entry. The values reach further than this table: the first
 * category matches a key in `services`, and the menu decides which sentences the sample reviews
 * use. It is plain data, built when the module loads.
 */
import type { MenuKind } from '../directory/business';
import type { Texts } from '../records';
import * as category from './categories';

/** What businesses of a kind have in common. */
export interface Trade {
  /**
   * The order counts. The main category comes first and finds the list in `services`; a narrower
   * one may follow, as with restaurant and then grill. Two trades can have the same categories:
   * sweets and nuts differ only in menu, pictures and words.
   */
  categoryIds: number[];
  /**
   * Left out by trades that sell their time instead of goods: salon, dentist, car care and gym.
   * Their reviews then use the sentences about appointments and careful work.
   */
  menu?: MenuKind;
  /**
   * The tuple type demands at least one entry, so the first can be read without a check, and a
   * remainder by the length never divides by zero. These are names of single things, without the
   * `_` and `~` that the pictures of slides and stories use.
   */
  pictures: [string, ...string[]];
  /** How they speak of themselves. */
  words: [Texts, ...Texts[]];
}

/**
 * English, Arabic, Central Kurdish, in this order; the compiler can't notice a swap.
 */
const text = (en: string, ar: string, ckb: string): Texts => ({ en, ar, ckb });

/**
 * `satisfies` checks every entry against `Trade` but keeps the exact keys, so a misspelt trade
 * such as `trades.grils` is a compile error, which an annotation as `Record<string, Trade>` would
 * let through. The price is that an entry without a `menu` has no such property in its type; code
 * that handles any trade has to treat it as a `Trade` first. The key is not the name of the menu:
 * `fish` has the menu `fishGrill`, `cafe` has `coffeeHouse` and `market` has `cornerShop`. A new
 * entry whose first category is new as well needs a list in `services`.
 */
export const trades = {
  grill: {
    categoryIds: [category.RESTAURANT, category.GRILL],
    menu: 'grill',
    pictures: ['cut-of-meat', 'poultry-leg', 'stuffed-flatbread'],
    words: [
      text(
        'Grilled over charcoal since 1998',
        'مشويات على الفحم منذ 1998',
        'لە 1998ەوە لەسەر خەڵووز',
      ),
      text('Family tables and a garden', 'جلسات عائلية وحديقة', 'دانیشتنی خێزانی و باخچە'),
    ],
  },
  fish: {
    categoryIds: [category.RESTAURANT, category.FISH],
    menu: 'fishGrill',
    pictures: ['fish', 'shrimp'],
    words: [text('Caught this morning', 'صيد هذا الصباح', 'ڕاوی ئەم بەیانییە')],
  },
  burgers: {
    categoryIds: [category.RESTAURANT, category.BURGERS],
    menu: 'burgers',
    pictures: ['hamburger', 'french-fries', 'hot-dog'],
    words: [
      text('Open until late', 'مفتوح حتى وقت متأخر', 'تا درەنگ کراوەیە'),
      text('Burgers as big as your hunger', 'برغر بحجم جوعك', 'بەرگر بە قەد برسێتیت'),
    ],
  },
  pizza: {
    categoryIds: [category.RESTAURANT, category.PIZZA],
    menu: 'pizzas',
    pictures: ['pizza'],
    words: [text('Thin dough, hot oven', 'عجينة رقيقة وفرن حار', 'هەویری تەنک و فڕنی گەرم')],
  },
  cafe: {
    categoryIds: [category.CAFE],
    menu: 'coffeeHouse',
    pictures: ['hot-beverage', 'croissant', 'bubble-tea'],
    words: [
      text(
        'Quiet in the morning, music at night',
        'هادئ صباحاً وموسيقى مساءً',
        'بەیانیان بێدەنگ، ئێواران مۆسیقا',
      ),
      text('Beans roasted every week', 'بن يُحمّص كل أسبوع', 'قاوەی هەموو هەفتەیەک برژاو'),
    ],
  },
  market: {
    categoryIds: [category.MARKET, category.SUPERMARKET],
    menu: 'cornerShop',
    pictures: ['basket', 'shopping-cart', 'shopping-bags'],
    words: [
      text(
        'From bread to soap, at your door',
        'من الخبز إلى الصابون حتى بابك',
        'لە نانەوە تا سابوون، تا بەردەرگا',
      ),
      text('Fresh every day', 'طازج كل يوم', 'هەموو ڕۆژێک تازە'),
    ],
  },
  womenswear: {
    categoryIds: [category.CLOTHING, category.WOMENSWEAR],
    menu: 'womenswear',
    pictures: ['dress', 'handbag', 'high-heeled-shoe'],
    words: [
      text('New pieces every Thursday', 'قطع جديدة كل خميس', 'هەموو پێنجشەممەیەک پارچەی نوێ'),
    ],
  },
  menswear: {
    categoryIds: [category.CLOTHING, category.MENSWEAR],
    menu: 'menswear',
    pictures: ['necktie', 'jeans'],
    words: [
      text(
        'Suits, altered the same day',
        'بدلات مع تعديل في اليوم نفسه',
        'قات، هەمان ڕۆژ ڕێک دەخرێت',
      ),
    ],
  },
  sweets: {
    categoryIds: [category.SWEETS],
    menu: 'sweets',
    pictures: ['shortcake', 'honey-pot', 'ice-cream'],
    words: [text('Baked before sunrise', 'مخبوزة قبل الشروق', 'پێش خۆرهەڵاتن دەبرژێت')],
  },
  nuts: {
    categoryIds: [category.SWEETS],
    menu: 'nuts',
    pictures: ['chestnut', 'peanuts'],
    words: [text('Roasted while you wait', 'تُحمّص أمامك', 'لەبەردەمتدا دەبرژێت')],
  },
  cosmetics: {
    categoryIds: [category.COSMETIC],
    menu: 'cosmetics',
    pictures: ['lipstick', 'nail-polish', 'lotion-bottle'],
    words: [text('Only originals', 'منتجات أصلية فقط', 'تەنیا ئۆرجیناڵ')],
  },
  pharmacy: {
    categoryIds: [category.PHARMACY],
    menu: 'pharmacy',
    pictures: ['pill', 'stethoscope'],
    words: [
      text(
        'A pharmacist answers day and night',
        'صيدلي يجيبك ليلاً ونهاراً',
        'دەرمانساز شەو و ڕۆژ وەڵامت دەداتەوە',
      ),
    ],
  },
  bakery: {
    categoryIds: [category.BAKERY],
    menu: 'bakery',
    pictures: ['bread', 'baguette-bread'],
    words: [
      text(
        'Warm samoon from five o’clock',
        'صمون حار من الخامسة صباحاً',
        'سەموونی گەرم لە پێنجی بەیانییەوە',
      ),
    ],
  },
  healthy: {
    categoryIds: [category.DIET],
    menu: 'healthy',
    pictures: ['green-salad', 'avocado'],
    words: [text('Meals with their calories', 'وجبات مع سعراتها', 'ژەم لەگەڵ کالۆرییەکانی')],
  },
  smokers: {
    categoryIds: [category.SMOKERS],
    menu: 'smokers',
    pictures: ['amphora'],
    words: [text('For adults only', 'للبالغين فقط', 'تەنیا بۆ گەورەکان')],
  },
  pets: {
    categoryIds: [category.PETS],
    menu: 'pets',
    pictures: ['dog-face', 'parrot', 'paw-prints'],
    words: [text('Friends of your friends', 'أصدقاء أصدقائك', 'هاوڕێی هاوڕێکانت')],
  },
  flowers: {
    categoryIds: [category.FLOWERS],
    menu: 'flowers',
    pictures: ['bouquet', 'rose'],
    words: [text('Tied by hand', 'باقات مربوطة يدوياً', 'بە دەست دەبەسترێت')],
  },
  electronics: {
    categoryIds: [category.ELECTRONICS],
    menu: 'electronics',
    pictures: ['laptop', 'mobile-phone', 'headphone'],
    words: [text('A year’s guarantee', 'ضمان لمدة سنة', 'یەک ساڵ گەرەنتی')],
  },
  salon: {
    categoryIds: [category.BEAUTY_SALON],
    pictures: ['scissors', 'nail-polish'],
    words: [text('Hair, nails and make-up', 'شعر وأظافر ومكياج', 'قژ، نینۆک و مکیاج')],
  },
  dentist: {
    categoryIds: [category.CLINIC, category.DENTIST],
    pictures: ['tooth'],
    words: [
      text('Gentle, also with children', 'بلطف، حتى مع الأطفال', 'بە نەرمی، لەگەڵ منداڵانیش'),
    ],
  },
  carCare: {
    categoryIds: [category.CAR_CARE],
    pictures: ['automobile', 'wrench'],
    words: [
      text('Washed and checked in an hour', 'غسيل وفحص خلال ساعة', 'لە کاتژمێرێکدا شۆردن و پشکنین'),
    ],
  },
  gym: {
    categoryIds: [category.GYM],
    pictures: ['running-shoe'],
    words: [text('With hours for women', 'مع أوقات للنساء', 'کاتی تایبەت بە ئافرەتان هەیە')],
  },
} satisfies Record<string, Trade>;
