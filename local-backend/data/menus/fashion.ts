/*
 * Generates two clothes catalogues by crossing lists of garment kinds with lists of personal
 * names, instead of writing out each product. clothesShop turns the groups into categories,
 * garment makes one product from a kind and a name, and variantsOf gives it its colours and sizes.
 * One chance object per product, created from its English name, is handed along and supplies the
 * draws for material, price, pattern, colours, stock and discount. The order of those draws is
 * therefore part of the result, and moving one can alter the ones after it.
 */
import { createChance } from '../../random';
import type { Texts } from '../../records';
import { type CategorySeed, type ItemSeed, type MenuSeed, text, type VariantSeed } from './seed';

/**
 * The keys do double duty: variantsOf draws from them and stores the key as the variant's color.
 * Adding, removing or reordering entries changes the list that the draws choose from. Keep the
 * leading # in hex, since the picture name is made by cutting off the first character.
 */
export const COLOURS: Record<string, { hex: string; name: Texts }> = {
  Black: { hex: '#22222a', name: text('Black', 'أسود', 'ڕەش') },
  White: { hex: '#f7f5f1', name: text('White', 'أبيض', 'سپی') },
  Red: { hex: '#d6403a', name: text('Red', 'أحمر', 'سوور') },
  Blue: { hex: '#3b82f6', name: text('Blue', 'أزرق', 'شین') },
  Navy: { hex: '#1e3a8a', name: text('Navy', 'كحلي', 'سورمەیی') },
  Green: { hex: '#2f8f5b', name: text('Green', 'أخضر', 'سەوز') },
  Pink: { hex: '#ec8fb5', name: text('Pink', 'وردي', 'پەمەیی') },
  Purple: { hex: '#8b5cc7', name: text('Purple', 'بنفسجي', 'مۆر') },
  Beige: { hex: '#d6b98c', name: text('Beige', 'بيج', 'بێجی') },
  Brown: { hex: '#92400e', name: text('Brown', 'بني', 'قاوەیی') },
  Gray: { hex: '#6b7280', name: text('Gray', 'رمادي', 'خۆڵەمێشی') },
  Burgundy: { hex: '#800020', name: text('Burgundy', 'عنابي', 'شەرابی') },
  Gold: { hex: '#d4af37', name: text('Gold', 'ذهبي', 'زێڕین') },
};

const LETTERS = ['S', 'M', 'L', 'XL'];
/**
 * Spreads LETTERS in the middle, giving eight sizes from XS to 4XL. Order matters, because
 * variantsOf takes the last entry of a size list for the largest.
 */
const ALL_LETTERS = ['XS', ...LETTERS, '2XL', '3XL', '4XL'];

/**
 * A template for one type of garment, from which garment makes a product for each name in the
 * list.
 */
interface Kind {
  picture: string;
  en: string;
  ar: string;
  /** In the form that a name follows. */
  ckb: string;
  /**
   * A starting point, not the final price: garment scales it by a drawn factor and rounds it.
   */
  price: number;
  /**
   * From smallest to largest; a list of one, such as free_size, never gets the surcharge for the
   * largest size.
   */
  sizes: string[];
  /**
   * The tuple type demands at least one pattern, so that there is something to pick.
   */
  patterns: [string, ...string[]];
  /** At most so many; four, when left out. */
  colours?: number;
}

/**
 * Has no parameter for colours, which is why the sweater spreads the result and adds colours: 5
 * itself. Kinds that leave out sizes share the one LETTERS array, so it must not be changed in
 * place.
 */
const kind = (
  picture: string,
  [en, ar, ckb]: [string, string, string],
  price: number,
  sizes = LETTERS,
  patterns: [string, ...string[]] = ['plain'],
): Kind => ({ picture, en, ar, ckb, price, sizes, patterns });

const MATERIALS = [
  text('cotton', 'قطن', 'لۆکە'),
  text('linen', 'كتان', 'کەتان'),
  text('silk blend', 'مزيج حرير', 'تێکەڵەی ئاوریشم'),
  text('soft wool', 'صوف ناعم', 'خوری نەرم'),
  text('viscose', 'فيسكوز', 'ڤیسکۆز'),
] as const;

