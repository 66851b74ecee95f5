/*
 * Builds a grocery menu of a wanted length by crossing the table of goods with a list of brands.
 * Each round walks the goods in a fixed order and puts one brand's offers on shelves that mirror
 * the aisles, until the count is used up or each brand has had its turn. The shelves are then
 * mixed and wrapped as categories. Names, prices and pictures are worked out per size on the way.
 */
import { createChance } from '../../random';
import type { Texts } from '../../records';
import { type Aisle, aisles, type Goods, type Size, UNITS } from './groceryGoods';
import { type ItemSeed, type MenuSeed, text } from './seed';

/**
 * The length caps the number of rounds, and the order decides which brand each kind of goods meets
 * first. The colour and the English name both end up in picture names.
 */
const BRANDS: [name: Texts, colour: string][] = [
  [text('Zagros', 'زاكروس', 'زاگرۆس'), 'b3402f'],
  [text('Arin', 'آرين', 'ئارین'), '2f78bf'],
  [text('Dijla', 'دجلة', 'دیجلە'), '1f8a7d'],
  [text('Baraka', 'البركة', 'بەرەکەت'), '3f8f3a'],
  [text('Shirin', 'شيرين', 'شیرین'), 'c2405f'],
  [text('Rafidain', 'الرافدين', 'ڕافیدەین'), '8a5a2f'],
  [text('Kani', 'كاني', 'کانی'), '4a6fb5'],
  [text('Nawroz', 'نوروز', 'نەورۆز'), 'd9692f'],
  [text('Babil', 'بابل', 'بابل'), '6252a3'],
  [text('Zozan', 'زوزان', 'زۆزان'), '5f9c46'],
  [text('Furat', 'الفرات', 'فورات'), '2b8fa8'],
  [text('Roj', 'روژ', 'ڕۆژ'), 'd99a1e'],
  [text('Nakhla', 'النخلة', 'دارخورما'), '7a5a1e'],
  [text('Safin', 'سفين', 'سەفین'), '475569'],
];

/** So many items, taken evenly from all aisles: first one brand of everything, then the next. */
export function grocery(count: number): MenuSeed {
  const shelves = aisles.map((aisle) =>
    aisle.parts.map(({ goods }) => goods.map(() => [] as ItemSeed[])),
  );
  let left = count;
  // With the present table the first round yields 312 offers and each later one 248, so 14 rounds
  // end at 3536 even if more were asked for.
  for (let round = 0; left > 0 && round < BRANDS.length; round += 1) {
    forEachGoods((goods, aisle, part, index) => {
      // The shift starts neighbouring goods on different brands. Cutting to what is left keeps the
      // total exact; once that is 0, the rest of the walk adds nothing.
      const stocked = offersOf(goods, round, index + part * 3 + aisle * 5).slice(0, left);
      shelves[aisle]?.[part]?.[index]?.push(...stocked);
      left -= stocked.length;
    });
  }
  return {
    categories: aisles.map(({ icon, name, parts }, aisle) => ({
      icon,
      name,
      items: [],
      subCategories: parts.map((part, index) => ({
        name: part.name,
        items: inTurns(shelves[aisle]?.[index] ?? []),
      })),
    })),
  };
}

function forEachGoods(visit: (goods: Goods, aisle: number, part: number, index: number) => void) {
  aisles.forEach(({ parts }: Aisle, aisle) =>
    parts.forEach(({ goods }, part) =>
      goods.forEach((one, index) => visit(one, aisle, part, index)),
    ),
  );
}

/** One of each kind, then the second of each, so that no page is full of one kind. */
function inTurns(lists: ItemSeed[][]): ItemSeed[] {
  // The 0 keeps an empty shelf at length 0, where Math.max alone would give -Infinity.
  const longest = Math.max(0, ...lists.map(({ length }) => length));
  return Array.from({ length: longest }, (_, turn) =>
    lists.flatMap((list) => list[turn] ?? []),
  ).flat();
}

/** What one brand offers of some goods: each size. Loose goods have no brand, so they come once. */
function offersOf(goods: Goods, round: number, shift: number): ItemSeed[] {
  if (!goods.packed && round > 0) return [];
  // Over 14 rounds the remainder runs through each brand once. Aisle 1, part 0, index 2 has shift
  // 7, so round 0 gives Nawroz.
  const [brand, colour] = BRANDS[(round + shift) % BRANDS.length] ?? BRANDS[0]!;
  // One chance serves all sizes, so they share a unit price; the order of the draws matters.
  const chance = createChance(`${goods.name.en} ${brand.en}`);
  const unitPrice = goods.price * (goods.packed ? chance.between(0.8, 1.35) : 1);
  return goods.sizes.map((size): ItemSeed => {
    // Whatever the price, these leave no broken dinars.
    const discount = chance.between(0, 1) < 0.12 && chance.pick([10, 20, 30, 40]);
    // Tomatoes at 1000 for 1 kg cost 500 for 500 g and 2750 for 3 kg. The floor of 250 catches
    // anything that would round to 0.
    return {
      name: nameOf(goods, size, goods.packed ? brand : undefined),
      price: Math.max(250, Math.round((unitPrice * priceFactor(size, goods.sizes)) / 250) * 250),
      picture: goods.packed
        ? `${goods.packed}_${goods.drawing}_${colour}_${brand.en}`
        : `heap_${goods.drawing}`,
      ...(discount && { discount: { type: 'percent', value: discount } }),
    };
  });
}

function nameOf({ name }: Goods, [amount, unit]: Size, brand?: Texts): Texts {
  const { en, ar, ckb } = UNITS[unit];
  // English puts the brand first, the other two languages put it last.
  const english = brand ? `${brand.en} ${name.en.toLowerCase()}` : name.en;
  const arabic = brand ? `${name.ar} ${brand.ar}` : name.ar;
  const kurdish = brand ? `${name.ckb} ${brand.ckb}` : name.ckb;
  return {
    en: `${english}, ${amount} ${en}`,
    ar: `${arabic}، ${amount} ${ar}`,
    ckb: `${kurdish}، ${amount} ${ckb}`,
  };
}

/** Prices are those of the first size; more at once is a little cheaper. */
function priceFactor([amount, unit]: Size, [first]: Size[]): number {
  const base = (value: number, name: string) =>
    name === 'kg' || name === 'l' ? value * 1000 : value;
  if (!first) return 1;
  // Both sizes must be of one kind, such as g and kg, or the ratio means nothing.
  return (base(amount, unit) / base(first[0], first[1])) ** 0.93;
}
