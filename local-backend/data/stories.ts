import type { Texts } from '../records';

interface Story {
  businessId: number;
  title: Texts;
  /** What it shows, in the short form that `pictures` reads. */
  picture: string;
  /** A film of the folder videos, which shows the same. */
  video?: string;
}

const text = (en: string, ar: string, ckb: string): Texts => ({ en, ar, ckb });

export const stories: Story[] = [
  {
    businessId: 101,
    title: text('Straight from the charcoal', 'من الفحم مباشرة', 'ڕاستەوخۆ لەسەر خەڵووز'),
    picture: 'plate_kebab_bread_onion_tomato',
    video: 'kebab',
  },
  {
    businessId: 101,
    title: text('New on the menu: quzi', 'جديد في المنيو: القوزي', 'نوێ لە مێنیو: قوزی'),
    picture: 'tray_meatballs_saffron-rice_almonds~plate_salad',
  },
  {
    businessId: 106,
    title: text('Good morning', 'صباح الخير', 'بەیانیت باش'),
    picture: 'cup_latte',
    video: 'coffee',
  },
  {
    businessId: 110,
    title: text('The holiday collection', 'مجموعة العيد', 'کۆلێکشنی جەژن'),
    picture: 'dress_c2405f_flowers',
  },
  {
    businessId: 110,
    title: text('Scarves in every colour', 'أوشحة بكل الألوان', 'لەچک بە هەموو ڕەنگێک'),
    picture: 'scarf_ec8fb5_dots',
  },
  {
    businessId: 113,
    title: text(
      'Out of the oven a minute ago',
      'خرجت من الفرن قبل دقيقة',
      'خولەکێک پێش ئێستا لە فڕن هاتەدەرەوە',
    ),
    picture: 'tray_baklava~tray_kunafa',
  },
  {
    businessId: 104,
    title: text('Two pizzas, one price', 'بيتزتان بسعر واحدة', 'دوو پیتزا بە نرخی یەک'),
    picture: 'pizza_pepperoni_olives~pizza_basil',
  },
  {
    businessId: 109,
    title: text('Picked this morning', 'قُطفت هذا الصباح', 'ئەم بەیانییە چنراوە'),
    picture: 'heap_tomato',
  },
  {
    businessId: 117,
    title: text('Say it with flowers', 'قلها بالورد', 'بە گوڵ بیڵێ'),
    picture: 'heap_rose',
  },
  {
    businessId: 182,
    title: text('A full basket in an hour', 'سلة كاملة خلال ساعة', 'سەبەتەیەکی پڕ لە کاتژمێرێکدا'),
    picture: 'basket',
  },
];
