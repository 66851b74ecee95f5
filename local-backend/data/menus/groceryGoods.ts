/*
 * Holds the table of goods from which grocery menus are made, in compact rows that two small
 * helpers expand when the module loads. A group of rows shares a list of sizes and a kind of
 * package, and a row may replace either. The expanded goods are nested in parts, and the parts in
 * aisles. Position in that nesting matters as well as content, because the menu builder derives
 * the starting brand from it and stocks in that order. The size lists and helpers have to stand
 * above the table, which uses them at once.
 */
import type { Texts } from '../../records';
import { text } from './seed';

/** One kind of goods, which several brands sell in several sizes. */
export interface Goods {
  /**
   * The English name has a second use: together with the brand's it keys the chance that sets
   * price and discount. Rewording it can therefore change what the goods cost, while a change to
   * the Arabic or Kurdish name touches only the text.
   */
  name: Texts;
  /** How it is packed, and what stands on the package; without one, it lies in a heap. */
  packed?: string;
  /**
   * Becomes the second piece of the picture name, after the package or the word heap, as in
   * heap_tomato or can_fish followed by colour and brand. The pieces are joined by underscores, so
   * the names in this table use hyphens inside, as in bell-pepper.
   */
  drawing: string;
  /** In the first of its sizes. */
  price: number;
  /**
   * The first entry is the one the price belongs to, so moving another size to the front reprices
   * all of them. The order is also the order in which offers are made, and the later sizes are the
   * ones cut when a menu fills up. An empty list would offer nothing.
   */
  sizes: Size[];
}

/**
 * The unit is a key of the table below, not its printed text: litres are written l here and shown
 * as L in English. A misspelt unit fails to compile.
 */
export type Size = [amount: number, unit: keyof typeof UNITS];

/**
 * Supplies the unit text that closes each product name. The price calculation treats kg and l as a
 * thousand of the smaller unit and takes other units as they are, so a new large unit needs a
 * conversion there too, or its sizes would be priced as if they were tiny.
 */
export const UNITS = {
  g: text('g', 'غم', 'گم'),
  kg: text('kg', 'كغم', 'کگم'),
  ml: text('ml', 'مل', 'مل'),
  l: text('L', 'لتر', 'لیتر'),
  pieces: text('pieces', 'قطعة', 'دانە'),
};

/**
 * The order must match the parameters of text, since the triples are spread straight into it. All
 * three are plain strings, so the compiler can't notice two languages that have been swapped.
 */
type Triple = [en: string, ar: string, ckb: string];
/**
 * The fields go by position. Sizes come after the package, so a row with its own sizes names a
 * package as well, even when it is the same as the group's: Noodles repeats bag for that reason.
 * Leaving out both takes the group's values.
 */
type Row = [name: Triple, drawing: string, price: number, packed?: string, sizes?: Size[]];

/**
 * The kilo stands first, so prices in these groups are per kilo although half a kilo is smaller.
 * It serves loose vegetables and fruit, and also the packed meat and fish, where the same three
 * sizes are offered by each brand.
 */
const BY_WEIGHT: Size[] = [
  [1, 'kg'],
  [500, 'g'],
  [3, 'kg'],
];
/**
 * Used well beyond bags: for cheese, tins and frozen goods too, and as the own sizes of two kinds
 * of biscuits. A change here reaches all of them. White beans at 2500 for 400 g come to 5250 for
 * 900 g when the brand's price factor is 1, where a straight 2.25 times would be 5625.
 */
const BAGS: Size[] = [
  [400, 'g'],
  [900, 'g'],
];
/**
 * The second size is double the first, which multiplies the price by about 1.905 and not by 2.
 * Honey at 9000 then costs 17250 for 700 g at a brand factor of 1. Mayonnaise, amba and pickles
 * borrow this list inside a group that otherwise sells bottles.
 */
const JARS: Size[] = [
  [350, 'g'],
  [700, 'g'],
];
/**
 * Prices are for 5 kg, the middle size, which is why the list is not in rising order. Basmati rice
 * at 14000 gives 3250 for 1 kg and 26750 for 10 kg at a brand factor of 1, so the small sack costs
 * more per kilo. Washing powder uses these sizes as well.
 */
