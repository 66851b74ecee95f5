/*
 * A fixed list of promotional slides, each with its texts in three languages and a picture put
 * together from named things.
 */
import type { Texts } from '../records';

interface Slide {
  /**
   * Unique in the list, and written by hand rather than taken from the position.
   */
  id: number;
  title: Texts;
  /**
   * Numbers in here are plain text. The 15,000 IQD of the first slide are repeated in each
   * language and have to be changed in all three.
   */
  description: Texts;
  /** Up to three things beside each other, in the short form that `pictures` reads. */
  picture: string;
  /**
   * Where the slide leads; without it there is only something to look at.
   */
  link?: string;
  /** The only page that shows it; every page, when left out. */
  pageName?: string;
}

/**
 * In `picture`, `~` separates the things beside each other and `_` the parts of one thing:
 * `heap_tomato~basket~heap_lemon` is three things, the first a heap of tomatoes.
 */
export const slides: Slide[] = [
  {
    id: 1,
    title: {
      en: 'Free delivery this week',
      ar: 'توصيل مجاني هذا الأسبوع',
      ckb: 'ئەم هەفتەیە گەیاندن بەخۆڕاییە',
    },
    description: {
      en: 'On orders from 15,000 IQD',
      ar: 'للطلبات من 15,000 IQD',
      ckb: 'بۆ داواکاری لە 15,000 IQD بەرەو سەرەوە',
    },
    picture: 'board_hamburger_french-fries~motor-scooter~heap_red-apple',
    link: 'https://www.ziruzi.example/delivery',
  },
  {
    id: 2,
    title: {
      en: 'Every order earns Zez Points',
      ar: 'كل طلب يكسبك نقاط زيز',
      ckb: 'هەر داواکارییەک خاڵی زێزت بۆ دەهێنێت',
    },
    description: {
      en: 'Silver and gold members take part in the monthly draw',
      ar: 'الأعضاء الفضيون والذهبيون يشاركون في السحب الشهري',
      ckb: 'ئەندامانی زیوین و زێڕین بەشداری تیروپشکی مانگانە دەکەن',
    },
    picture: 'wrapped-gift~coin~shopping-bags',
  },
  {
    id: 3,
    title: {
      en: 'Fresh vegetables, every morning',
      ar: 'خضار طازجة كل صباح',
      ckb: 'سەوزەی تازە، هەموو بەیانییەک',
    },
    description: {
      en: 'From the markets near you',
      ar: 'من الأسواق القريبة منك',
      ckb: 'لە مارکێتەکانی نزیکتەوە',
    },
    picture: 'heap_tomato~basket~heap_lemon',
  },
  {
    id: 4,
    title: {
      en: 'Dinner from the charcoal',
      ar: 'عشاء من الفحم',
      ckb: 'نانی ئێوارە لەسەر خەڵووز',
    },
    description: {
      en: 'Grill houses that are open now',
      ar: 'مطاعم مشويات مفتوحة الآن',
      ckb: 'ڕێستۆرانتی برژاو کە ئێستا کراونەتەوە',
    },
    picture: 'plate_kebab_bread_tomato~plate_tikka_rice_salad~pizza_basil',
    pageName: 'menu',
  },
];
