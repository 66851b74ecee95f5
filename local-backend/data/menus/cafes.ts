/*
 * Describes what the sample coffee house and tea house sell, as seeds made with the helpers from
 * `seed`. Each item gives its names, a price and a picture, then optionally a description and an
 * object with options or a discount. Texts come in threes, always English, Arabic, Kurdish, and
 * are told apart by position alone. Both menus end with the same baked goods, and the coffees
 * share their groups of options.
 */
import { category, item, type MenuSeed, type OptionGroupSeed, percentOff, text } from './seed';

/**
 * Makes a new group for each drink, from the price of its smallest cup: 3500 gives 3500, 4500 and
 * 5250, and 4000 gives 4000, 5000 and 5750. The options hold whole prices, not surcharges, which
 * is why the group sets `replacesPrice`. The smallest size stands first, and `firstChoices` in
 * createOrder.ts picks the first option of a required group.
 */
const cupSize = (small: number): OptionGroupSeed => ({
  name: text('Size', 'الحجم', 'قەبارە'),
  replacesPrice: true,
  required: true,
  options: [
    { name: text('Small', 'صغير', 'بچووک'), price: small },
    { name: text('Medium', 'وسط', 'ناوەند'), price: small + 1000 },
    { name: text('Large', 'كبير', 'گەورە'), price: small + 1750 },
  ],
});

/**
 * Unlike the sizes, these prices are surcharges, so the ordinary milk costs 0. The group is
 * required, and the free choice stands first. One object serves all the drinks that offer it, so a
 * change here reaches the lattes, the cappuccino and the mocha together.
 */
const milk: OptionGroupSeed = {
  name: text('Milk', 'الحليب', 'شیر'),
  required: true,
  options: [
    { name: text('Cow’s milk', 'حليب بقري', 'شیری مانگا'), price: 0 },
    { name: text('Oat milk', 'حليب الشوفان', 'شیری شۆفان'), price: 1000 },
    { name: text('Almond milk', 'حليب اللوز', 'شیری بادەم'), price: 1000 },
  ],
};

/**
 * Not required, so sample orders made through `firstChoices` come without any of these. `upTo` is
 * 3 while there are four options, so the full set can't be taken at once.
 */
const coffeeExtras: OptionGroupSeed = {
  name: text('Add', 'إضافات', 'زیادکراو'),
  upTo: 3,
  options: [
    { name: text('Another shot', 'شوت إضافي', 'شۆتێکی تر'), price: 1000 },
    { name: text('Vanilla', 'فانيلا', 'ڤانیلا'), price: 500 },
    { name: text('Caramel', 'كراميل', 'کارامێل'), price: 500 },
    { name: text('Cardamom', 'هيل', 'هێل'), price: 250 },
  ],
};

/**
 * Kept apart because the coffee house and the tea house both list it. They hold the same object,
 * so a new price or item shows up in both, and code that changed it in place for one would change
 * it for the other.
 */
const bakes = category(
  '🥐',
  ['Baked today', 'مخبوزات اليوم', 'کوڵێرەی ئەمڕۆ'],
  [
    item(['Croissant', 'كرواسون', 'کرواسان'], 2000, 'croissant', [
      'With real butter, from six in the morning',
      'بالزبدة الطبيعية، من السادسة صباحاً',
      'بە کەرەی ڕاستەقینە، لە شەشی بەیانییەوە',
    ]),
    item(['Date kleicha', 'كليچة تمر', 'کولیچەی خورما'], 1500, 'plate_cookies', [
      'The cookie of every holiday',
      'كعكة كل عيد',
      'کولیچەی هەموو جەژنێک',
    ]),
    item(['Chocolate doughnut', 'دونات بالشوكولاتة', 'دۆناتی چۆکلێت'], 1750, 'doughnut'),
    item(
      ['Cheesecake', 'تشيز كيك', 'چیزکێک'],
      4500,
      'shortcake',
      ['With strawberries', 'مع الفراولة', 'لەگەڵ شلک'],
      percentOff(10),
    ),
    item(['Waffle', 'وافل', 'وافڵ'], 5000, 'waffle', [
      'With honey and cream',
      'مع العسل والقشطة',
      'لەگەڵ هەنگوین و قەیماخ',
    ]),
  ],
);

/**
 * Where a drink comes in sizes, its own price repeats the number given to `cupSize`, so that the
 * price on the menu is that of the small cup; change the two together. Iced latte has no sizes and
 * keeps its single price of 4500. It passes `undefined` for the description because the options
 * are the argument after it. Renaming an item in English affects sample orders, since `lineOf` in
 * createOrder.ts finds items by that exact name and throws when there is none.
 */
