/*
 * Writes down two menus, one of sweets and one of nuts, dried fruit and gifts. Goods sold by
 * weight are given by the price of a kilo, from which both the item's own price and its three bag
 * sizes are worked out. Goods sold by the piece, dozen or box give their final price directly.
 * Discounts are spread over the finished item, so they add to it without touching its sizes.
 */
import { category, item, type MenuSeed, type OptionGroupSeed, percentOff, text } from './seed';

/**
 * Makes a new group for each item from its kilo price: 16000 gives 4000, 8000 and 16000. One size
 * has to be chosen, and its price takes the place of the item's. Keep the smallest first, because
 * `firstChoices` takes the first option of a required group and `loose` shows the price of that
 * same bag. Nothing is rounded, so a kilo price should divide by four; 9000 still gives a whole
 * 2250.
 */
const weight = (kilo: number): OptionGroupSeed => ({
  name: text('Weight', 'الوزن', 'کێش'),
  replacesPrice: true,
  required: true,
  options: [
    { name: text('250 g', '250 غم', '250 گم'), price: kilo / 4 },
    { name: text('500 g', '500 غم', '500 گم'), price: kilo / 2 },
    { name: text('1 kg', '1 كغم', '1 کگم'), price: kilo },
  ],
});

/**
 * The type of the same name in `seed` is not exported, so it is repeated here; a tuple of three
 * strings fits both. In `loose`, `more` is spread after the options, so options passed in it would
 * replace the weights instead of joining them.
 */
type Triple = [string, string, string];
/** Sold by weight, so the price is that of the smallest bag. */
const loose = (name: Triple, kilo: number, picture: string, about?: Triple, more = {}) =>
  item(name, kilo / 4, picture, about, { options: [weight(kilo)], ...more });

/**
 * Both extras may be taken together, or neither, as the group is not required. It does not replace
 * the price, so the cake keeps its own 25000. Only the birthday cake uses it.
 */
const candle: OptionGroupSeed = {
  name: text('For the party', 'للحفلة', 'بۆ ئاهەنگ'),
  upTo: 2,
  options: [
    { name: text('Candles', 'شموع', 'مۆم'), price: 1000 },
    { name: text('A name on the cake', 'اسم على الكيك', 'ناوێک لەسەر کێک'), price: 2000 },
  ],
};

/**
 * Trays are sold loose and the other categories by the piece. Basbousa passes `undefined` to keep
 * the place of the missing description, so that the discount lands in `more`: 10000 a kilo makes
 * an item of 2500 with 20 percent off.
 */
export const sweets: MenuSeed = {
  categories: [
    category(
      '🍯',
      ['Trays', 'صواني', 'سینییەکان'],
      [
        loose(['Pistachio baklava', 'بقلاوة بالفستق', 'پاقڵاوەی فستق'], 16000, 'tray_baklava', [
          'Thin layers, real butter',
          'طبقات رقيقة وزبدة طبيعية',
          'چینی تەنک و کەرەی ڕاستەقینە',
        ]),
        loose(['Kunafa', 'كنافة', 'کنافە'], 14000, 'tray_kunafa', [
          'Filled with cheese, served warm',
          'محشوة بالجبن، تقدم ساخنة',
          'پڕ لە پەنیر، بە گەرمی پێشکەش دەکرێت',
        ]),
        loose(
          ['Basbousa', 'بسبوسة', 'بەسبووسە'],
          10000,
          'tray_basbousa',
          undefined,
          percentOff(20),
        ),
        loose(['Manna from heaven', 'من السما', 'گەزۆ'], 24000, 'plate_man-al-sama_pistachios', [
          'Made from the manna of our oaks, with cardamom',
          'من مَنّ أشجار البلوط، مع الهيل',
          'لە گەزۆی دار بەڕووەکانمان، لەگەڵ هێل',
        ]),
        loose(['Turkish delight', 'لقم', 'لوقم'], 9000, 'plate_turkish-delight'),
      ],
    ),
    category(
      '🎂',
      ['Cakes', 'كيك', 'کێک'],
      [
        item(
          ['Birthday cake', 'كيكة عيد ميلاد', 'کێکی ڕۆژی لەدایکبوون'],
          25000,
          'birthday-cake',
          [
            'For ten guests; order a day ahead',
            'تكفي لعشرة ضيوف، اطلبها قبل يوم',
            'بەشی دە میوان دەکات، ڕۆژێک پێشتر داوای بکە',
          ],
          { options: [candle] },
        ),
        item(['Strawberry cake', 'كيك الفراولة', 'کێکی شلک'], 3500, 'shortcake'),
        item(['Chocolate cupcake', 'كب كيك شوكولاتة', 'کەپکێکی چۆکلێت'], 2000, 'cupcake'),
        item(['Date cookies', 'كليچة', 'کولیچە'], 6000, 'tray_cookies', [
          'A dozen, filled with dates or nuts',
          'دزينة محشوة بالتمر أو الجوز',
          'دەرزەنێک، پڕ لە خورما یان گوێز',
        ]),
      ],
    ),
    category(
      '🍨',
      ['Ice cream', 'آيس كريم', 'ئایس کرێم'],
      [
        item(['Pistachio ice cream', 'آيس كريم فستق', 'ئایس کرێمی فستق'], 2500, 'ice-cream'),
        item(['Soft ice cream', 'آيس كريم طري', 'ئایس کرێمی نەرم'], 1500, 'soft-ice-cream'),
        item(['Shaved ice', 'ثلج مجروش', 'سەهۆڵی ڕنراو'], 1500, 'shaved-ice'),
      ],
    ),
  ],
};

