/*
 * Draws dishes, pizzas and cups from above as SVG fragments around the point 0,0, without an svg
 * tag of their own. All three functions work alike: they look up the names they are given, return
 * undefined if one is unknown, and otherwise join layers from the bottom up, since later SVG
 * covers earlier. Variation such as the ware, the tilt and the spread of toppings comes from the
 * caller's pen. Dishes take their contents from the painters in foods, while toppings and drinks
 * have tables here.
 */
import { foods } from './foods';
import { blob, circle, ellipse, type Pen, place, round, strokes } from './pen';

/** Where each food lies, by how many there are: x, y and size. The first lies on top of the others. */
const PLACES: Record<number, [x: number, y: number, size: number][]> = {
  1: [[0, 0, 1.16]],
  2: [
    [-4, 30, 0.98],
    [8, -66, 0.62],
  ],
  3: [
    [0, 34, 1.02],
    [-54, -58, 0.62],
    [54, -56, 0.62],
  ],
  4: [
    [0, 18, 1],
    [-58, -66, 0.56],
    [56, -70, 0.6],
    [2, 92, 0.52],
  ],
};

const WARE = {
  /** Plates, with their rim and middle. */
  plate: [
    ['#FFFFFF', '#F1EDE6'],
    ['#F6E7D0', '#FFF8EC'],
    ['#2F4858', '#3D5B6E'],
    ['#DCE8E4', '#F6FBF9'],
  ],
  bowl: [
    ['#D7713F', '#B9552A'],
    ['#FFFFFF', '#DFD8CC'],
    ['#4E7C8A', '#3A616D'],
  ],
  tray: [
    ['#B9BEC4', '#DEE2E6'],
    ['#C98B4B', '#E0A86A'],
  ],
} as const;

/** A dish as it stands on the table, seen from above, in a circle of 150 around the middle. */
export function drawDish(ware: keyof typeof WARE, names: string[], pen: Pen): string | undefined {
  // Looks at own keys only, so a name such as "constructor" counts as unknown instead of finding
  // an inherited function.
  const painters = names.map((name) => (Object.hasOwn(foods, name) ? foods[name] : undefined));
  // No places exist for zero foods or more than four, and such a dish is refused.
  const places = PLACES[names.length];
  if (!places || painters.includes(undefined)) return undefined;

  const [rim, middle] = pen.pick(WARE[ware]);
  // Foods are painted in a circle of 100 and shrunk to fit the plate's 150. The second of two lies
  // about 66 from the middle with a radius of 62, so it reaches about 128. The list is reversed
  // when joined, which puts the first food on top.
  const served = painters.map((paint, index) => {
    const [x, y, size] = places[index] ?? [0, 0, 1];
    // Skewers and fish look best a little askew.
    return place(paint?.(pen) ?? '', x, y, index === 0 ? pen.between(-24, 4) : 0, size);
  });
  return (
    shadowBelow(150) +
    circle(0, 0, 150, `fill="${rim}"`) +
    circle(0, 0, 150, 'fill="none" stroke="#2B1408" stroke-opacity=".12" stroke-width="2"') +
    circle(0, 0, ware === 'bowl' ? 128 : 122, `fill="${middle}"`) +
    circle(
      0,
      0,
      ware === 'bowl' ? 128 : 122,
      'fill="none" stroke="#2B1408" stroke-opacity=".08" stroke-width="4"',
    ) +
    served.reverse().join('')
  );
}

const TOPPINGS: Record<string, (pen: Pen) => string> = {
  basil: (pen) => strokes(pen, pen.scatter(9, 104), 16, '#3F8F3A', 15),
  pepperoni: (pen) => discs(pen, 13, 17, '#A92C1C', '#CF4A34'),
  mushrooms: (pen) => discs(pen, 11, 14, '#A98B67', '#EADBC3'),
  olives: (pen) => discs(pen, 14, 9, '#2B2A33', '#B98F4E'),
  peppers: (pen) => strokes(pen, pen.scatter(15, 106), 20, '#4F9A3B', 6),
  onions: (pen) => strokes(pen, pen.scatter(12, 104), 18, '#B25B93', 4),
  chicken: (pen) => strokes(pen, pen.scatter(15, 104), 13, '#F7DDB0', 14),
  beef: (pen) => strokes(pen, pen.scatter(26, 108), 5, '#6B3620', 11),
  tomatoes: (pen) => discs(pen, 9, 17, '#D9341F', '#F47C5C'),
  corn: (pen) => strokes(pen, pen.scatter(34, 108), 2, '#FFE45C', 8),
  cheese: (pen) => discs(pen, 10, 20, '#FFF3CF', '#FFFBEA'),
};

/**
 * An empty list of toppings still gives a pizza with cheese. Toppings are painted in the order
 * given, so later ones cover earlier ones.
 */
