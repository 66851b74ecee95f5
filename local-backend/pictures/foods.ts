/*
 * Paints foods as SVG fragments around the point 0,0, for the caller to move and scale onto a
 * plate. The table maps a name to a painter, and many painters only hand colours, counts and sizes
 * to a shared helper such as skewers, balls, soup or nuts, so a change to a helper shows in all
 * the foods built on it. Scattered positions, turns and uneven edges come from the pen passed in;
 * some foods, such as the lemon and the fish, ignore it and look the same each time. Within a
 * fragment, later shapes cover earlier ones.
 */
import { blob, circle, ellipse, type Pen, place, round, strokes } from './pen';

type Painter = (pen: Pen) => string;

/** Foods as they look from above, in a circle of 100 around the middle. */
export const foods: Record<string, Painter> = {
  // The painter itself is passed, not its result, so skewers can run it once for each skewer and
  // the grill marks differ between them.
  kebab: (pen) => skewers(pen, 3, grilledMince),
  'kebab-one': (pen) => skewers(pen, 1, grilledMince),
  // cubes needs two colours besides the pen, so a small function binds them: first the dark body,
  // then the light top.
  tikka: (pen) => skewers(pen, 2, (one) => cubes(one, '#A4542A', '#D98A4A')),
  'chicken-tikka': (pen) => skewers(pen, 2, (one) => cubes(one, '#D9822B', '#F6B75C')),
  liver: (pen) => skewers(pen, 2, (one) => cubes(one, '#6B3226', '#94503B')),
  wings: (pen) =>
    pen
      .scatter(9, 76)
      .map(({ x, y }) => place(wing(), x, y, pen.between(0, 360), 1.15))
      .join(''),
  rice: (pen) => rice(pen, '#FFFDF4', '#E9DFC2'),
  'red-rice': (pen) => rice(pen, '#F3B272', '#D9803D'),
  'saffron-rice': (pen) => rice(pen, '#FFE9A8', '#EBB93C'),
  // The longer, darker sticks go down first and spread to 62; the lighter ones lie on top within
  // 54, which makes the heap look higher in the middle.
  fries: (pen) =>
    heap('#E9B044', 70) +
    strokes(pen, pen.scatter(26, 62), 34, '#F2C14E', 9) +
    strokes(pen, pen.scatter(16, 54), 30, '#FFDD7E', 7),
  greens: (pen) => leaves(pen, ['#3F8F3A', '#69B34C', '#2F7434'], 16, 66),
  tabbouleh: (pen) =>
    heap('#3E8E3B', 74) +
    strokes(pen, pen.scatter(46, 70), 7, '#6DBB4F', 6) +
    strokes(pen, pen.scatter(22, 66), 4, '#E6452F', 7) +
    strokes(pen, pen.scatter(20, 66), 3, '#F7EFD2', 5),
  // Over the leaves, six slices alternate: even places get tomato, odd ones cucumber. The turn is
  // taken from the position, so a slice at x = 20 is turned by 60 degrees.
  salad: (pen) =>
    leaves(pen, ['#5DAA46', '#86C95B', '#3D8B3B'], 15, 68) +
    pen
      .scatter(6, 48)
      .map(({ x, y }, index) => place(index % 2 ? cucumber() : tomatoSlice(), x, y, x * 3, 0.62))
      .join(''),
  // The second tomato is turned by 40 degrees, so the grill marks on the two don't run parallel.
  tomato: () => place(grilledTomato(), -30, 8) + place(grilledTomato(), 28, -12, 40),
  onion: () => [0, 1, 2].map((index) => onionRing(index * 24 - 24, index * 12 - 10)).join(''),
  lemon: () => lemonSlice(),
  cucumber: () => place(cucumber(), -24, 0) + place(cucumber(), 22, 14) + place(cucumber(), 8, -26),
  pickles: (pen) => strokes(pen, pen.scatter(7, 46), 30, '#8DA63B', 15) + circle(8, 0, 12, RED),
  bread: (pen) =>
    blob(pen, 92, 0.05, 'fill="#C98B48"') +
    blob(pen, 86, 0.05, 'fill="#EBBE7C"') +
    pen
      .scatter(13, 72)
      .map(({ x, y }) => ellipse(x, y, pen.between(4, 11), pen.between(3, 8), 'fill="#B97535"'))
      .join(''),
  egg: () =>
    circle(0, 0, 46, 'fill="#FFFEFA"') + circle(4, 2, 20, 'fill="#F8A61C"') + shine(-4, -6),
  fish: () => splitFish(),
  // Every third roll is red: 2, 5, 8 and 11 of the thirteen, counted from 0. Steps of 47 degrees
  // keep neighbours in the list from lying the same way.
  dolma: (pen) =>
    pen
      .scatter(13, 80)
      .map(({ x, y }, index) =>
        place(roll(index % 3 === 2 ? '#A33B2C' : '#4E6B2C'), x, y, index * 47),
      )
      .join(''),
  falafel: (pen) => balls(pen, 7, 25, '#8A5A24', '#B88038'),
  kubba: (pen) => balls(pen, 6, 27, '#A9692D', '#D69A52'),
  meatballs: (pen) => balls(pen, 7, 22, '#6B3620', '#9A5534'),
  baklava: (pen) => pieces(pen, '#D9922F', '#F4C05F', '#7FA83C'),
  basbousa: (pen) => pieces(pen, '#D08A34', '#EDB45F', '#FFF4DC'),
  kunafa: (pen) =>
    circle(0, 0, 88, 'fill="#D9691E"') +
    strokes(pen, pen.scatter(90, 82), 12, '#F59A3C', 3) +
    strokes(pen, pen.scatter(24, 34), 4, '#86A93B', 6),
  hummus: (pen) =>
    circle(0, 0, 84, 'fill="#E8CF9C"') +
    '<path d="M-58 6a58 52 0 0 1 114-14a46 42 0 0 1-90 18a32 28 0 0 1 62-14" fill="none" stroke="#CFAF74" stroke-width="9" stroke-linecap="round"/>' +
    circle(6, 4, 20, 'fill="#C9A227" opacity=".75"') +
    balls(pen, 3, 8, '#C79A4F', '#E9C886') +
    strokes(pen, pen.scatter(12, 60), 2, '#B4402A', 5),
  yoghurt: (pen) =>
    circle(0, 0, 84, 'fill="#FFFFFB"') +
    strokes(pen, pen.scatter(12, 56), 6, '#5E9C46', 5) +
    '<path d="M-50 14q24-38 50 0t50-10" fill="none" stroke="#EDEBE0" stroke-width="9" stroke-linecap="round"/>',
  // Without a last argument the pieces are 5 long; okra passes 15 to get pods instead of crumbs.
  lentils: (pen) => soup(pen, '#E3A02F', '#F4BE55', '#5E9C46'),
  okra: (pen) => soup(pen, '#A8321B', '#C4472A', '#5F8B34', 15),
  beans: (pen) => soup(pen, '#B4532A', '#C96B3D', '#F3E6C8', 12),
  spinach: (pen) => soup(pen, '#39602B', '#4C7C36', '#C9A15C', 12),
  sauce: () =>
    circle(0, 0, 52, 'fill="#B9B2A6"') + circle(0, 0, 44, 'fill="#C4382A"') + shine(-14, -14),
  garlic: () => circle(0, 0, 52, 'fill="#8F8675"') + circle(0, 0, 44, 'fill="#FBF7EA"'),
  // The last number is the height of a nut as a share of its width: 1 is a circle, as for
  // hazelnuts, and 0.5 a flat oval.
  almonds: (pen) => nuts(pen, '#A8652F', '#C98A4E', 0.55),
  walnuts: (pen) => nuts(pen, '#A9783F', '#D3A869', 0.9),
  pistachios: (pen) => nuts(pen, '#D8C08C', '#8FB04A', 0.62),
  cashews: (pen) => nuts(pen, '#E5C48B', '#F5DFB4', 0.5),
  hazelnuts: (pen) => nuts(pen, '#9C5A2B', '#C98B52', 1),
  raisins: (pen) => nuts(pen, '#5A2E2A', '#82463C', 0.7),
  apricots: (pen) => nuts(pen, '#E08A1E', '#F8B64C', 0.85),
  figs: (pen) => nuts(pen, '#A98250', '#C9A676', 1),
  seeds: (pen) => nuts(pen, '#2F2A28', '#F4EFE2', 0.42),
  dates: (pen) => nuts(pen, '#4A2414', '#7A4222', 0.5),
  'turkish-delight': (pen) => pieces(pen, '#E79AB0', '#F9C9D6', '#FFFFFF'),
  'man-al-sama': (pen) => balls(pen, 8, 23, '#E9DFC8', '#FFFDF5'),
  cookies: (pen) => balls(pen, 7, 27, '#D19A50', '#EBC283'),
};

