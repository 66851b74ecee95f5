/*
 * Builds the menus of a burger restaurant and a pizzeria from option groups, item calls and
 * ready-made categories. Option groups come first because the menus refer to them as the module
 * loads; a const used before its declaration would throw. The burgers share the same two group
 * objects, while pizzas go through pizzaOf, which works out size prices for each one. Both menus
 * also include the same imported starters or drinks objects that other menus use, so those must be
 * treated as read-only.
 */
import { category, item, type MenuSeed, type OptionGroupSeed, percentOff, text } from './seed';
import { desserts, drinks, starters } from './shared';

/**
 * Five options but upTo is 4, so the list offers one more than may be taken together. Unlike the
 * pizza sizes, this group does not set replacesPrice: its prices come on top, so a 6500 burger
 * with cheese and egg is 6500 + 750 + 750 = 8000.
 */
const burgerExtras: OptionGroupSeed = {
  name: text('Extras', 'إضافات', 'زیادکراو'),
  upTo: 4,
  options: [
    { name: text('Cheese', 'جبن', 'پەنیر'), price: 750 },
    { name: text('Second patty', 'قطعة لحم ثانية', 'پارچە گۆشتی دووەم'), price: 2500 },
    { name: text('Mushrooms', 'فطر', 'قارچک'), price: 750 },
    { name: text('Jalapeño', 'هالبينو', 'هەلەپینۆ'), price: 500 },
    { name: text('Egg', 'بيض', 'هێلکە'), price: 750 },
  ],
};

/**
 * Required, yet each sauce costs 0, so the choice has to be made but leaves the price of the
 * burger alone.
 */
const sauce: OptionGroupSeed = {
  name: text('Sauce', 'الصوص', 'سۆس'),
  required: true,
  options: [
    { name: text('House sauce', 'صوص البيت', 'سۆسی ماڵ'), price: 0 },
    { name: text('Barbecue', 'باربكيو', 'باربیکیو'), price: 0 },
    { name: text('Hot', 'حار', 'توون'), price: 0 },
  ],
};

/**
 * The night combo refers to Fries, Onion rings and Coleslaw by their English names, so renaming
 * one here means changing the combo too. The picture words describe what is drawn and need not
 * match the dish: the onion rings use 'plate_cookies_sauce'.
 */
const sides = category(
  '🍟',
  ['Sides', 'أطباق جانبية', 'لاتەنیشت'],
  [
    item(['Fries', 'بطاطا مقلية', 'پەتاتەی سوورکراوە'], 2500, 'french-fries', [
      'Cut by hand, fried twice',
      'مقطعة يدوياً ومقلية مرتين',
      'دەستبڕ، دوو جار سوورکراوەتەوە',
    ]),
    item(['Chicken wings', 'أجنحة دجاج', 'باڵی مریشک'], 5000, 'board_poultry-leg_hot-pepper', [
      'Eight wings, hot or mild',
      'ثمانية أجنحة، حارة أو خفيفة',
      'هەشت باڵ، توون یان ئاسایی',
    ]),
    item(['Onion rings', 'حلقات البصل', 'ئەڵقەی پیاز'], 3000, 'plate_cookies_sauce'),
    item(['Coleslaw', 'كول سلو', 'کۆڵسلۆ'], 2000, 'bowl_tabbouleh'),
  ],
);

/**
 * The combo comes first but names burgers, sides and drinks that stand further down; its choices
 * hold plain strings, so the compiler will not notice one that no longer matches an English item
 * name. Mountain burger is not among the choices. Where an item has both a discount and other
 * extras, percentOff is spread into the object next to combo or options, since item takes a single
 * argument for all extras. The category order in the array is the order of the menu, with sides
 * and drinks last.
 */