const SACKS: Size[] = [
  [5, 'kg'],
  [1, 'kg'],
  [10, 'kg'],
];
/**
 * Mixes litres and millilitres, which works because both are brought to millilitres before they
 * are compared. Water at 500 for 1 l comes to 250 for 330 ml and 1000 for 2 l at a brand factor of
 * 1. Sorting the list by size would turn the litre prices into prices for 330 ml.
 */
const BOTTLES: Size[] = [
  [1, 'l'],
  [330, 'ml'],
  [2, 'l'],
];
/**
 * Prices are for 400 ml. Ketchup at 2000 comes to 3500 for 750 ml at a brand factor of 1. Besides
 * sauces, the list serves cleaners, bath goods, dish soap and baby shampoo, so it is not tied to
 * one kind of package.
 */
const SMALL_BOTTLES: Size[] = [
  [400, 'ml'],
  [750, 'ml'],
];
/**
 * Prices are for the 60 g size. Two and a half times the weight costs about 2.34 times as much:
 * salted crisps at 500 come to 1250 for 150 g at a brand factor of 1, after rounding to a step of
 * 250.
 */
const SNACKS: Size[] = [
  [60, 'g'],
  [150, 'g'],
];
/**
 * Pieces have no larger unit, so the amounts are compared directly. Nappies at 7000 for 20 come to
 * 16500 for 50 at a brand factor of 1. Rubbish bags use this list too, though they are packed as
 * rolls.
 */
const BOXES: Size[] = [
  [20, 'pieces'],
  [50, 'pieces'],
];

/**
 * Expands rows and fills the gaps from the group: ketchup takes bottle and the small bottle sizes,
 * while mayonnaise brings jar and its own. An undefined package in a row means the group's, so a
 * row can't make itself loose in a packed group. That is why the bread group has no package and
 * its bagged rows name one. Goods without their own sizes share one array with their neighbours,
 * so it must not be changed in place.
 */
const goods = (sizes: Size[], packed: string | undefined, rows: Row[]): Goods[] =>
  rows.map(([name, drawing, price, ownPackage, ownSizes]) => ({
    name: text(...name),
    drawing,
    price,
    packed: ownPackage ?? packed,
    sizes: ownSizes ?? sizes,
  }));

/**
 * Lets a heading be written as a bare triple next to its goods. The type of the parts in an aisle
 * is taken from what this returns, so a field added here appears there without a second
 * declaration.
 */
const part = (name: Triple, list: Goods[]) => ({ name: text(...name), goods: list });

/**
 * One top-level category of the menu. Goods hang only from its parts, never from the aisle itself,
 * which is why the finished category has an empty list of items beside its subcategories.
 */
export interface Aisle {
  icon: string;
  name: Texts;
  /**
   * The order of the parts counts: each step moves the starting brand on by three, and parts
   * further down are stocked later in a round.
   */
  parts: ReturnType<typeof part>[];
}

/**
 * Order decides three things: how the menu is laid out, which brand each kind of goods starts
 * with, and who goes without when the count runs out within a round. Goods inserted in the middle
 * of a part move the later ones there on by one brand, and a new aisle moves those behind it by
 * five. Loose goods are offered in the first round only, so the fruit and vegetables stay at 60
 * offers however long the menu gets, while packed goods grow with each round.
 */
