/*
 * Lists story seeds and turns them into stories with ids, file paths and end times once the start
 * time is known. The position in the list matters, because both the id and the end time come from
 * it.
 */
import type { Story } from '../directory/story';
import type { Texts } from '../records';

const HOUR = 3_600_000;

/**
 * With a `video` the story plays that film and `picture` becomes its still; otherwise the picture
 * is both. A negative `secondsLeft` makes a story that is already over at the start, while 0
 * counts as left out.
 */
interface StorySeed {
  /**
   * A business may have several stories; 101 has three.
   */
  businessId: number;
  title: Texts;
  /** What it shows, in the short form that `pictures` reads. */
  picture: string;
  /** A film of the folder videos, which shows the same. */
  video?: string;
  /** So many seconds after the start it is over. */
  secondsLeft?: number;
}

const text = (en: string, ar: string, ckb: string): Texts => ({ en, ar, ckb });

/**
 * Unless `secondsLeft` is set, a story ends 23 hours after the start minus one hour for each entry
 * before it: the first after 23 hours, the tenth after 14. From the 24th entry on it would be over
 * at once. Inserting one higher up shifts the ids and end times of those below. The last two set
 * their own: one ends after 50 seconds, the other ended six hours before the start.
 */
export const stories: StorySeed[] = [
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
  {
    businessId: 126,
    title: text('Only until noon', 'حتى الظهر فقط', 'تەنیا تا نیوەڕۆ'),
    picture: 'dress_c2405f_flowers',
    secondsLeft: 50,
  },
  {
    businessId: 101,
    title: text('Yesterday’s soup', 'شوربة الأمس', 'شۆربای دوێنێ'),
    picture: 'bowl_lentils',
    secondsLeft: -6 * 3600,
  },
];

/** Stories end a day after they began, and begin shortly before the backend. */
export const sampleStories = (startedAt: number): Story[] =>
  stories.map(({ businessId, title, picture, video, secondsLeft }, index) => ({
    id: index + 1,
    businessId,
    title,
    kind: video ? 'video' : 'image',
    media: video ? `videos/${video}.mp4` : `pictures/story/${picture}.svg`,
    still: `pictures/story/${picture}.svg`,
    expiresAt: startedAt + (secondsLeft ? secondsLeft * 1000 : (23 - index) * HOUR),
  }));