export const burgers: MenuSeed = {
  categories: [
    category(
      '🔥',
      ['Offers', 'عروض', 'ئۆفەرەکان'],
      [
        item(
          ['Night Owl Combo', 'كومبو سهرة الليل', 'کۆمبۆی شەونشینی'],
          9000,
          'board_hamburger_french-fries_cup-with-straw',
          [
            'A burger, fries and a drink, for the late hours',
            'برغر وبطاطا ومشروب لساعات الليل',
            'بەرگر، پەتاتە و خواردنەوە بۆ کاتە درەنگەکان',
          ],
          {
            ...percentOff(25),
            combo: {
              offered: { from: 3, to: 7 },
              slots: [
                {
                  name: text('Burger', 'البرغر', 'بەرگر'),
                  choices: [
                    { item: 'Classic burger' },
                    { item: 'Crispy chicken burger' },
                    { item: 'Mushroom burger' },
                  ],
                },
                {
                  name: text('Side', 'طبق جانبي', 'لاتەنیشت'),
                  choices: [{ item: 'Fries' }, { item: 'Onion rings' }, { item: 'Coleslaw' }],
                },
                {
                  name: text('Drink', 'المشروب', 'خواردنەوە'),
                  choices: [{ item: 'Zagros Cola' }, { item: 'Mint lemonade' }, { item: 'Water' }],
                },
              ],
            },
          },
        ),
      ],
    ),
    category(
      '🍔',
      ['Burgers', 'برغر', 'بەرگر'],
      [
        item(
          ['Classic burger', 'برغر كلاسيك', 'بەرگری کلاسیک'],
          6500,
          'hamburger',
          [
            'Two smashed patties, cheese, pickles and house sauce',
            'قطعتا لحم سماش وجبن ومخلل وصوص البيت',
            'دوو پارچە گۆشتی سماش، پەنیر، ترشیات و سۆسی ماڵ',
          ],
          { options: [sauce, burgerExtras] },
        ),
        item(
          ['Crispy chicken burger', 'برغر دجاج كرسبي', 'بەرگری مریشکی کریسپی'],
          6000,
          'board_hamburger_poultry-leg',
          [
            'Buttermilk chicken, lettuce and garlic mayonnaise',
            'دجاج متبل باللبن وخس ومايونيز بالثوم',
            'مریشکی خوساو لە ماستاو، کاهوو و مایۆنێزی سیر',
          ],
          { ...percentOff(20), options: [sauce, burgerExtras] },
        ),
        item(
          ['Mushroom burger', 'برغر بالفطر', 'بەرگری قارچک'],
          7500,
          'board_hamburger_brown-mushroom',
          [
            'With buttered mushrooms and melted cheese',
            'مع فطر بالزبدة وجبن ذائب',
            'لەگەڵ قارچکی کەرەیی و پەنیری تواوە',
          ],
          { options: [sauce, burgerExtras] },
        ),
        item(
          ['Mountain burger', 'برغر الجبل', 'بەرگری چیا'],
          9500,
          'board_hamburger_cheese-wedge_onion',
          [
            'Three patties with local cheese; bring friends',
            'ثلاث قطع لحم مع جبن محلي، تكفي لصديقين',
            'سێ پارچە گۆشت لەگەڵ پەنیری خۆماڵی، بەشی دوو هاوڕێ دەکات',
          ],
          { options: [sauce, burgerExtras] },
        ),
      ],
    ),
    category(
      '🌯',
      ['Wraps and sandwiches', 'لفات وسندويشات', 'لەفە و ساندویچ'],
      [
        item(['Shawarma wrap', 'لفة شاورما', 'لەفەی شاورمە'], 3500, 'burrito', [
          'Chicken from the spit with garlic sauce',
          'دجاج من السيخ مع صوص الثوم',
          'مریشکی سەر شیش لەگەڵ سۆسی سیر',
        ]),
        item(['Falafel in samoon', 'صمون فلافل', 'سەموونی فەلافل'], 1500, 'stuffed-flatbread', [
          'With amba and salad',
          'مع العنبة والسلطة',
          'لەگەڵ عەمبە و زەڵاتە',
        ]),
        item(['Hot dog', 'هوت دوغ', 'هۆت دۆگ'], 3000, 'hot-dog'),
        item(['Club sandwich', 'كلوب سندويش', 'کلەب ساندویچ'], 5500, 'sandwich', [
          'Three layers with chicken and egg',
          'ثلاث طبقات مع الدجاج والبيض',
          'سێ چین لەگەڵ مریشک و هێلکە',
        ]),
      ],
    ),
    sides,
    drinks,
  ],
};

/**
 * A function, because the sizes depend on the pizza. These are full prices, not additions, hence
 * replacesPrice: a 7000 pizza gives 7000, 9800 and 12600. The products are not rounded, so a base
 * price that is a multiple of 500 keeps all three whole and in round hundreds.
 */
const size: (price: number) => OptionGroupSeed = (price) => ({
  name: text('Size', 'الحجم', 'قەبارە'),
  replacesPrice: true,
  required: true,
  options: [
    { name: text('Small, 24 cm', 'صغير، 24 سم', 'بچووک، 24 سم'), price },
    { name: text('Medium, 30 cm', 'وسط، 30 سم', 'ناوەند، 30 سم'), price: price * 1.4 },
    { name: text('Large, 36 cm', 'كبير، 36 سم', 'گەورە، 36 سم'), price: price * 1.8 },
  ],
});

/**
 * Kept apart from burgerExtras because the prices differ: cheese is 1000 here and 750 on a burger.
 * With four options and upTo 4 all may be taken at once; a fifth option would make the limit
 * count.
 */
