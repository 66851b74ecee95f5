/*
 * Builds the menus of a charcoal grill and a fish restaurant. Dishes written out here are combined
 * with ready-made categories from the shared module, and the sauces group from there is attached
 * to single dishes next to the local bread and portion groups. Both menus hold the same starters,
 * drinks and desserts objects, so a change made to one of these in place would show up in both.
 * Dishes sold in several quantities use a group with replacesPrice, whose prices are complete
 * amounts, while bread only adds to the price.
 */
import {
  amountOff,
  category,
  item,
  type MenuSeed,
  type OptionGroupSeed,
  percentOff,
  text,
} from './seed';
import { desserts, drinks, sauces, soups, starters } from './shared';

/**
 * A choice is required, so going without has to be an option of its own; dropping 'Without bread'
 * would force bread on the customer. Only tannour bread costs extra: a full kebab at 8000 comes to
 * 8500 with it. Kebab, both tikkas and the mixed grill refer to this same object.
 */
const bread: OptionGroupSeed = {
  name: text('Bread', 'الخبز', 'نان'),
  required: true,
  options: [
    { name: text('Samoon', 'صمون', 'سەموون'), price: 0 },
    { name: text('Tannour bread', 'خبز تنور', 'نانی تەنوور'), price: 500 },
    { name: text('Without bread', 'بدون خبز', 'بێ نان'), price: 0 },
  ],
};

/**
 * Takes three separate prices rather than a factor, because portions do not scale evenly. Kebab
 * has 5000, 8000 and 30000: the half costs more than half of 8000, and the family portion for four
 * costs less than four full ones at 32000. The arguments are all plain numbers, so a wrong order
 * would compile; keep them as half, full, family. The full price should equal the price of the
 * item, as it does for Kebab, Lamb tikka and Quzi.
 */
const portions = (half: number, full: number, family: number): OptionGroupSeed => ({
  name: text('Portion', 'الحصة', 'ژەم'),
  replacesPrice: true,
  required: true,
  options: [
    { name: text('Half', 'نصف نفر', 'نیو ژەم'), price: half },
    { name: text('Full', 'نفر كامل', 'ژەمێکی تەواو'), price: full },
    { name: text('Family, for four', 'عائلي لأربعة أشخاص', 'خێزانی، بۆ چوار کەس'), price: family },
  ],
});

/**
 * The feast points to its dishes by English name, so Kebab, Lamb tikka, Chicken tikka and Mixed
 * grill must keep those names in the charcoal category or change in both places. Sides and drinks,
 * such as Hummus and Ayran, are not written out here and have to come from the shared categories
 * at the end of the list; taking out soups, for example, would put the two soup choices at risk.
 * Only the drink slot is optional. Chicken tikka spreads percentOff because it also has options,
 * whereas Chicken biryani passes amountOff(1000) alone as its last argument.
 */