const WOMENS_NAMES = [
  ['Shirin', 'شيرين', 'شیرین'],
  ['Nergiz', 'نرجس', 'نێرگز'],
  ['Layla', 'ليلى', 'لەیلا'],
  ['Rojin', 'روژين', 'ڕۆژین'],
  ['Zin', 'زين', 'زین'],
  ['Hana', 'هناء', 'هانا'],
  ['Dilnaz', 'دلناز', 'دڵناز'],
  ['Sama', 'سما', 'سەما'],
  ['Noor', 'نور', 'نوور'],
  ['Tara', 'تارا', 'تارا'],
  ['Maryam', 'مريم', 'مەریەم'],
  ['Lana', 'لانا', 'لانە'],
  ['Yasmin', 'ياسمين', 'یاسەمین'],
  ['Helin', 'هيلين', 'هێلین'],
  ['Rand', 'رند', 'ڕەند'],
] as const;

const MENS_NAMES = [
  ['Aram', 'آرام', 'ئارام'],
  ['Karim', 'كريم', 'کەریم'],
  ['Soran', 'سوران', 'سۆران'],
  ['Yusuf', 'يوسف', 'یوسف'],
  ['Zana', 'زانا', 'زانا'],
  ['Omar', 'عمر', 'عومەر'],
] as const;

/**
 * A kind listed here yields fifteen products, one for each entry of WOMENS_NAMES.
 */
const womensGroups: [icon: string, name: Texts, kinds: Kind[]][] = [
  [
    '👗',
    text('Dresses', 'فساتين', 'کراسی ئافرەتان'),
    [
      kind('dress', ['summer dress', 'فستان صيفي', 'کراسی هاوینەی'], 45000, LETTERS, [
        'flowers',
        'dots',
        'plain',
      ]),
      kind('gown', ['evening gown', 'فستان سهرة', 'کراسی ئێوارانی'], 120000),
    ],
  ],
  [
    '🧕',
    text('Abayas and scarves', 'عبايات وأوشحة', 'عەبا و لەچک'),
    [
      kind('abaya', ['abaya', 'عباية', 'عەبای'], 65000, ['free_size']),
      kind('scarf', ['scarf', 'وشاح', 'لەچکی'], 15000, ['free_size'], ['plain', 'dots', 'flowers']),
    ],
  ],
  [
    '👚',
    text('Tops', 'بلوزات', 'بلوز'),
    [
      kind('blouse', ['blouse', 'بلوزة', 'بلوزی'], 28000, LETTERS, ['dots', 'plain', 'stripes']),
      {
        ...kind('sweater', ['sweater', 'كنزة', 'بلوزی خوری'], 35000, ALL_LETTERS, [
          'stripes',
          'plain',
        ]),
        colours: 5,
      },
    ],
  ],
  [
    '👜',
    text('Skirts and bags', 'تنانير وحقائب', 'تەنوورە و جانتا'),
    [
      kind('skirt', ['skirt', 'تنورة', 'تەنوورەی'], 30000, LETTERS, ['checks', 'plain', 'flowers']),
      kind('handbag', ['handbag', 'حقيبة يد', 'جانتای دەستی'], 55000, ['free_size']),
    ],
  ],
];

const mensGroups: [icon: string, name: Texts, kinds: Kind[]][] = [
  [
    '🤵',
    text('Suits and jackets', 'بدلات وجاكيتات', 'قات و چاکەت'),
    [
      kind('suit', ['suit', 'بدلة', 'قاتی'], 180000, ['48', '50', '52', '54']),
      kind('jacket', ['jacket', 'جاكيت', 'چاکەتی'], 75000, ['M', 'L', 'XL', '2XL']),
      kind('coat', ['coat', 'معطف', 'پاڵتۆی'], 110000, ['M', 'L', 'XL']),
    ],
  ],
  [
    '👔',
    text('Shirts', 'قمصان', 'کراس'),
    [
      kind(
        'shirt',
        ['shirt', 'قميص', 'کراسی'],
        25000,
        ['M', 'L', 'XL', '2XL'],
        ['stripes', 'plain', 'checks'],
      ),
      kind('t-shirt', ['T-shirt', 'تيشيرت', 'تیشێرتی'], 15000, ['S', 'M', 'L', 'XL']),
      kind('hoodie', ['hoodie', 'هودي', 'هوودی'], 38000, ['M', 'L', 'XL']),
    ],
  ],
  [
    '👖',
    text('Trousers and shoes', 'بناطيل وأحذية', 'پانتۆڵ و پێڵاو'),
    [
      kind('trousers', ['trousers', 'بنطلون', 'پانتۆڵی'], 35000, ['30', '32', '34', '36']),
      kind('jeans', ['jeans', 'بنطلون جينز', 'پانتۆڵی جینزی'], 40000, ['30', '32', '34', '36']),
      kind('shoes', ['shoes', 'حذاء', 'پێڵاوی'], 60000, ['41', '42', '43', '44']),
    ],
  ],
];