const toppings: OptionGroupSeed = {
  name: text('More on top', 'إضافات فوق البيتزا', 'زیاتر لەسەر پیتزا'),
  upTo: 4,
  options: [
    { name: text('Cheese', 'جبن', 'پەنیر'), price: 1000 },
    { name: text('Olives', 'زيتون', 'زەیتوون'), price: 500 },
    { name: text('Mushrooms', 'فطر', 'قارچک'), price: 750 },
    { name: text('Hot peppers', 'فلفل حار', 'بیبەری توون'), price: 500 },
  ],
};

/**
 * Passes the same price to item and to size, so the price shown on the pizza is always that of the
 * small one. The spread of more comes last: percentOff(15) for the Pepperoni joins the options,
 * but an options key inside more would replace both the sizes and the toppings.
 */
const pizzaOf = (
  name: [string, string, string],
  price: number,
  picture: string,
  about: [string, string, string],
  more = {},
) => item(name, price, picture, about, { options: [size(price), toppings], ...more });

/**
 * The price given to pizzaOf is for 24 cm only, so raising the Pepperoni from 9000 to 10000 also
 * moves its medium from 12600 to 14000 and its large from 16200 to 18000. Goods from the stone
 * oven and the spaghetti use item directly, as they have one price and no toppings.
 */
export const pizzas: MenuSeed = {
  categories: [
    category(
      '🍕',
      ['Pizza', 'بيتزا', 'پیتزا'],
      [
        pizzaOf(['Margherita', 'مارغريتا', 'مارگەریتا'], 7000, 'pizza_basil', [
          'Tomato, mozzarella and basil',
          'طماطم وموزاريلا وريحان',
          'تەماتە، مۆزارێلا و ڕێحان',
        ]),
        pizzaOf(
          ['Pepperoni', 'ببروني', 'پێپەرۆنی'],
          9000,
          'pizza_pepperoni_olives',
          [
            'Beef pepperoni and black olives',
            'ببروني بقري وزيتون أسود',
            'پێپەرۆنی گۆشتی مانگا و زەیتوونی ڕەش',
          ],
          percentOff(15),
        ),
        pizzaOf(['Garden', 'خضار', 'سەوزە'], 8000, 'pizza_peppers_mushrooms_tomatoes', [
          'Peppers, mushrooms and tomatoes',
          'فلفل وفطر وطماطم',
          'بیبەر، قارچک و تەماتە',
        ]),
        pizzaOf(
          ['Chicken and corn', 'دجاج وذرة', 'مریشک و گەنمەشامی'],
          9000,
          'pizza_chicken_corn',
          [
            'Grilled chicken, sweetcorn and cheese',
            'دجاج مشوي وذرة حلوة وجبن',
            'مریشکی برژاو، گەنمەشامی و پەنیر',
          ],
        ),
        pizzaOf(['Baghdadi', 'بغدادية', 'بەغدادی'], 9500, 'pizza_beef_onions_peppers', [
          'Spiced minced beef, onion and green pepper',
          'لحم مفروم متبل وبصل وفلفل أخضر',
          'گۆشتی هاڕاوی بەهارات، پیاز و بیبەری سەوز',
        ]),
        pizzaOf(['Four cheeses', 'أربعة أجبان', 'چوار پەنیر'], 10000, 'pizza_cheese', [
          'Mozzarella, cheddar, halloumi and local white cheese',
          'موزاريلا وشيدر وحلوم وجبن محلي أبيض',
          'مۆزارێلا، چیدەر، حەلوومی و پەنیری سپی خۆماڵی',
        ]),
      ],
    ),
    category(
      '🫓',
      ['From the stone', 'من الفرن الحجري', 'لە فڕنی بەردەوە'],
      [
        item(['Lahm bi ajin', 'لحم بعجين', 'لەحم بعەجین'], 1500, 'flatbread', [
          'Thin dough with minced meat',
          'عجين رقيق مع لحم مفروم',
          'هەویری تەنک لەگەڵ گۆشتی هاڕاو',
        ]),
        item(
          ['Cheese bread', 'خبز بالجبن', 'نانی پەنیر'],
          2500,
          'board_baguette-bread_cheese-wedge',
        ),
        item(['Spaghetti', 'سباغيتي', 'سپاگێتی'], 7000, 'spaghetti', [
          'With meatballs in tomato sauce',
          'مع كرات اللحم بصلصة الطماطم',
          'لەگەڵ تۆپەڵەی گۆشت لە سۆسی تەماتەدا',
        ]),
      ],
    ),
    starters,
    drinks,
    desserts,
  ],
};