export const grill: MenuSeed = {
  categories: [
    category(
      '🔥',
      ['Offers', 'عروض', 'ئۆفەرەکان'],
      [
        item(
          ['Family Grill Feast', 'وليمة المشويات العائلية', 'خوانی برژاوی خێزانی'],
          32000,
          'plate_kebab_chicken-tikka_bread_tomato',
          [
            'Choose a grill, a side and a drink for four people',
            'اختر المشويات والطبق الجانبي والمشروب لأربعة أشخاص',
            'برژاو، لاتەنیشت و خواردنەوە بۆ چوار کەس هەڵبژێرە',
          ],
          {
            ...percentOff(15),
            combo: {
              offered: { from: -2, to: 6 },
              slots: [
                {
                  name: text('Your grill', 'المشويات', 'برژاوەکەت'),
                  choices: [
                    { item: 'Kebab' },
                    { item: 'Lamb tikka' },
                    { item: 'Chicken tikka' },
                    { item: 'Mixed grill' },
                  ],
                },
                {
                  name: text('On the side', 'طبق جانبي', 'لاتەنیشت'),
                  choices: [
                    { item: 'Fattoush' },
                    { item: 'Hummus' },
                    { item: 'Lentil soup' },
                    { item: 'Bean soup' },
                  ],
                },
                {
                  name: text('Something to drink', 'مشروب', 'خواردنەوە'),
                  optional: true,
                  choices: [{ item: 'Ayran' }, { item: 'Zagros Cola' }, { item: 'Water' }],
                },
              ],
            },
          },
        ),
      ],
    ),
    category(
      '🍢',
      ['From the charcoal', 'على الفحم', 'سەر خەڵووز'],
      [
        item(
          ['Kebab', 'كباب', 'کەباب'],
          8000,
          'plate_kebab_bread_tomato_onion',
          [
            'Hand-minced lamb with tail fat, grilled to order',
            'لحم غنم مفروم باليد مع اللية، يُشوى عند الطلب',
            'گۆشتی بەرخی دەستبڕ لەگەڵ دووگ، لە کاتی داواکردندا دەبرژێت',
          ],
          { options: [portions(5000, 8000, 30000), bread, sauces] },
        ),
        item(
          ['Lamb tikka', 'تكة لحم', 'تکەی گۆشت'],
          9500,
          'plate_tikka_rice_salad',
          [
            'Tender cubes of lamb, with rice and salad',
            'قطع لحم غنم طرية مع الرز والسلطة',
            'پارچەی نەرمی گۆشتی بەرخ، لەگەڵ برنج و زەڵاتە',
          ],
          { options: [portions(6000, 9500, 36000), bread, sauces] },
        ),
        item(
          ['Chicken tikka', 'تكة دجاج', 'تکەی مریشک'],
          7500,
          'plate_chicken-tikka_saffron-rice',
          [
            'Marinated overnight in saffron and lemon',
            'متبلة ليلة كاملة بالزعفران والليمون',
            'شەوێک لە زەعفەران و لیمۆدا خوساوە',
          ],
          { ...percentOff(10), options: [bread, sauces] },
        ),
        item(
          ['Mixed grill', 'مشويات مشكلة', 'برژاوی تێکەڵ'],
          14000,
          'plate_kebab_tikka_wings_bread',
          [
            'Kebab, tikka and wings on one plate',
            'كباب وتكة وأجنحة في طبق واحد',
            'کەباب، تکە و باڵ لە یەک قاپدا',
          ],
          { options: [bread, sauces] },
        ),
        item(['Grilled wings', 'أجنحة مشوية', 'باڵی برژاو'], 6500, 'plate_wings_garlic', [
          'Ten wings with garlic sauce',
          'عشرة أجنحة مع صوص الثوم',
          'دە باڵ لەگەڵ سۆسی سیر',
        ]),
        item(['Grilled liver', 'معلاك مشوي', 'جگەری برژاو'], 6000, 'plate_liver_onion_lemon', [
          'Lamb liver with onion and sumac',
          'كبد غنم مع البصل والسماق',
          'جگەری بەرخ لەگەڵ پیاز و سماق',
        ]),
      ],
    ),
    category(
      '🍲',
      ['From the pot', 'أكلات بيتية', 'خواردنی ماڵەوە'],
      [
        item(
          ['Quzi', 'قوزي', 'قوزی'],
          15000,
          'tray_meatballs_saffron-rice_almonds',
          [
            'Slow-cooked lamb on rice with almonds and raisins',
            'لحم غنم مطبوخ على مهل فوق الرز باللوز والكشمش',
            'گۆشتی بەرخی هێواش لێنراو لەسەر برنج بە بادەم و مێوژ',
          ],
          { options: [portions(9000, 15000, 55000)] },
        ),
        item(['Dolma', 'دولمة', 'یاپراخ'], 8000, 'tray_dolma', [
          'Vine leaves, onions and peppers, filled and cooked together',
          'ورق عنب وبصل وفلفل محشو ومطبوخ معاً',
          'گەڵامێو، پیاز و بیبەر، پێکەوە لێنراون',
        ]),
        item(['Okra with rice', 'بامية مع الرز', 'بامیە و برنج'], 7000, 'plate_okra_rice', [
          'In tomato sauce with tender lamb',
          'بصلصة الطماطم مع لحم غنم طري',
          'لە ئاوی تەماتەدا لەگەڵ گۆشتی نەرم',
        ]),
        item(
          ['Chicken biryani', 'برياني دجاج', 'بریانی مریشک'],
          7500,
          'plate_wings_red-rice_yoghurt',
          [
            'Spiced rice with peas, almonds and egg',
            'رز متبل مع البزاليا واللوز والبيض',
            'برنجی بەهارات لەگەڵ بەزالیا، بادەم و هێلکە',
          ],
          amountOff(1000),
        ),
        item(['Kubba', 'كبة', 'کوبە'], 6000, 'plate_kubba_lemon', [
          'Bulgur shells filled with meat and nuts',
          'برغل محشو باللحم والمكسرات',
          'ساوەر، پڕ لە گۆشت و چەرەزات',
        ]),
      ],
    ),
    starters,
    soups,
    drinks,
    desserts,
  ],
};