export const aisles: Aisle[] = [
  {
    icon: '🥬',
    name: text('Fruit and vegetables', 'فواكه وخضار', 'میوە و سەوزە'),
    parts: [
      part(
        ['Vegetables', 'خضار', 'سەوزە'],
        goods(BY_WEIGHT, undefined, [
          [['Tomatoes', 'طماطم', 'تەماتە'], 'tomato', 1000],
          [['Cucumbers', 'خيار', 'خەیار'], 'cucumber', 1000],
          [['Potatoes', 'بطاطا', 'پەتاتە'], 'potato', 750],
          [['Onions', 'بصل', 'پیاز'], 'onion', 750],
          [['Aubergines', 'باذنجان', 'باینجان'], 'eggplant', 1000],
          [['Carrots', 'جزر', 'گێزەر'], 'carrot', 1000],
          [['Sweet peppers', 'فلفل حلو', 'بیبەری شیرین'], 'bell-pepper', 1500],
          [['Lettuce', 'خس', 'کاهوو'], 'leafy-green', 1000],
          [['Broccoli', 'بروكلي', 'برۆکلی'], 'broccoli', 2500],
          [['Garlic', 'ثوم', 'سیر'], 'garlic', 3000],
        ]),
      ),
      part(
        ['Fruit', 'فواكه', 'میوە'],
        goods(BY_WEIGHT, undefined, [
          [['Apples', 'تفاح', 'سێو'], 'red-apple', 1500],
          [['Bananas', 'موز', 'مۆز'], 'banana', 1500],
          [['Oranges', 'برتقال', 'پرتەقاڵ'], 'tangerine', 1250],
          [['Grapes', 'عنب', 'ترێ'], 'grapes', 2500],
          [['Watermelon', 'رقي', 'شووتی'], 'watermelon', 750],
          [['Peaches', 'خوخ', 'خۆخ'], 'peach', 2500],
          [['Strawberries', 'فراولة', 'شلک'], 'strawberry', 4000],
          [['Lemons', 'ليمون', 'لیمۆ'], 'lemon', 2000],
          [['Pears', 'كمثرى', 'هەرمێ'], 'pear', 2500],
          [['Mangoes', 'مانجو', 'مانگۆ'], 'mango', 4500],
        ]),
      ),
    ],
  },
  {
    icon: '🥛',
    name: text('Milk, cheese and eggs', 'ألبان وأجبان وبيض', 'شیر، پەنیر و هێلکە'),
    parts: [
      part(
        ['Milk and yoghurt', 'حليب ولبن', 'شیر و ماست'],
        goods(BOTTLES, 'carton', [
          [['Fresh milk', 'حليب طازج', 'شیری تازە'], 'cow-face', 1750],
          [['Low-fat milk', 'حليب قليل الدسم', 'شیری کەم چەوری'], 'glass-of-milk', 1750],
          [['Ayran', 'لبن عيران', 'ماستاو'], 'droplet', 1000, 'bottle'],
          [
            ['Yoghurt', 'لبن', 'ماست'],
            'cow',
            1500,
            'tub',
            [
              [500, 'g'],
              [1, 'kg'],
            ],
          ],
          [
            ['Strawberry yoghurt', 'لبن بالفراولة', 'ماستی شلک'],
            'strawberry',
            750,
            'tub',
            [
              [150, 'g'],
              [400, 'g'],
            ],
          ],
          [
            ['Cream', 'قيمر', 'قەیماخ'],
            'custard',
            2500,
            'tub',
            [
              [200, 'g'],
              [400, 'g'],
            ],
          ],
        ]),
      ),
      part(
        ['Cheese and butter', 'أجبان وزبدة', 'پەنیر و کەرە'],
        goods(BAGS, 'tub', [
          [['White cheese', 'جبن أبيض', 'پەنیری سپی'], 'cheese-wedge', 4500],
          [['Sheep’s cheese', 'جبن غنم', 'پەنیری مەڕ'], 'ewe', 8000],
          [
            ['Cheese triangles', 'جبن مثلثات', 'پەنیری سێگۆشە'],
            'cheese-wedge',
            2000,
            'box',
            [
              [8, 'pieces'],
              [24, 'pieces'],
            ],
          ],
          [
            ['Butter', 'زبدة', 'کەرە'],
            'butter',
            3000,
            'box',
            [
              [200, 'g'],
              [400, 'g'],
            ],
          ],
          [
            ['Eggs', 'بيض', 'هێلکە'],
            'egg',
            5500,
            'box',
            [
              [30, 'pieces'],
              [12, 'pieces'],
            ],
          ],
        ]),
      ),
    ],
  },
  {
    icon: '🍞',
    name: text('Bread and breakfast', 'خبز وفطور', 'نان و بەیانی'),
    parts: [
      part(
        ['Bread', 'خبز', 'نان'],
        goods(
          [
            [5, 'pieces'],
            [10, 'pieces'],
          ],
          undefined,
          [
            [['Samoon', 'صمون', 'سەموون'], 'baguette-bread', 1000],
            [['Flat bread', 'خبز رقاق', 'نانی تیری'], 'flatbread', 1000],
            [['Toast bread', 'خبز توست', 'نانی تۆست'], 'bread', 1500, 'bag', [[450, 'g']]],
            [
              ['Croissants', 'كرواسون', 'کرواسان'],
              'croissant',
              1250,
              'bag',
              [
                [4, 'pieces'],
                [8, 'pieces'],
              ],
            ],
          ],
        ),
      ),
      part(
        ['Spreads', 'للدهن على الخبز', 'بۆ سەر نان'],
        goods(JARS, 'jar', [
          [['Honey', 'عسل', 'هەنگوین'], 'honeybee', 9000],
          [['Fig jam', 'مربى التين', 'مرەبای هەنجیر'], 'grapes', 3000],
          [['Apricot jam', 'مربى المشمش', 'مرەبای قەیسی'], 'peach', 3000],
          [['Strawberry jam', 'مربى الفراولة', 'مرەبای شلک'], 'strawberry', 3000],
          [['Date syrup', 'دبس تمر', 'دۆشاوی خورما'], 'palm-tree', 2500],
          [['Tahini', 'راشي', 'ڕاشی'], 'seedling', 3500],
          [['Chocolate spread', 'كريم شوكولاتة', 'کرێمی چۆکلێت'], 'chocolate-bar', 4000],
          [
            ['Corn flakes', 'كورن فليكس', 'کۆرن فلەیکس'],
            'ear-of-corn',
            3500,
            'box',
            [
              [375, 'g'],
              [750, 'g'],
            ],
          ],
          [
            ['Oats', 'شوفان', 'شۆفان'],
            'bowl-with-spoon',
            3000,
            'box',
            [
              [500, 'g'],
              [1, 'kg'],
            ],
          ],
        ]),
      ),
    ],
  },
  {
    icon: '🍚',
    name: text('Rice, pasta and pulses', 'رز ومعكرونة وبقوليات', 'برنج، مەعکەرۆنە و دانەوێڵە'),
    parts: [
      part(
        ['Rice and flour', 'رز وطحين', 'برنج و ئارد'],
        goods(SACKS, 'sack', [
          [['Basmati rice', 'رز بسمتي', 'برنجی بەسمەتی'], 'cooked-rice', 14000],
          [['Kurdish rice', 'رز كردي', 'برنجی کوردی'], 'sheaf-of-rice', 17500],
          [['Amber rice', 'رز عنبر', 'برنجی عەنبەر'], 'sheaf-of-rice', 16000],
          [['Bulgur', 'برغل', 'ساوەر'], 'ear-of-corn', 8000],
          [['Flour', 'طحين', 'ئارد'], 'bread', 5500],
        ]),
      ),
      part(
        ['Pasta', 'معكرونة', 'مەعکەرۆنە'],
        goods(BAGS, 'bag', [
          [['Spaghetti', 'سباغيتي', 'سپاگێتی'], 'spaghetti', 1000],
          [['Macaroni', 'معكرونة', 'مەعکەرۆنە'], 'steaming-bowl', 1000],
          [
            ['Noodles', 'نودلز', 'نودڵز'],
            'steaming-bowl',
            500,
            'bag',
            [
              [75, 'g'],
              [375, 'g'],
            ],
          ],
          [['Vermicelli', 'شعرية', 'شەعریە'], 'spaghetti', 1000],
        ]),
      ),
      part(
        ['Pulses', 'بقوليات', 'دانەوێڵە'],
        goods(BAGS, 'bag', [
          [['Red lentils', 'عدس أحمر', 'نیسکی سوور'], 'beans', 1750],
          [['Chickpeas', 'حمص', 'نۆک'], 'falafel', 2000],
          [['White beans', 'فاصوليا بيضاء', 'فاسۆلیای سپی'], 'beans', 2500],
          [['Broad beans', 'باقلاء', 'پاقلە'], 'pea-pod', 2250],
        ]),
      ),
    ],
  },
  {
    icon: '🫒',
    name: text('Oil, sauces and spices', 'زيوت وصلصات وبهارات', 'زەیت، سۆس و بەهارات'),
    parts: [
      part(
        ['Oil and vinegar', 'زيت وخل', 'زەیت و سرکە'],
        goods(BOTTLES, 'bottle', [
          [['Sunflower oil', 'زيت عباد الشمس', 'زەیتی گوڵەبەڕۆژە'], 'sunflower', 2750],
          [['Olive oil', 'زيت زيتون', 'زەیتی زەیتوون'], 'olive', 9500],
          [['Grape vinegar', 'خل العنب', 'سرکەی ترێ'], 'grapes', 1500],
          [['Pomegranate molasses', 'دبس رمان', 'دۆشاوی هەنار'], 'cherries', 3500],
        ]),
      ),
      part(
        ['Sauces', 'صلصات', 'سۆس'],
        goods(SMALL_BOTTLES, 'bottle', [
          [['Ketchup', 'كاتشب', 'کەچەپ'], 'tomato', 2000],
          [['Hot sauce', 'صوص حار', 'سۆسی توون'], 'hot-pepper', 1750],
          [['Mayonnaise', 'مايونيز', 'مایۆنێز'], 'egg', 2500, 'jar', JARS],
          [['Amba', 'عنبة', 'عەمبە'], 'mango', 2000, 'jar', JARS],
          [['Pickles', 'مخلل', 'ترشیات'], 'cucumber', 2500, 'jar', JARS],
        ]),
      ),
      part(
        ['Spices', 'بهارات', 'بەهارات'],
        goods(
          [
            [100, 'g'],
            [250, 'g'],
          ],
          'jar',
          [
            [['Sumac', 'سماق', 'سماق'], 'herb', 1500],
            [['Turmeric', 'كركم', 'زەردەچەوە'], 'ginger-root', 1500],
            [['Biryani spice', 'بهارات برياني', 'بەهاراتی بریانی'], 'curry-rice', 2000],
            [['Black pepper', 'فلفل أسود', 'بیبەری ڕەش'], 'hot-pepper', 2500],
            [['Dried mint', 'نعناع يابس', 'نەعنای وشک'], 'herb', 1250],
            [['Salt', 'ملح', 'خوێ'], 'salt', 500],
          ],
        ),
      ),
    ],
  },
  {
    icon: '🥫',
    name: text('Tins', 'معلبات', 'قوتووکراو'),
    parts: [
      part(
        ['Vegetables in tins', 'خضار معلبة', 'سەوزەی قوتوو'],
        goods(BAGS, 'can', [
          [['Tomato paste', 'معجون طماطم', 'دۆشاوی تەماتە'], 'tomato', 1500],
          [['Sweetcorn', 'ذرة حلوة', 'گەنمەشامی'], 'ear-of-corn', 1500],
          [['Peas', 'بزاليا', 'بەزالیا'], 'pea-pod', 1250],
          [['Mushrooms', 'فطر', 'قارچک'], 'brown-mushroom', 1750],
          [['Hummus', 'حمص بالطحينة', 'حومس'], 'falafel', 1500],
          [['Olives', 'زيتون', 'زەیتوون'], 'olive', 3000],
        ]),
      ),
      part(
        ['Fish and meat in tins', 'أسماك ولحوم معلبة', 'ماسی و گۆشتی قوتوو'],
        goods(
          [
            [160, 'g'],
            [340, 'g'],
          ],
          'can',
          [
            [['Tuna', 'تونة', 'تونە'], 'fish', 2000],
            [['Sardines', 'سردين', 'ساردین'], 'tropical-fish', 1500],
            [['Beef', 'لحم بقر', 'گۆشتی مانگا'], 'cow', 3500],
          ],
        ),
      ),
    ],
  },
  {
    icon: '🍗',
    name: text('Meat and frozen', 'لحوم ومجمدات', 'گۆشت و بەستوو'),
    parts: [
      part(
        ['Meat and fish', 'لحوم وأسماك', 'گۆشت و ماسی'],
        goods(BY_WEIGHT, 'tub', [
          [['Chicken', 'دجاج', 'مریشک'], 'chicken', 4500],
          [['Chicken legs', 'أفخاذ دجاج', 'ڕانی مریشک'], 'poultry-leg', 4000],
          [['Lamb', 'لحم غنم', 'گۆشتی بەرخ'], 'cut-of-meat', 18000],
          [['Minced beef', 'لحم بقر مفروم', 'گۆشتی هاڕاوی مانگا'], 'cow-face', 13000],
          [['Carp', 'سمك كارب', 'ماسی کارپ'], 'fish', 6000],
        ]),
      ),
      part(
        ['Frozen', 'مجمدات', 'بەستوو'],
        goods(BAGS, 'bag', [
          [['Fries', 'بطاطا للقلي', 'پەتاتەی سوورکردنەوە'], 'french-fries', 2500],
          [['Okra', 'بامية', 'بامیە'], 'pea-pod', 2500],
          [['Kubba', 'كبة', 'کوبە'], 'falafel', 5000],
          [['Pizza', 'بيتزا', 'پیتزا'], 'pizza', 3500, 'box'],
          [
            ['Vanilla ice cream', 'آيس كريم فانيلا', 'ئایس کرێمی ڤانیلا'],
            'soft-ice-cream',
            3000,
            'tub',
          ],
        ]),
      ),
    ],
  },
  {
    icon: '🍫',
    name: text('Snacks and sweets', 'تسالي وحلويات', 'چەرەزات و شیرینی'),
    parts: [
      part(
        ['Crisps and nuts', 'شيبس ومكسرات', 'چپس و چەرەزات'],
        goods(SNACKS, 'bag', [
          [['Salted crisps', 'شيبس مملح', 'چپسی سوێر'], 'potato', 500],
          [['Paprika crisps', 'شيبس بالفلفل', 'چپسی بیبەر'], 'hot-pepper', 500],
          [['Cheese puffs', 'نفيش بالجبن', 'پفەکی پەنیر'], 'cheese-wedge', 500],
          [['Popcorn', 'بوشار', 'گەنمەشامی پفدراو'], 'popcorn', 750],
          [['Peanuts', 'فستق عبيد', 'فستقی سوودانی'], 'peanuts', 1000],
          [['Sunflower seeds', 'حب شمس', 'گوڵەبەڕۆژە'], 'sunflower', 750],
        ]),
      ),
      part(
        ['Chocolate and biscuits', 'شوكولاتة وبسكويت', 'چۆکلێت و پسکیت'],
        goods(SNACKS, 'bar', [
          [['Milk chocolate', 'شوكولاتة بالحليب', 'چۆکلێتی شیر'], 'chocolate-bar', 1000],
          [['Chocolate with hazelnuts', 'شوكولاتة بالبندق', 'چۆکلێتی فندق'], 'chestnut', 1250],
          [['Tea biscuits', 'بسكويت شاي', 'پسکیتی چا'], 'cookie', 750, 'box', BAGS],
          [['Date biscuits', 'بسكويت بالتمر', 'پسکیتی خورما'], 'palm-tree', 1000, 'box', BAGS],
          [['Sweets', 'جكليت', 'شەکرۆکە'], 'candy', 1000, 'bag'],
          [['Lollipops', 'مصاصات', 'مژمژە'], 'lollipop', 250, 'bag'],
        ]),
      ),
    ],
  },
  {
    icon: '🥤',
    name: text('Drinks', 'مشروبات', 'خواردنەوە'),
    parts: [
      part(
        ['Cold drinks', 'مشروبات باردة', 'ساردەمەنی'],
        goods(BOTTLES, 'bottle', [
          [['Water', 'ماء', 'ئاو'], 'droplet', 500],
          [['Sparkling water', 'ماء غازي', 'ئاوی گازی'], 'bubbles', 750],
          [['Cola', 'كولا', 'کۆلا'], 'ice', 1000],
          [['Orange juice', 'عصير برتقال', 'شەربەتی پرتەقاڵ'], 'tangerine', 1500, 'carton'],
          [['Pomegranate juice', 'عصير رمان', 'شەربەتی هەنار'], 'cherries', 2000, 'carton'],
          [['Mango juice', 'عصير مانجو', 'شەربەتی مانگۆ'], 'mango', 1500, 'carton'],
          [['Lemonade', 'شراب الليمون', 'شەربەتی لیمۆ'], 'lemon', 1250],
        ]),
      ),
      part(
        ['Tea and coffee', 'شاي وقهوة', 'چا و قاوە'],
        goods(
          [
            [450, 'g'],
            [200, 'g'],
          ],
          'box',
          [
            [['Black tea', 'شاي أسود', 'چای ڕەش'], 'teapot', 4000],
            [['Green tea', 'شاي أخضر', 'چای سەوز'], 'leaf-fluttering-in-wind', 3500],
            [['Ground coffee', 'قهوة مطحونة', 'قاوەی هاڕاو'], 'hot-beverage', 6000, 'bag'],
            [['Instant coffee', 'قهوة سريعة', 'قاوەی خێرا'], 'hot-beverage', 7500, 'jar'],
            [
              ['Sugar', 'سكر', 'شەکر'],
              'candy',
              1250,
              'bag',
              [
                [1, 'kg'],
                [5, 'kg'],
              ],
            ],
          ],
        ),
      ),
    ],
  },
  {
    icon: '🧽',
    name: text('Cleaning', 'تنظيف', 'پاککردنەوە'),
    parts: [
      part(
        ['Laundry and dishes', 'غسيل وصحون', 'جلشتن و قاپشتن'],
        goods(SACKS, 'box', [
          [['Washing powder', 'مسحوق غسيل', 'پاودەری جلشتن'], 't-shirt', 9000],
          [['Fabric softener', 'منعم أقمشة', 'نەرمکەرەوەی جل'], 'blossom', 3000, 'bottle', BOTTLES],
          [
            ['Dish soap', 'سائل جلي', 'سابوونی قاپ'],
            'fork-and-knife-with-plate',
            1500,
            'pump',
            SMALL_BOTTLES,
          ],
          [
            ['Sponges', 'إسفنج', 'ئیسفەنج'],
            'sponge',
            1000,
            'bag',
            [
              [3, 'pieces'],
              [6, 'pieces'],
            ],
          ],
        ]),
      ),
      part(
        ['Around the house', 'للبيت', 'بۆ ماڵ'],
        goods(SMALL_BOTTLES, 'spray', [
          [['Glass cleaner', 'منظف زجاج', 'پاککەرەوەی شووشە'], 'window', 2000],
          [['Kitchen cleaner', 'منظف مطبخ', 'پاککەرەوەی چێشتخانە'], 'cooking', 2250],
          [['Floor cleaner', 'منظف أرضيات', 'پاککەرەوەی زەوی'], 'bucket', 2500, 'bottle', BOTTLES],
          [['Rubbish bags', 'أكياس نفايات', 'کیسەی خۆڵ'], 'wastebasket', 1500, 'roll', BOXES],
          [
            ['Kitchen paper', 'ورق مطبخ', 'کلێنسی چێشتخانە'],
            'roll-of-paper',
            2000,
            'roll',
            [
              [2, 'pieces'],
              [6, 'pieces'],
            ],
          ],
        ]),
      ),
    ],
  },
  {
    icon: '🧴',
    name: text('Care', 'عناية شخصية', 'چاودێری کەسی'),
    parts: [
      part(
        ['Bath', 'الحمام', 'گەرماو'],
        goods(SMALL_BOTTLES, 'pump', [
          [['Shampoo', 'شامبو', 'شامپۆ'], 'shower', 3000],
          [['Hand soap', 'صابون يدين', 'سابوونی دەست'], 'soap', 1750],
          [['Shower gel', 'جل استحمام', 'جێلی خۆشتن'], 'bathtub', 3500],
          [
            ['Toothpaste', 'معجون أسنان', 'هەویری ددان'],
            'toothbrush',
            1500,
            'tube',
            [
              [75, 'ml'],
              [125, 'ml'],
            ],
          ],
          [
            ['Razors', 'شفرات حلاقة', 'مووسی ڕیش'],
            'razor',
            2500,
            'bag',
            [
              [5, 'pieces'],
              [10, 'pieces'],
            ],
          ],
          [
            ['Tissues', 'مناديل', 'کلێنس'],
            'feather',
            1000,
            'box',
            [
              [200, 'pieces'],
              [500, 'pieces'],
            ],
          ],
        ]),
      ),
      part(
        ['Baby', 'أطفال', 'منداڵ'],
        goods(BOXES, 'bag', [
          [['Nappies', 'حفاضات', 'دایبی'], 'baby-chick', 7000],
          [['Wet wipes', 'مناديل مبللة', 'کلێنسی تەڕ'], 'droplet', 1500],
          [['Baby shampoo', 'شامبو أطفال', 'شامپۆی منداڵ'], 'duck', 3000, 'pump', SMALL_BOTTLES],
        ]),
      ),
    ],
  },
];