/**
 * A whole attribute, not just a colour, so it can be handed to circle as it is. The painters above
 * may use it because they run only after the module has loaded.
 */
const RED = 'fill="#D6402F"';

const shine = (x: number, y: number) => circle(x, y, 9, 'fill="#FFF" opacity=".45"');

/**
 * The radius is that of the heap itself; its shadow reaches 3 further and is shifted down and to
 * the right.
 */
const heap = (colour: string, radius: number) =>
  circle(3, 6, radius + 3, 'fill="#3A2410" opacity=".2"') +
  circle(0, 0, radius, `fill="${colour}"`);

function skewers(pen: Pen, count: number, paint: Painter) {
  // Centres the skewers, which lie 42 apart: three lie at -42, 0 and 42, two at -21 and 21, and
  // one at 0.
  const first = -(count - 1) * 21;
  // The stick comes before the meat, so only its ends show. The shift of up to 5 sideways keeps
  // the ends from lining up.
  return Array.from({ length: count }, (_, index) =>
    place(
      '<path d="M-104 0h208" stroke="#9B8F82" stroke-width="4" stroke-linecap="round"/>' +
        paint(pen),
      pen.between(-5, 5),
      first + index * 42,
    ),
  ).join('');
}

function grilledMince(pen: Pen) {
  // The marks start 22 apart and move by at most 3, so two neighbours stay at least 16 apart. The
  // minus of -14 also parts y from x in the path; a positive y would need a space before it.
  const marks = [-62, -40, -18, 4, 26, 48, 70].map(
    (x) => `M${round(x + pen.between(-3, 3))}-14l-7 28`,
  );
  return (
    '<rect x="-84" y="-15" width="170" height="36" rx="17" fill="#2B1408" opacity=".3"/>' +
    '<rect x="-85" y="-18" width="170" height="35" rx="16" fill="#7C3F1E"/>' +
    '<rect x="-80" y="-15" width="160" height="17" rx="9" fill="#A9602F"/>' +
    `<path d="${marks.join('')}" stroke="#4B210D" stroke-width="6" stroke-linecap="round" opacity=".75"/>` +
    '<path d="M-70-10h44M-8-10h60" stroke="#D69358" stroke-width="4" stroke-linecap="round" opacity=".8"/>'
  );
}