/**
 * Masgouf is the only dish here with options, so its weight group is written in place instead of
 * being named above. Its prices are totals for the fish, not per kilo: 1 kg is 22000, the same as
 * the item's own price, and 2 kg is 41000, or 20500 a kilo. The shared sauces group follows it, so
 * the weight is settled before the additions. There is no combo, and the shared soups category is
 * left out; the one soup written out here is an ordinary item among the dishes from the fire.
 * Grilled shrimp gives its discount as the fifth argument, after the description.
 */
export const fishGrill: MenuSeed = {
  categories: [
    category(
      '🐟',
      ['From the fire', 'على نار الحطب', 'لە تەنیشت ئاگر'],
      [
        item(
          ['Masgouf', 'مسكوف', 'مەسگوف'],
          22000,
          'tray_fish_onion_lemon',
          [
            'River carp, an hour beside the fire',
            'سمك كارب نهري، ساعة كاملة قرب النار',
            'ماسی ڕووبار، کاتژمێرێک لە تەنیشت ئاگر',
          ],
          {
            options: [
              {
                name: text('Weight of the fish', 'وزن السمكة', 'کێشی ماسی'),
                replacesPrice: true,
                required: true,
                options: [
                  { name: text('1 kg', '1 كغم', '1 کگم'), price: 22000 },
                  { name: text('1.5 kg', '1.5 كغم', '1.5 کگم'), price: 32000 },
                  { name: text('2 kg', '2 كغم', '2 کگم'), price: 41000 },
                ],
              },
              sauces,
            ],
          },
        ),
        item(['Fried fish', 'سمك مقلي', 'ماسی سوورکراوە'], 14000, 'plate_fish_rice_lemon', [
          'In turmeric and flour, with rice',
          'بالكركم والطحين مع الرز',
          'بە زەردەچەوە و ئارد، لەگەڵ برنج',
        ]),
        item(
          ['Grilled shrimp', 'روبيان مشوي', 'ڕۆبیانی برژاو'],
          18000,
          'board_fried-shrimp_lemon',
          [
            'From the Gulf, with garlic and lemon',
            'من الخليج مع الثوم والليمون',
            'لە کەنداوەوە، لەگەڵ سیر و لیمۆ',
          ],
          percentOff(20),
        ),
        item(['Fish soup', 'شوربة سمك', 'شۆربای ماسی'], 5000, 'bowl_lentils', [
          'With dried lime',
          'مع نومي بصرة',
          'لەگەڵ لیمۆی وشک',
        ]),
        item(
          ['Fish fillet with fries', 'فيليه سمك مع البطاطا', 'فیلێی ماسی و پەتاتە'],
          11000,
          'plate_fish_fries_sauce',
        ),
      ],
    ),
    starters,
    drinks,
    desserts,
  ],
};
