/*
 * Paints backgrounds as SVG text, centred on 0, 0, for things seen from above, from the side or
 * hanging. The exported functions take the same width, height and pen, so a subject can carry any
 * of them as its drawScene. Variety comes from the pen, whose numbers follow from its seed: one
 * more draw from it, or another order of draws, changes what comes after.
 */
import { circle, type Pen, place, round, strokes } from './pen';

/** Tables as they look from above. */
const TABLES = [
  ['wood', '#B97F4B', '#A56C3B'],
  ['wood', '#8A5A3A', '#76492D'],
  ['wood', '#D9B183', '#CDA06E'],
  ['cloth', '#F3E3CC', '#E9D2B1'],
  ['cloth', '#E6EDE2', '#D3DFCB'],
  ['stone', '#4A4F57', '#5A606A'],
  ['stone', '#EAE4DC', '#D9D1C6'],
  ['cloth', '#F6D9C4', '#EFC6A8'],
] as const;

export function drawTable(width: number, height: number, pen: Pen): string {
  const [surface, colour, mark] = pen.pick(TABLES);
  const corner = `M${-width / 2} ${-height / 2}`;
  // Used twice, for the colour below the marks and for the light above them. For 400 by 400 it
  // reads M-200 -200h400v400h-400z. The fill needs a gradient with the id "light" in the document.
  const whole = `${corner}h${width}v${height}h${-width}z`;
  return (
    `<path d="${whole}" fill="${colour}"/>` +
    SURFACES[surface](width, height, mark, pen) +
    `<path d="${whole}" fill="url(#light)"/>`
  );
}

/**
 * The keys are the first words in TABLES, so a new surface there needs a method here. Standing
 * below drawTable is fine, as it is read only when a table is drawn.
 */
const SURFACES = {
  wood(width: number, height: number, mark: string, pen: Pen) {
    // Five seams a fifth of the height apart, at -120, -40, 40, 120 and 200 for a height of 400,
    // the last on the lower edge. Each has a line of grain 34 above it, starting somewhere in the
    // left half.
    const planks = Array.from({ length: 5 }, (_, index) => {
      const y = round(-height / 2 + ((index + 1) * height) / 5);
      const x = round(pen.between(-width / 2, 0));
      return `M${-width / 2} ${y}H${width / 2}M${x} ${y - 34}q60-9 140 0t120 4`;
    });
    return `<path d="${planks.join('')}" fill="none" stroke="${mark}" stroke-width="4"/>`;
  },
  cloth(width: number, height: number, mark: string) {
    // Two pairs of folds, at -144, -112, 120 and 152 for a width of 400, which leave the middle
    // free.
    const folds = [-0.36, -0.28, 0.3, 0.38].map((at) => {
      const x = round(at * width);
      return `M${x} ${-height / 2}V${height / 2}`;
    });
    return `<path d="${folds.join('')}" stroke="${mark}" stroke-width="9"/>`;
  },
  stone(width: number, _height: number, mark: string, pen: Pen) {
    return strokes(pen, pen.scatter(60, width * 0.62), 5, mark, 4);
  },
};

/** Walls and the floor before them, for what is looked at from the side. */
const ROOMS = [
  ['#FFF1DC', '#F7D9AE'],
  ['#FDE9E3', '#F4C6B8'],
  ['#E8F3EA', '#C3DFC9'],
  ['#E7F0F7', '#BFD6E8'],
  ['#F1ECFA', '#D3C6EC'],
  ['#FFF6D6', '#F8DF93'],
] as const;

export function drawRoom(width: number, height: number, pen: Pen): string {
  const [wall, floor] = pen.pick(ROOMS);
  const x = -width / 2;
  // The floor starts at y 92 whatever the height, so a height of 400 leaves 108 for it and one of
  // 184 nothing.
  return (
    `<path d="M${x} ${-height / 2}h${width}v${height}h${-width}z" fill="${wall}"/>` +
    circle(pen.between(-90, 90), -40, 165, 'fill="#FFF" opacity=".5"') +
    `<path d="M${x} 92h${width}v${height / 2 - 92}h${-width}z" fill="${floor}"/>` +
    `<path d="M${x} 92h${width}v9h${-width}z" fill="#FFF" opacity=".35"/>`
  );
}

const WARDROBES = [
  ['#F4F1EC', '#E9E3DA'],
  ['#EFF1F4', '#E0E4EA'],
  ['#F8F0EC', '#F0E1DA'],
  ['#F1F0F6', '#E4E1EE'],
] as const;

export function drawWardrobe(width: number, height: number, pen: Pen): string {
  const [wall, panel] = pen.pick(WARDROBES);
  // The radius is half the panel's width, which makes its ends half circles. Moved down by 54 it
  // reaches from -176 to 284, past the lower edge of a picture 400 high.
  return (
    `<path d="M${-width / 2} ${-height / 2}h${width}v${height}h${-width}z" fill="${wall}"/>` +
    place(`<rect x="-138" y="-230" width="276" height="460" rx="138" fill="${panel}"/>`, 0, 54)
  );
}

/** The app's own colours, for its announcements. */
export function drawStage(width: number, height: number, pen: Pen): string {
  const corner = `M${-width / 2} ${-height / 2}h${width}`;
  // Strokes only 0.1 long with round ends 7 wide come out as dots.
  return (
    `<path d="${corner}v${height}h${-width}z" fill="#6252A3"/>` +
    circle(width * 0.42, -height * 0.5, height * 0.62, 'fill="#7A69BD"') +
    circle(-width * 0.46, height * 0.5, height * 0.5, 'fill="#7A69BD"') +
    circle(0, 0, height * 0.43, 'fill="#FED304"') +
    strokes(pen, pen.scatter(26, width * 0.6), 0.1, '#FFF', 7)
  );
}