function cubes(pen: Pen, dark: string, light: string) {
  // The middles are 33 apart and a cube is 32 wide, so a thin strip of the stick shows between
  // cubes even before they are tilted.
  return [-66, -33, 0, 33, 66]
    .map((x) =>
      place(
        `<rect x="-16" y="-17" width="32" height="35" rx="9" fill="${dark}"/>` +
          `<rect x="-13" y="-15" width="25" height="19" rx="7" fill="${light}"/>` +
          '<path d="M-9-12l14 22M1-14l11 17" stroke="#3C1A0A" stroke-width="4" stroke-linecap="round" opacity=".55"/>',
        x,
        0,
        pen.between(-9, 9),
      ),
    )
    .join('');
}

const wing = () =>
  '<path d="M-30 10q-6-26 18-24q10-12 28-4q18 8 10 24q-8 14-26 8q-20 10-30-4" fill="#B35A1E"/>' +
  '<path d="M-22 2q2-14 16-12q10-8 22-2" fill="none" stroke="#EBA048" stroke-width="7" stroke-linecap="round"/>';

function rice(pen: Pen, light: string, dark: string) {
  // The light heap is smaller than the dark one, 64 against 78, which leaves a shaded rim. Light
  // grains then reach over that rim, and fewer dark ones break up the middle.
  return (
    circle(3, 6, 78, 'fill="#3A2410" opacity=".18"') +
    blob(pen, 78, 0.05, `fill="${dark}"`) +
    blob(pen, 64, 0.06, `fill="${light}"`) +
    strokes(pen, pen.scatter(70, 74), 8, light, 4) +
    strokes(pen, pen.scatter(26, 66), 7, dark, 3)
  );
}

