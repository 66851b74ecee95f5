/*
 * Declares the menus of a flower shop and an electronics shop, each as a constant built from item
 * and category calls. The flower shop leans on two option groups, one that sets the price by
 * number of stems and one for additions to a bouquet. The electronics shop has no option groups
 * and describes its phone with variants instead. The two menus count in different units: only
 * electronics sets a currency, so a number copied from one to the other would be wrong by orders
 * of magnitude.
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

/**
 * The one object is shared by the four bouquets, so a price changed here changes for all of them.
 * upTo equals the number of options; taking all three adds 1000 + 8000 + 12000 = 21000.
 */
const card: OptionGroupSeed = {
  name: text('With it', 'مع الباقة', 'لەگەڵی'),
  upTo: 3,
  options: [
    { name: text('A card with your words', 'بطاقة بكلماتك', 'کارتێک بە وشەکانی خۆت'), price: 1000 },
    { name: text('Chocolates', 'شوكولاتة', 'چۆکلێت'), price: 8000 },
    { name: text('A glass vase', 'مزهرية زجاجية', 'گوڵدانێکی شووشە'), price: 12000 },
  ],
};

/**
 * Full prices that take the place of the item's own, so the first, 18000, should stay equal to the
 * price of Red roses, the only item that uses this group. Larger bunches cost less per stem: 1500,
 * then 1375, then 1300.
 */
const stems: OptionGroupSeed = {
  name: text('How many', 'العدد', 'ژمارە'),
  replacesPrice: true,
  required: true,
  options: [
    { name: text('12 stems', '12 وردة', '12 گوڵ'), price: 18000 },
    { name: text('24 stems', '24 وردة', '24 گوڵ'), price: 33000 },
    { name: text('50 stems', '50 وردة', '50 گوڵ'), price: 65000 },
  ],
};

/**
 * Red roses put stems before card, so the choice that sets the price comes ahead of the additions:
 * 24 stems and a card make 33000 + 1000 = 34000. Tulips and Sunflowers have no description and
 * pass undefined so that their options stay in fifth place. The plants take no card, and the
 * hyacinth hands amountOff(1500) over directly because it has no other extras to combine it with.
 */
export const flowers: MenuSeed = {
  categories: [
    category(
      '💐',
      ['Bouquets', 'باقات', 'چەپکە گوڵ'],
      [
        item(
          ['Red roses', 'ورد جوري أحمر', 'گوڵە سوورە'],
          18000,
          'heap_rose',
          [
            'Cut this morning, tied by hand',
            'قُطفت هذا الصباح وربطت يدوياً',
            'ئەم بەیانییە بڕدراوە و بە دەست بەستراوە',
          ],
          { options: [stems, card] },
        ),
        item(
          ['Spring bouquet', 'باقة الربيع', 'چەپکی بەهار'],
          22000,
          'bouquet',
          ['What is in bloom this week', 'ما أزهر هذا الأسبوع', 'ئەوەی ئەم هەفتەیە پشکووتووە'],
          { ...percentOff(15), options: [card] },
        ),
        item(['Tulips', 'توليب', 'لالە'], 16000, 'heap_tulip', undefined, { options: [card] }),
        item(['Sunflowers', 'عباد الشمس', 'گوڵەبەڕۆژە'], 14000, 'heap_sunflower', undefined, {
          options: [card],
        }),
      ],
    ),
    category(
      '🪴',
      ['Plants', 'نباتات', 'ڕووەک'],
      [
        item(['House plant', 'نبتة منزلية', 'ڕووەکی ماڵ'], 12000, 'potted-plant', [
          'Needs little light and less water',
          'تحتاج ضوءاً قليلاً وماءً أقل',
          'کەمێک ڕووناکی و کەمتر ئاوی دەوێت',
        ]),
        item(['Cactus', 'صبار', 'کاکتوس'], 5000, 'cactus'),
        item(['Hyacinth', 'خزامى', 'سونبول'], 7000, 'hyacinth', undefined, amountOff(1500)),
      ],
    ),
  ],
};