/** Each kind of garment under each name: 120 for women, 54 for men. */
export const womenswear = () => clothesShop(womensGroups, WOMENS_NAMES);
export const menswear = () => clothesShop(mensGroups, MENS_NAMES);

/**
 * Goes through the names first and the kinds second, so a category lists the summer dress and
 * evening gown of Shirin before those of Nergiz. The type of groups is borrowed from womensGroups,
 * so both tables must keep the same shape.
 */
function clothesShop(
  groups: typeof womensGroups,
  names: readonly (readonly [string, string, string])[],
): MenuSeed {
  return {
    template: 'fashion_catalog',
    categories: groups.map(([icon, name, kinds]): CategorySeed => ({
      icon,
      name,
      items: names.flatMap((label) => kinds.map((one) => garment(one, label))),
    })),
  };
}

function garment(one: Kind, [en, ar, ckb]: readonly [string, string, string]): ItemSeed {
  // For example 'Shirin summer dress'. Rewording the English name or garment changes this key, and
  // with it what the product is drawn from.
  const chance = createChance(`${en} ${one.en}`);
  const material = chance.pick(MATERIALS);
  // Rounds to whole thousands: a 45000 dress with factor 0.83 comes to 37350, then 37.35, then 37,
  // and costs 37000.
  const price = Math.round((one.price * chance.between(0.7, 1.5)) / 1000) * 1000;
  const variants = variantsOf(one, price, chance);
  // English puts the name before the garment, Arabic and Kurdish after it. The picture is that of
  // the first variant, or the bare kind when there are no variants. When the draw is 0.25 or more,
  // the spread of false adds no discount key at all.
  return {
    name: text(`${en} ${one.en}`, `${one.ar} ${ar}`, `${one.ckb} ${ckb}`),
    about: text(
      `Made of ${material.en}. Wash at 30 degrees.`,
      `مصنوع من ${material.ar}. يُغسل على 30 درجة.`,
      `لە ${material.ckb} دروست کراوە. بە 30 پلە بشۆرێت.`,
    ),
    price,
    picture: variants[0]?.picture ?? one.picture,
    variants,
    ...(chance.between(0, 1) < 0.25 && {
      discount: { type: 'percent', value: chance.pick([10, 20, 30, 40]) },
    }),
  };
}

function variantsOf(
  one: Kind,
  price: number,
  chance: ReturnType<typeof createChance>,
): VariantSeed[] {
  // Drawn once per product, outside the loop, so all its colours show the same pattern.
  const pattern = chance.pick(one.patterns);
  const names = Object.keys(COLOURS) as [string, ...string[]];
  // The Set drops repeated draws, so four is a ceiling: Red, Blue, Red, Navy leaves three colours.
  // It keeps the order of drawing, which decides whose picture the product shows.
  const colours = new Set(Array.from({ length: one.colours ?? 4 }, () => chance.pick(names)));
  return [...colours].flatMap((color) => {
    const { hex } = COLOURS[color]!;
    // The extra 2000 needs at least four sizes: XL pays it in S to XL, but not in M, L, XL, where
    // its index is only 2. Stock is drawn anew for each size; a draw of -0.4 floors to -1 and is
    // raised to 0, so everything below 1 means sold out. Sizes of one colour share a picture, such
    // as 'dress_d6403a_dots'.
    return one.sizes.map((size, index) => ({
      size,
      color,
      hex,
      // The largest size needs more cloth.
      price: index === one.sizes.length - 1 && index > 2 ? price + 2000 : price,
      stock: Math.max(0, Math.floor(chance.between(-1, 7))),
      picture: `${one.picture}_${hex.slice(1)}_${pattern}`,
    }));
  });
}
