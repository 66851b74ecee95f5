/*
 * Builds the food and drink categories, and one group of paid extras, that more than one menu can
 * include. Each category goes through `category` and `item`, which turn the three names into texts
 * keyed by language; an item without a description simply has no `about`. The constants are made
 * once, when the module loads, so the menus that import one hold the same object and a change made
 * through one menu shows in the others.
 */
import { category, item, type OptionGroupSeed, text } from './seed';

/** What most kitchens have besides their own dishes. */
export const starters = category(
  '🥗',
  ['Salads and starters', 'سلطات ومقبلات', 'زەڵاتە و پێشخواردن'],
  [
    item(['Fattoush', 'فتوش', 'فەتووش'], 4000, 'plate_salad', [
      'Crisp vegetables, sumac and toasted bread',
      'خضار مقرمشة وسماق وخبز محمص',
      'سەوزەی تازە، سماق و نانی برژاو',
    ]),
    item(['Tabbouleh', 'تبولة', 'تەبوولە'], 3500, 'bowl_tabbouleh', [
      'Parsley, tomato, bulgur and lemon',
      'بقدونس وطماطم وبرغل وليمون',
      'مەعدەنووس، تەماتە، ساوەر و لیمۆ',
    ]),
    item(['Hummus', 'حمص بالطحينة', 'حومس'], 3000, 'bowl_hummus', [
      'With olive oil and a little chilli',
      'مع زيت الزيتون وقليل من الفلفل الحار',
      'لەگەڵ زەیتی زەیتوون و کەمێک بیبەری توون',
    ]),
    item(['Yoghurt with cucumber', 'لبن بالخيار', 'ماست و خەیار'], 2500, 'bowl_yoghurt', [
      'Cold, with dried mint',
      'بارد مع نعناع يابس',
      'سارد، لەگەڵ نەعنای وشک',
    ]),
  ],
);

/**
 * No currency is given here, so the bare prices take on that of whichever menu includes them.
 */
export const soups = category(
  '🥣',
  ['Soups', 'شوربات', 'شۆربا'],
  [
    item(['Lentil soup', 'شوربة عدس', 'شۆربای نیسک'], 2500, 'bowl_lentils', [
      'Slowly cooked, with lemon on the side',
      'مطبوخة على مهل، مع ليمون',
      'بە هێواشی لێنراوە، لەگەڵ لیمۆ',
    ]),
    item(['Bean soup', 'شوربة فاصوليا', 'شۆربای فاسۆلیا'], 3000, 'bowl_beans', [
      'White beans in tomato broth',
      'فاصوليا بيضاء بمرق الطماطم',
      'فاسۆلیای سپی لە ئاوی تەماتەدا',
    ]),
  ],
);

/**
 * Sample orders ask for goods such as Ayran and Water by their English names. In a menu that takes
 * its drinks from here, renaming one makes `lineOf` throw when the orders are built.
 */
export const drinks = category(
  '🥤',
  ['Drinks', 'مشروبات', 'خواردنەوە'],
  [
    item(['Ayran', 'لبن عيران', 'ماستاو'], 1000, 'glass-of-milk', [
      'Cold and lightly salted',
      'بارد ومملح قليلاً',
      'سارد و کەمێک سوێر',
    ]),
    item(
      ['Orange juice', 'عصير برتقال', 'شەربەتی پرتەقاڵ'],
      3000,
      'bottle_tangerine_f08a24_Fresh',
      ['Pressed when you order', 'يُعصر عند الطلب', 'لە کاتی داواکردندا دەگوشرێت'],
    ),
    item(['Zagros Cola', 'زاكروس كولا', 'زاگرۆس کۆلا'], 750, 'can_ice_b3261e_Zagros'),
    item(['Mint lemonade', 'ليمون بالنعناع', 'لیمۆ و نەعنا'], 2500, 'tropical-drink', [
      'With crushed ice',
      'مع ثلج مجروش',
      'لەگەڵ سەهۆڵی وردکراو',
    ]),
    item(['Water', 'ماء', 'ئاو'], 250, 'bottle_droplet_3b9ad9_Kani'),
  ],
);

/**
 * Kunafa is also in the `sweets` menu, at another price. Looking up by English name takes the
 * first match, so a menu holding both would only find one.
 */
export const desserts = category(
  '🍮',
  ['Sweets', 'حلويات', 'شیرینی'],
  [
    item(['Baklava', 'بقلاوة', 'پاقڵاوە'], 3000, 'plate_baklava', [
      'Four pieces with pistachio',
      'أربع قطع بالفستق',
      'چوار پارچە بە فستق',
    ]),
    item(['Kunafa', 'كنافة', 'کنافە'], 4000, 'plate_kunafa', [
      'Warm, with cheese inside',
      'ساخنة ومحشوة بالجبن',
      'گەرم، پەنیری تێدایە',
    ]),
    item(['Custard', 'كاسترد', 'کاستەرد'], 2000, 'custard'),
  ],
);

/**
 * Nothing here is required, so `firstChoices` passes over the group and sample orders go without
 * extras. The grilled onion has a stock of 0, while the others leave stock out, which means no
 * count rather than none left.
 */
export const sauces: OptionGroupSeed = {
  name: text('Extras', 'إضافات', 'زیادکراو'),
  upTo: 3,
  options: [
    { name: text('Garlic sauce', 'صوص الثوم', 'سۆسی سیر'), price: 500 },
    { name: text('Pickles', 'مخلل', 'ترشیات'), price: 500 },
    { name: text('Grilled tomato', 'طماطم مشوية', 'تەماتەی برژاو'), price: 750 },
    { name: text('Fries', 'بطاطا مقلية', 'پەتاتەی سوورکراوە'), price: 1500 },
    { name: text('Grilled onion', 'بصل مشوي', 'پیازی برژاو'), price: 500, stock: 0 },
  ],
};