export const coffeeHouse: MenuSeed = {
  categories: [
    category(
      '☕',
      ['Hot coffee', 'قهوة ساخنة', 'قاوەی گەرم'],
      [
        item(['Turkish coffee', 'قهوة تركية', 'قاوەی تورکی'], 2000, 'cup_turkish', [
          'In a copper pot, with cardamom if you like',
          'في دلة نحاس، مع الهيل إن رغبت',
          'لە جەزوەی مسدا، بە هێلەوە ئەگەر حەز بکەیت',
        ]),
        item(['Espresso', 'إسبريسو', 'ئێسپرێسۆ'], 2000, 'cup_espresso'),
        item(
          ['Latte', 'لاتيه', 'لاتێ'],
          3500,
          'cup_latte',
          ['One shot and a lot of milk', 'شوت واحد وحليب كثير', 'یەک شۆت و شیرێکی زۆر'],
          { options: [cupSize(3500), milk, coffeeExtras] },
        ),
        item(
          ['Cappuccino', 'كابتشينو', 'کاپوچینۆ'],
          3500,
          'cup_cappuccino',
          ['With thick foam and cinnamon', 'مع رغوة كثيفة وقرفة', 'لەگەڵ کەفێکی خەست و دارچین'],
          { options: [cupSize(3500), milk, coffeeExtras] },
        ),
        item(
          ['Mocha', 'موكا', 'مۆکا'],
          4000,
          'cup_mocha',
          ['Coffee and dark chocolate', 'قهوة وشوكولاتة داكنة', 'قاوە و چۆکلێتی تاریک'],
          { ...percentOff(15), options: [cupSize(4000), milk] },
        ),
        item(['Pistachio coffee', 'قهوة الفستق', 'قاوەی قەزوان'], 3000, 'cup_matcha', [
          'Wild pistachio from the mountains, without caffeine',
          'فستق بري من الجبال، بلا كافيين',
          'قەزوانی چیا، بێ کافایین',
        ]),
      ],
    ),
    category(
      '🧊',
      ['Cold', 'مشروبات باردة', 'ساردەمەنی'],
      [
        item(['Iced latte', 'آيس لاتيه', 'ئایس لاتێ'], 4500, 'bubble-tea', undefined, {
          options: [milk, coffeeExtras],
        }),
        item(['Mint lemonade', 'ليمون بالنعناع', 'لیمۆ و نەعنا'], 3500, 'tropical-drink', [
          'With crushed ice',
          'مع ثلج مجروش',
          'لەگەڵ سەهۆڵی وردکراو',
        ]),
        item(
          ['Strawberry milkshake', 'ميلك شيك فراولة', 'میڵکشەیکی شلک'],
          4500,
          'board_cup-with-straw_strawberry',
        ),
        item(
          ['Pomegranate juice', 'عصير رمان', 'شەربەتی هەنار'],
          4000,
          'bottle_cherries_a8203a_Fresh',
          [
            'From Halabja, pressed when you order',
            'من حلبجة، يُعصر عند الطلب',
            'لە هەڵەبجەوە، لە کاتی داواکردندا دەگوشرێت',
          ],
        ),
      ],
    ),
    category(
      '🍳',
      ['Breakfast', 'فطور', 'نانی بەیانی'],
      [
        item(
          ['Eggs with tomato', 'بيض بالطماطم', 'هێلکە و تەماتە'],
          4000,
          'plate_egg_tomato_bread',
          ['With warm bread and tea', 'مع خبز حار وشاي', 'لەگەڵ نانی گەرم و چا'],
        ),
        item(['Honey and gaymar', 'كيمر وعسل', 'هەنگوین و قەیماخ'], 5000, 'board_honey-pot_bread', [
          'Buffalo cream and mountain honey',
          'قشطة جاموس وعسل جبلي',
          'قەیماخی گامێش و هەنگوینی چیا',
        ]),
        item(['Pancakes', 'بان كيك', 'پانکێک'], 5500, 'pancakes'),
      ],
    ),
    bakes,
  ],
};

/**
 * No tea has options, so each has just the one price. A picture is chosen for its looks and
 * needn't match the name: milk tea borrows the cappuccino cup, and dried lime tea the saffron one.
 */
export const teaHouse: MenuSeed = {
  categories: [
    category(
      '🫖',
      ['Tea', 'شاي', 'چا'],
      [
        item(['Iraqi tea', 'شاي عراقي', 'چای عێراقی'], 500, 'cup_tea', [
          'Dark, sweet and hot, in a glass',
          'ثقيل وحلو وساخن، في استكان',
          'تۆخ، شیرین و گەرم، لە ئیستیکاندا',
        ]),
        item(['Cardamom tea', 'شاي بالهيل', 'چای هێل'], 750, 'teapot'),
        item(['Dried lime tea', 'شاي نومي بصرة', 'چای لیمۆی وشک'], 1000, 'cup_saffron', [
          'Basra’s own: tart and golden',
          'من البصرة: حامض وذهبي',
          'تایبەتی بەسرە: ترش و زێڕین',
        ]),
        item(['Green tea', 'شاي أخضر', 'چای سەوز'], 1000, 'cup_green-tea'),
        item(['Milk tea', 'شاي بالحليب', 'شیرچا'], 1250, 'cup_cappuccino'),
      ],
    ),
    bakes,
  ],
};