function leaves(pen: Pen, colours: [string, string, string], count: number, radius: number) {
  // Colours are counted after the reversal, so they alternate in the order the leaves are painted.
  // The remainder of 3 fits the three colours that the type demands.
  return pen
    .scatter(count, radius)
    .reverse()
    .map(({ x, y }, index) =>
      place(blob(pen, 27, 0.2, `fill="${colours[index % 3]}"`, 7), x, y, 0, pen.between(0.8, 1.15)),
    )
    .join('');
}

/**
 * Each seed chamber is drawn 12 above the middle and then turned around it, which spreads the
 * three evenly.
 */
const tomatoSlice = () =>
  circle(0, 0, 30, 'fill="#D9341F"') +
  circle(0, 0, 24, 'fill="#F2674A"') +
  [0, 120, 240].map((turn) => place(ellipse(0, -12, 7, 8, 'fill="#FBC9A0"'), 0, 0, turn)).join('');

const cucumber = () =>
  circle(0, 0, 28, 'fill="#3F8A3C"') +
  circle(0, 0, 24, 'fill="#D6EDB2"') +
  circle(0, 0, 12, 'fill="none" stroke="#A9CF82" stroke-width="5" stroke-dasharray="4 5"');

const grilledTomato = () =>
  circle(2, 4, 33, 'fill="#2B1408" opacity=".25"') +
  circle(0, 0, 32, 'fill="#C22D17"') +
  circle(-2, -3, 26, 'fill="#E8523A"') +
  '<path d="M-14-14l24 30M2-20l20 24" stroke="#5A1509" stroke-width="5" stroke-linecap="round" opacity=".6"/>';

/**
 * The strokes cover 23.5 to 30.5 and 17.5 to 24.5 from the middle. They overlap by 1, so no gap
 * shows between the skin and the flesh.
 */
const onionRing = (x: number, y: number) =>
  circle(x, y, 27, 'fill="none" stroke="#A64E86" stroke-width="7"') +
  circle(x, y, 21, 'fill="none" stroke="#F7E9F3" stroke-width="7"');

/**
 * A segment spans about 50 of its 60 degrees, and the rest stays pale as the skin between
 * segments.
 */
const lemonSlice = () =>
  circle(0, 0, 40, 'fill="#F4C21F"') +
  circle(0, 0, 34, 'fill="#FFF6CF"') +
  [0, 60, 120, 180, 240, 300]
    .map((turn) => place('<path d="M0-5L-12-26Q0-33 12-26Z" fill="#FBD84B"/>', 0, 0, turn))
    .join('');