export function drawPizza(toppings: string[], pen: Pen): string | undefined {
  if (toppings.some((name) => !Object.hasOwn(TOPPINGS, name))) return undefined;
  // Each layer is smaller than the one below and leaves a ring of it in sight: sauce of 120 under
  // cheese of 115 shows about 5. The three cuts come last and make six slices.
  return (
    shadowBelow(146) +
    circle(0, 0, 156, 'fill="#A97445"') +
    circle(0, 0, 150, 'fill="#C08B57"') +
    blob(pen, 140, 0.015, 'fill="#C77D32"', 20) +
    blob(pen, 137, 0.015, 'fill="#E9A850"', 20) +
    blob(pen, 120, 0.025, 'fill="#C9401F"', 16) +
    blob(pen, 115, 0.03, 'fill="#F9C64F"', 16) +
    discs(pen, 8, 21, '#FBD779', '#FDE49D') +
    toppings.map((name) => TOPPINGS[name]?.(pen)).join('') +
    '<path d="M-140 0H140M-70-121L70 121M-70 121L70-121" stroke="#8A4A18" stroke-width="2.5" opacity=".45"/>'
  );
}

const DRINKS: Record<string, [drink: string, foam: string]> = {
  espresso: ['#4A2413', '#A4683A'],
  turkish: ['#3B1B0E', '#7D4A28'],
  americano: ['#4F2A17', '#7A4828'],
  latte: ['#B98155', '#FBF1E2'],
  cappuccino: ['#C08C60', '#FFF8EE'],
  mocha: ['#6B3B22', '#F2DEC4'],
  chocolate: ['#5A2C1A', '#E8CDB2'],
  tea: ['#B4451B', '#D9702E'],
  'green-tea': ['#B5B84A', '#D5D77C'],
  matcha: ['#8DB04A', '#EAF2CF'],
  saffron: ['#E0A01E', '#FFE3A0'],
};

/** A cup on its saucer, seen from above. */
export function drawCup(name: string, pen: Pen): string | undefined {
  // An unknown name gives false, which falls through to the empty list and leaves both colours
  // undefined.
  const [drink, foam] = (Object.hasOwn(DRINKS, name) && DRINKS[name]) || [];
  if (!drink || !foam) return undefined;
  const cup = pen.pick(['#FFFFFF', '#F7EBDD', '#3F5A68', '#D9795A'] as const);
  // A new drink gets the milk heart unless its name is added here.
  const hasMilk = !['espresso', 'turkish', 'americano', 'tea', 'green-tea'].includes(name);
  // The handle's fill goes in at the first "/>", which closes its rect. The handle comes before
  // the cup, whose radius of 90 hides the inner end starting at 78.
  return (
    shadowBelow(132) +
    circle(0, 0, 132, 'fill="#FFFDF8"') +
    circle(0, 0, 104, 'fill="#EFE7DB"') +
    place('<rect x="78" y="-13" width="48" height="26" rx="13"/>', 0, 0, -32).replace(
      '/>',
      ` fill="${cup}"/>`,
    ) +
    circle(3, 6, 92, 'fill="#2B1408" opacity=".2"') +
    circle(0, 0, 90, `fill="${cup}"`) +
    circle(0, 0, 79, `fill="${drink}"`) +
    (hasMilk
      ? circle(0, 0, 72, `fill="${foam}" opacity=".3"`) +
        `<path d="M0 50C-62 14-56-36-24-38Q-6-38 0-18Q6-38 24-38C56-36 62 14 0 50" fill="${foam}"/>` +
        `<path d="M0 30C-34 6-30-18-16-20Q-4-18 0-6Q4-18 16-20C30-18 34 6 0 30" fill="${drink}" opacity=".45"/>`
      : circle(0, 0, 74, `fill="none" stroke="${foam}" stroke-width="7" opacity=".8"`) +
        ellipse(-24, -28, 20, 12, 'fill="#FFF" opacity=".25"'))
  );
}

function discs(pen: Pen, count: number, size: number, edge: string, middle: string) {
  return pen
    .scatter(count, 100)
    .map(({ x, y }) => {
      // A size of 17 gives radii from 15.3 to 18.7.
      const r = round(size * pen.between(0.9, 1.1));
      return circle(x, y, r, `fill="${edge}"`) + circle(x - 1, y - 2, r * 0.72, `fill="${middle}"`);
    })
    .join('');
}

/**
 * The larger, fainter disc lies further off than the smaller one, which softens the edge of the
 * shadow.
 */
const shadowBelow = (size: number) =>
  circle(6, 12, size + 4, 'fill="#2B1408" opacity=".16"') +
  circle(3, 6, size + 1, 'fill="#2B1408" opacity=".2"');