/**
 * Peanuts go through `item` and not `loose`, so 3000 is the whole price and there is no weight to
 * choose. Almonds at 18000 a kilo start at 4500 for the smallest bag, with 10 percent off. The
 * gifts have fixed prices too, although the honey is named by its weight.
 */
export const nuts: MenuSeed = {
  categories: [
    category(
      '🥜',
      ['Nuts', 'مكسرات', 'چەرەزات'],
      [
        loose(['Walnuts of Halabja', 'جوز حلبجة', 'گوێزی هەڵەبجە'], 14000, 'bowl_walnuts', [
          'This year’s harvest, shelled by hand',
          'محصول هذا العام، مقشر باليد',
          'بەروبوومی ئەمساڵ، بە دەست پاک کراوە',
        ]),
        loose(
          ['Roasted almonds', 'لوز محمص', 'بادەمی برژاو'],
          18000,
          'bowl_almonds',
          undefined,
          percentOff(10),
        ),
        loose(['Pistachios', 'فستق', 'فستق'], 24000, 'bowl_pistachios', [
          'Salted and roasted this morning',
          'مملح ومحمص هذا الصباح',
          'سوێر و برژاوی ئەم بەیانییە',
        ]),
        loose(['Cashews', 'كاجو', 'کاژوو'], 22000, 'bowl_cashews'),
        loose(['Hazelnuts', 'بندق', 'فندق'], 20000, 'bowl_hazelnuts'),
        loose(['Sunflower seeds', 'حب شمس', 'گوڵەبەڕۆژە'], 6000, 'bowl_seeds'),
        item(['Peanuts in the shell', 'فستق عبيد بقشره', 'فستقی سوودانی'], 3000, 'heap_peanuts'),
      ],
    ),
    category(
      '🍇',
      ['Dried fruit', 'فواكه مجففة', 'میوەی وشک'],
      [
        loose(['Black raisins', 'كشمش أسود', 'مێوژی ڕەش'], 9000, 'bowl_raisins'),
        loose(['Dried apricots', 'مشمش مجفف', 'قەیسی وشک'], 12000, 'bowl_apricots'),
        loose(['Dried figs', 'تين مجفف', 'هەنجیری وشک'], 13000, 'bowl_figs', [
          'From the slopes of Hawraman',
          'من سفوح هورامان',
          'لە قەدپاڵەکانی هەورامان',
        ]),
        loose(['Dates', 'تمر', 'خورما'], 7000, 'bowl_dates', [
          'Soft Khistawi from the south',
          'خستاوي طري من الجنوب',
          'خستاویی نەرم لە باشوورەوە',
        ]),
      ],
    ),
    category(
      '🎁',
      ['To give', 'هدايا', 'دیاری'],
      [
        item(
          ['Gift box of nuts', 'علبة هدايا مكسرات', 'سندوقی دیاری چەرەزات'],
          28000,
          'wrapped-gift',
          ['Six kinds in a wooden box', 'ستة أنواع في علبة خشبية', 'شەش جۆر لە سندوقێکی داریندا'],
        ),
        item(
          ['Mountain honey', 'عسل جبلي', 'هەنگوینی چیا'],
          30000,
          'jar_honeybee_d99a1e_Hawraman',
          [
            'One kilo, from last summer',
            'كيلو واحد من الصيف الماضي',
            'یەک کیلۆ، هی هاوینی ڕابردوو',
          ],
        ),
      ],
    ),
  ],
};