const splitFish = () =>
  '<path d="M-98-34L-60-10V10L-98 34Q-86 0-98-34" fill="#8A4B1B"/>' +
  '<path d="M-74 0C-50-74 56-78 98 0C56 78-50 74-74 0" fill="#7A3E15"/>' +
  '<path d="M-62 0C-40-58 48-62 86 0C48 62-40 58-62 0" fill="#D98C3F"/>' +
  '<path d="M-60 0H84" stroke="#8A4B1B" stroke-width="6"/>' +
  '<path d="M-30-34L-18-6M0-44L10-6M30-42L36-6M56-30L58-6M-30 34L-18 6M0 44L10 6M30 42L36 6M56 30L58 6" stroke="#F7C67E" stroke-width="7" stroke-linecap="round"/>' +
  circle(76, -12, 4, 'fill="#2B1408"');

const roll = (colour: string) =>
  `<rect x="-29" y="-12" width="58" height="25" rx="12" fill="${colour}"/>` +
  '<path d="M-18-6h32M-12 2h30" stroke="#FFF" stroke-width="3" opacity=".25" stroke-linecap="round"/>';

/**
 * The light spot moves by a quarter of the size in all and has a radius of 0.72 of it, so it stays
 * inside the ball at any size: at 25 it reaches 6.25 + 18 = 24.25.
 */
function balls(pen: Pen, count: number, size: number, dark: string, light: string) {
  return pen
    .scatter(count, 62)
    .map(
      ({ x, y }) =>
        circle(x + 2, y + 4, size + 1, 'fill="#3A2410" opacity=".25"') +
        circle(x, y, size, `fill="${dark}"`) +
        circle(x - size * 0.15, y - size * 0.2, size * 0.72, `fill="${light}"`),
    )
    .join('');
}

/** A tray cut into diamonds, each with something on it. */
function pieces(pen: Pen, dark: string, light: string, topping: string) {
  // Rows of two, three and two make seven pieces. The outer rows are shifted by 31, half the
  // distance of 62 between pieces, so the diamonds fit into each other's gaps.
  const spots = [-52, 0, 52].flatMap((y, row) =>
    (row === 1 ? [-62, 0, 62] : [-31, 31]).map((x) => ({ x, y: y * 0.92 })),
  );
  // The topping is scattered before the piece is moved, so it stays within 10 of that piece's own
  // middle.
  return spots
    .map(({ x, y }) =>
      place(
        `<path d="M0-33L35 0L0 33L-35 0Z" fill="${dark}" stroke="${dark}" stroke-width="5" stroke-linejoin="round"/>` +
          `<path d="M0-29L30-2L0 23L-30-2Z" fill="${light}"/>` +
          strokes(pen, pen.scatter(7, 10), 3, topping, 5),
        x,
        y,
      ),
    )
    .join('');
}

function soup(pen: Pen, dark: string, light: string, pieceColour: string, length = 5) {
  return (
    circle(0, 0, 86, `fill="${dark}"`) +
    blob(pen, 68, 0.1, `fill="${light}" opacity=".8"`) +
    strokes(pen, pen.scatter(13, 62), length, pieceColour, 12) +
    '<path d="M-58-34q20-28 52-30" fill="none" stroke="#FFF" stroke-width="6" stroke-linecap="round" opacity=".4"/>'
  );
}

/**
 * The heap below has the nuts' dark colour, so gaps between the 44 nuts look like more of them.
 * The light part shrinks with the roundness but its shift of 2 doesn't: at 0.42 it reaches 4.2 + 2
 * = 6.2 of 6.3, so a flatter nut would need a smaller shift.
 */
function nuts(pen: Pen, dark: string, light: string, roundness: number) {
  return (
    heap(dark, 84) +
    pen
      .scatter(44, 80)
      .map(({ x, y }) =>
        place(
          ellipse(0, 0, 15, 15 * roundness, `fill="${dark}"`) +
            ellipse(-1, -2, 11, 10 * roundness, `fill="${light}"`),
          x,
          y,
          pen.between(0, 180),
        ),
      )
      .join('')
  );
}