/**
 * Prices are in dollars and may have cents, and amountOff counts in the same unit: the 3 on the
 * power bank is three dollars off 19.99. The phone lists its variants one by one, each a pair of
 * size and colour with its own price and stock, so not all pairs have to exist: there is no blue
 * one with 256 GB. Blue with 128 GB is listed with stock 0. The item's own price, 189, matches the
 * cheapest variant and should move with it.
 */
export const electronics: MenuSeed = {
  currency: 'USD',
  categories: [
    category(
      '📱',
      ['Phones', 'هواتف', 'مۆبایل'],
      [
        item(
          ['Kani One, 128 GB', 'كاني ون، 128 غيغابايت', 'کانی وەن، 128 گیگابایت'],
          189,
          'mobile-phone',
          [
            'Two SIM cards, a battery for two days',
            'شريحتان وبطارية تدوم يومين',
            'دوو سیمکارت، پاترییەک بۆ دوو ڕۆژ',
          ],
          {
            ...percentOff(10),
            variants: [
              {
                size: '128 GB',
                color: 'Black',
                hex: '#000000',
                price: 189,
                stock: 5,
                picture: 'mobile-phone',
              },
              {
                size: '256 GB',
                color: 'Black',
                hex: '#000000',
                price: 229,
                stock: 2,
                picture: 'mobile-phone',
              },
              {
                size: '128 GB',
                color: 'Blue',
                hex: '#3B82F6',
                price: 189,
                stock: 0,
                picture: 'mobile-phone',
              },
            ],
          },
        ),
        item(['Key phone', 'هاتف بأزرار', 'مۆبایلی دوگمەدار'], 24.5, 'telephone-receiver'),
        item(
          ['Charger, 33 W', 'شاحن 33 واط', 'شەحنکەر، 33 وات'],
          12.4,
          'box_electric-plug_2b3242_Kani',
          [
            'Half full in thirty minutes',
            'نصف الشحن في ثلاثين دقيقة',
            'نیوەی لە سی خولەکدا پڕ دەبێت',
          ],
        ),
        item(
          ['Power bank', 'باور بانك', 'پاوەر بانک'],
          19.99,
          'box_battery_3f8f5a_Kani',
          undefined,
          amountOff(3),
        ),
      ],
    ),
    category(
      '🎧',
      ['Sound and picture', 'صوت وصورة', 'دەنگ و وێنە'],
      [
        item(['Headphones', 'سماعات رأس', 'هێدفۆن'], 34.9, 'headphone', [
          'Without wires, forty hours of music',
          'لاسلكية، أربعون ساعة من الموسيقى',
          'بێ وایەر، چل کاتژمێر مۆسیقا',
        ]),
        item(['Speaker', 'مكبر صوت', 'سپیکەر'], 27.5, 'radio'),
        item(
          ['Television, 43 inch', 'تلفزيون 43 بوصة', 'تەلەفزیۆن، 43 ئینچ'],
          265,
          'television',
          undefined,
          percentOff(5),
        ),
        item(['Camera', 'كاميرا', 'کامێرا'], 349, 'camera-with-flash'),
      ],
    ),
    category(
      '💻',
      ['Computers', 'حواسيب', 'کۆمپیوتەر'],
      [
        item(['Laptop, 14 inch', 'لابتوب 14 بوصة', 'لاپتۆپ، 14 ئینچ'], 469, 'laptop'),
        item(['Mouse', 'ماوس', 'ماوس'], 8.29, 'computer-mouse'),
        item(
          ['Keyboard, three languages', 'لوحة مفاتيح بثلاث لغات', 'تەختەکلیل، سێ زمان'],
          16.75,
          'keyboard',
          [
            'English, Arabic and Kurdish letters',
            'أحرف إنجليزية وعربية وكردية',
            'پیتی ئینگلیزی، عەرەبی و کوردی',
          ],
        ),
      ],
    ),
  ],
};
