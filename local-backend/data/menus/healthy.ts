/*
 * Three fixed menus, written out by hand with the helpers of the seed module and built once, when
 * this module loads. Nothing is drawn or calculated from sizes here: price, picture and any
 * discount stand with each item. Pictures follow the same pattern as the groceries, a package with
 * drawing, colour and label, or a heap with a drawing, and some name a dish or a plate with what
 * lies on it.
 */
import { category, item, type MenuSeed, type OptionGroupSeed, percentOff, text } from './seed';

/**
 * Both bowls that offer a choice refer to this one object, so an edit changes them together, and
 * code that uses the menu must not alter it for one bowl alone. Chicken and falafel carry a price
 * of 0; beef is the one option with an amount of its own.
 */
const protein: OptionGroupSeed = {
  name: text('With', 'مع', 'لەگەڵ'),
  required: true,
  options: [
    { name: text('Grilled chicken', 'دجاج مشوي', 'مریشکی برژاو'), price: 0 },
    { name: text('Falafel', 'فلافل', 'فەلافل'), price: 0 },
    { name: text('Beef', 'لحم بقر', 'گۆشتی مانگا'), price: 1500 },
  ],
};

/**
 * An item takes name, price and picture, then a description, then extras. Protein bread has extras
 * but no description, so undefined holds that place; without it the discount would land where the
 * description belongs. The green bowl spreads its discount into the same object as its options,
 * because there is only one place for extras. Calories are plain text in three languages and have
 * to be changed in each.
 */
export const healthy: MenuSeed = {
  categories: [
    category(
      '🥗',
      ['Bowls', 'أطباق صحية', 'قاپی تەندروست'],
      [
        item(
          ['Chicken and rice bowl', 'طبق دجاج ورز', 'قاپی مریشک و برنج'],
          7500,
          'bowl_chicken-tikka_rice_greens',
          ['480 calories, 38 g of protein', '480 سعرة، 38 غم بروتين', '480 کالۆری، 38 گم پرۆتین'],
          { options: [protein] },
        ),
        item(
          ['Green bowl', 'الطبق الأخضر', 'قاپی سەوز'],
          6500,
          'bowl_salad_egg_cucumber',
          [
            '320 calories, with lemon and olive oil',
            '320 سعرة مع الليمون وزيت الزيتون',
            '320 کالۆری، لەگەڵ لیمۆ و زەیتی زەیتوون',
          ],
          { ...percentOff(10), options: [protein] },
        ),
        item(
          ['Lentils and greens', 'عدس وخضار', 'نیسک و سەوزە'],
          5000,
          'plate_lentils_greens_lemon',
        ),
      ],
    ),
    category(
      '🥤',
      ['Juices', 'عصائر', 'شەربەت'],
      [
        item(
          ['Carrot and ginger', 'جزر وزنجبيل', 'گێزەر و زەنجەفیل'],
          3000,
          'bottle_carrot_e8862e_Fit',
        ),
        item(
          ['Apple and mint', 'تفاح ونعناع', 'سێو و نەعنا'],
          3000,
          'bottle_green-apple_7fb241_Fit',
        ),
        item(
          ['Avocado shake', 'كوكتيل أفوكادو', 'شەیکی ئاڤۆکادۆ'],
          4500,
          'bottle_avocado_5f9c46_Fit',
        ),
      ],
    ),
    category(
      '🥜',
      ['To take along', 'للطريق', 'بۆ ڕێگا'],
      [
        item(
          ['Date and nut bar', 'لوح التمر والمكسرات', 'شیرینی خورما و چەرەزات'],
          1500,
          'bar_palm-tree_8a5a2f_Fit',
        ),
        item(
          ['Protein bread', 'خبز البروتين', 'نانی پرۆتین'],
          3500,
          'bread',
          undefined,
          percentOff(15),
        ),
      ],
    ),
  ],
};

/**
 * Amounts are part of the names, as in samoon at 1000 for 8 pieces, and the price is for the whole
 * lot. A different amount therefore means editing three names and the price by hand. The
 * discounted cheese pie stays at whole dinars: 20 percent of 1500 is 300.
 */
export const bakery: MenuSeed = {
  categories: [
    category(
      '🥖',
      ['Bread', 'خبز', 'نان'],
      [
        item(['Samoon, 8 pieces', 'صمون، 8 قطع', 'سەموون، 8 دانە'], 1000, 'heap_baguette-bread', [
          'Out of the stone oven all day',
          'من الفرن الحجري طوال اليوم',
          'بە درێژایی ڕۆژ لە فڕنی بەردەوە',
        ]),
        item(
          ['Tannour bread, 5 pieces', 'خبز تنور، 5 قطع', 'نانی تەنوور، 5 دانە'],
          1000,
          'heap_flatbread',
        ),
        item(['Naan with sesame', 'خبز بالسمسم', 'نانی کونجی'], 750, 'tray_bread'),
        item(['Toast bread', 'خبز توست', 'نانی تۆست'], 1500, 'bread'),
      ],
    ),
    category(
      '🥐',
      ['Pastries', 'معجنات', 'هەویرکاری'],
      [
        item(['Cheese pie', 'فطيرة جبن', 'فەتیرەی پەنیر'], 1500, 'pie', undefined, percentOff(20)),
        item(['Spinach pie', 'فطيرة سبانخ', 'فەتیرەی سپێناخ'], 1250, 'plate_dolma'),
        item(['Croissant', 'كرواسون', 'کرواسان'], 1250, 'croissant'),
        item(
          ['Date kleicha, 1 kg', 'كليچة تمر، 1 كغم', 'کولیچەی خورما، 1 کگم'],
          8000,
          'tray_cookies',
        ),
      ],
    ),
  ],
};

/** For adults only: the app asks for the age before it opens this category. */
export const smokers: MenuSeed = {
  categories: [
    category(
      '💨',
      ['Hookah', 'أركيلة', 'نێرگەلە'],
      [
        item(['Hookah for the evening', 'أركيلة للسهرة', 'نێرگەلە بۆ ئێواران'], 15000, 'amphora', [
          'Brought ready, and collected the next day',
          'تصل جاهزة وتُستلم في اليوم التالي',
          'ئامادە دەهێنرێت و ڕۆژی دواتر وەردەگیرێتەوە',
        ]),
        item(
          ['Coconut charcoal, 1 kg', 'فحم جوز الهند، 1 كغم', 'خەڵووزی گوێزی هیندی، 1 کگم'],
          4000,
          'box_coconut_3d3a40_Dukhan',
        ),
        item(['Apple molasses', 'معسل تفاح', 'مەعسەلی سێو'], 3500, 'box_red-apple_a83232_Dukhan'),
      ],
    ),
    category(
      '🔥',
      ['Lighters', 'قداحات', 'چەرخ'],
      [
        item(['Lighter', 'قداحة', 'چەرخ'], 500, 'fire'),
        item(['Ashtray', 'منفضة', 'تەپڵەک'], 3000, 'bowl_seeds'),
      ],
    ),
  ],
};
