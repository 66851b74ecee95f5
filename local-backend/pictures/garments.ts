/*
 * Draws one piece of clothing as an SVG fragment around the point 0,0, in a given colour and
 * pattern. A table describes garments as paths, and drawGarment stacks them: hanger, shadow,
 * coloured shape, pattern, seams, shading and extras. The pattern is painted wider than the
 * garment and cut to its outline by a clip path. Callers ask isGarment first, because drawGarment
 * takes the kind as known. The shading refers to a gradient with the id "round", which the
 * surrounding SVG has to define.
 */
import { ellipse, type Pen } from './pen';

/** Clothes in a box of 260 by 330 around the middle: the outline, and the seams upon it. */
interface Garment {
  /**
   * Serves as shadow, coloured shape, clip and shading, so it should be one closed path that ends
   * in Z.
   */
  outline: string;
  /**
   * Stroked without a fill, so these lines may stay open. They lie above the pattern, which would
   * otherwise hide them.
   */
  seams: string;
  /** Buttons, straps and soles, which keep their own colour. */
  extras?: string;
  /**
   * Left out, it means no hanger, as for trousers, bags and shoes.
   */
  hangs?: boolean;
}

/**
 * `to` is a limit that need not be reached: from -84 to 110 in steps of 26 gives 8 buttons, the
 * last at 98. This must stay above the garments, which call it while the module loads.
 */
const buttons = (from: number, to: number, step = 26) =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, index) =>
    ellipse(0, from + index * step, 4, 4, 'fill="#FFF" stroke="#0003" stroke-width="1.5"'),
  ).join('');

/**
 * A key also becomes the id of the clip path, so it must not contain spaces.
 */
const garments: Record<string, Garment> = {
  dress: {
    outline:
      'M-26-130Q0-104 26-130L58-112Q50-66 44-26Q96 70 112 146Q0 172-112 146Q-96 70-44-26Q-50-66-58-112Z',
    seams: 'M-44-26Q0-12 44-26M-20-16Q-34 70-50 154M20-16Q34 70 50 154M0-14V160',
    hangs: true,
  },
  gown: {
    outline:
      'M-30-132Q0-96 30-132L62-112Q50-80 42-44Q70 40 100 158Q0 176-100 158Q-70 40-42-44Q-50-80-62-112Z',
    seams: 'M-42-44Q0-30 42-44M-14-36Q-20 60-40 164M16-36Q26 60 46 164',
    extras: '<path d="M-42-48Q0-34 42-48V-36Q0-22-42-36Z" fill="#FFF" opacity=".55"/>',
    hangs: true,
  },
  abaya: {
    outline:
      'M-24-134Q0-116 24-134L66-114L132 52L96 66L74 10L96 160Q0 174-96 160L-74 10L-96 66L-132 52L-66-114Z',
    seams: 'M0-122V166M-74 10L-62-60M74 10L62-60M-30-60Q-40 60-52 162M30-60Q40 60 52 162',
    extras: '<path d="M-6-120V166M6-120V166" stroke="#D8B45A" stroke-width="3"/>',
    hangs: true,
  },
  blouse: {
    outline: `M-28-128Q0-98 28-128L64-110L126 40L92 52L66-14L72 104Q0 122-72 104L-66-14L-92 52L-126 40L-64-110Z`,
    seams: 'M-66-14L-56-66M66-14L56-66M-24-70Q-30 30-34 110M24-70Q30 30 34 110',
    extras: '<path d="M-20-112Q0-84 20-112Q28-70 0-62Q-28-70-20-112" fill="#FFF" opacity=".4"/>',
    hangs: true,
  },
  shirt: {
    outline: `M-26-134L0-112L26-134L66-110L124 66L94 76L64-18V126H-64V-18L-94 76L-124 66L-66-110Z`,
    seams: 'M0-112V126M-64-18L-56-64M64-18L56-64M-44-50H-16V-16H-44Z',
    extras: `<path d="M-30-136L0-110L-18-88L-40-122ZM30-136L0-110L18-88L40-122Z" fill="#FFF" opacity=".35"/>${buttons(-84, 110)}`,
    hangs: true,
  },
  't-shirt': {
    outline: 'M-32-126Q0-96 32-126L70-108L128-34L94-2L66-34V124H-66V-34L-94-2L-128-34L-70-108Z',
    seams: 'M-66-34L-60-74M66-34L60-74M-34-122Q0-84 34-122',
    hangs: true,
  },
  sweater: {
    outline: 'M-30-124Q0-106 30-124L70-106L126 84L90 96L66 4V122H-66V4L-90 96L-126 84L-70-106Z',
    seams:
      'M-66 4L-58-60M66 4L58-60M-66 104H66M-34-120Q0-92 34-120M-120 70L-88 80M120 70L88 80M-40 104V122M-20 104V122M0 104V122M20 104V122M40 104V122',
    hangs: true,
  },
  hoodie: {
    outline:
      'M-40-124Q-38-156 0-156Q38-156 40-124L76-104L128 86L92 98L68 6V126H-68V6L-92 98L-128 86L-76-104Z',
    seams: 'M-68 6L-60-58M68 6L60-58M-68 108H68M-44 46H44L54 98H-54Z',
    extras:
      '<path d="M-26-120Q0-142 26-120Q20-92 0-86Q-20-92-26-120" fill="#0004"/><path d="M-10-88V-46M10-88V-50" stroke="#FFF" stroke-width="4" stroke-linecap="round"/>',
  },
  jacket: {
    outline: 'M-28-130L0-118L28-130L74-106L130 78L96 90L70 0V118H-70V0L-96 90L-130 78L-74-106Z',
    seams: 'M0-60V118M-70 0L-62-62M70 0L62-62M-56 40L-24 50M56 40L24 50',
    extras: `<path d="M-28-130L0-50L-10-34L-52-100ZM28-130L0-50L10-34L52-100Z" fill="#FFF" opacity=".22"/>${buttons(-18, 70, 40)}`,
    hangs: true,
  },
  coat: {
    outline:
      'M-28-136L0-122L28-136L76-110L126 74L94 84L72 0L88 158H-88L-72 0L-94 84L-126 74L-76-110Z',
    seams: 'M4-56V158M-74 20H74M-58 62H-26V70H-58ZM26 62H58V70H26Z',
    extras: `<path d="M-28-136L0-48L-12-30L-56-100ZM28-136L0-48L12-30L56-100Z" fill="#FFF" opacity=".2"/><path d="M-75 14H75V30H-75Z" fill="#0003"/>`,
    hangs: true,
  },
  suit: {
    outline:
      'M-28-134L0-122L28-134L76-108L124 76L92 86L70 0L76 128Q0 136-76 128L-70 0L-92 86L-124 76L-76-108Z',
    seams: 'M6-14V132M-70 0L-62-62M70 0L62-62M-58 52H-22M58 52H22',
    extras:
      '<path d="M-24-132L0-12L24-132L0-120Z" fill="#FFF"/><path d="M-9-116H9L5-98L11-44L0-24L-11-44L-5-98Z" fill="#A3223A"/>' +
      '<path d="M-28-134L0-12L-16-2L-60-96ZM28-134L0-12L16-2L60-96Z" fill="#0003"/>' +
      ellipse(4, 18, 5, 5, 'fill="#0006"') +
      ellipse(4, 52, 5, 5, 'fill="#0006"'),
    hangs: true,
  },
  trousers: {
    outline: 'M-62-142H62L82 152H18L0-60L-18 152H-82Z',
    seams:
      'M-64-120H64M0-120V-60M-46-118L-52 150M46-118L52 150M-60-100Q-40-92-38-118M60-100Q40-92 38-118',
  },
  jeans: {
    outline: 'M-64-142H64L80 152H22L0-56L-22 152H-80Z',
    seams: 'M-66-118H66M0-118V-56M-62-92Q-34-86-32-118M62-92Q34-86 32-118M-76 136H-24M76 136H24',
    extras: ellipse(0, -130, 5, 5, 'fill="#D8B45A"'),
  },
  skirt: {
    outline: 'M-54-110H54Q76 20 112 108Q0 140-112 108Q-76 20-54-110Z',
    seams: 'M-55-90H55M-30-88Q-42 20-60 122M-6-88Q-8 20-12 128M20-88Q30 20 44 126',
  },
  shorts: {
    outline: 'M-70-90H70L96 92H14L0-14L-14 92H-96Z',
    seams: 'M-72-66H72M0-66V-14M-68-40Q-42-36-40-66M68-40Q42-36 40-66M-92 76H-16M92 76H16',
  },
  scarf: {
    outline: 'M-70-96Q0-140 70-96Q92-60 60-28L74 136H14L4-4Q-40 2-68-26Q-94-62-70-96Z',
    seams: 'M-52-88Q0-62 54-88M-60-58Q0-28 62-58M28-10L36 130M50-14L60 130',
    extras:
      '<path d="M16 136V154M28 136V154M40 136V154M52 136V154M64 136V154" stroke="#0005" stroke-width="3"/>',
  },
  handbag: {
    outline: 'M-96-22Q-96-40-78-40H78Q96-40 96-22L108 98Q108 118 88 118H-88Q-108 118-108 98Z',
    seams: 'M-98 0Q0 46 98 0M-104 96H104',
    extras:
      '<path d="M-52-38Q-50-122 0-122Q50-122 52-38" fill="none" stroke="#6B4A32" stroke-width="12" stroke-linecap="round"/>' +
      '<rect x="-14" y="16" width="28" height="22" rx="5" fill="#D8B45A"/>',
  },
  shoes: {
    outline: 'M-124 8Q-118-34-92-40L-40-8Q20 14 92 26Q126 34 126 62H-124Z',
    seams: 'M-92-40Q-78-4-40-8M-30 0L-18-18M-6 10L6-10M18 18L30 0',
    extras: '<path d="M-126 58H128Q128 80 108 80H-112Q-126 80-126 58Z" fill="#F6F3EE"/>',
  },
};

/**
 * The patterns are half-transparent white or light spots over the garment's colour, so they suit
 * whatever colour is passed, though they hardly show on white.
 */
const PATTERNS: Record<string, (pen: Pen) => string> = {
  plain: () => '',
  stripes: () =>
    `<path d="${lines(-150, 170, 24, (y) => `M-140 ${y}H140`)}" stroke="#FFF" stroke-width="8" opacity=".5"/>`,
  // Both directions share one path, so the crossings are painted once and don't come out brighter
  // than the lines.
  checks: () =>
    `<path d="${lines(-150, 170, 30, (y) => `M-140 ${y}H140`)}${lines(-140, 140, 30, (x) => `M${x}-160V180`)}" stroke="#FFF" stroke-width="6" opacity=".3"/>`,
  // A line of almost no length shows only its round ends, which together make a dot 10 across.
  // This keeps 130 dots in a single path.
  dots: (pen) =>
    `<path d="${pen
      .scatter(130, 190)
      .map(({ x, y }) => `M${x} ${y}h.1`)
      .join('')}" stroke="#FFF" stroke-width="10" stroke-linecap="round" opacity=".75"/>`,
  // The remainder is 0, 1 or 2, so one of the three colours is found and the fallback isn't
  // reached.
  flowers: (pen) =>
    pen
      .scatter(46, 180)
      .map(({ x, y }, index) => flower(x, y, ['#FFF', '#FFD98A', '#F9B9C8'][index % 3] ?? '#FFF'))
      .join(''),
};

/**
 * Checks own keys only, so "toString" is not taken for a garment.
 */
export const isGarment = (kind: string) => Object.hasOwn(garments, kind);

/**
 * The kind must have passed isGarment, or taking the paths apart throws. An unknown pattern is no
 * error: the garment is then drawn as if it were plain.
 */
export function drawGarment(kind: string, colour: string, pattern: string, pen: Pen): string {
  const { outline, seams, extras = '', hangs } = garments[kind]!;
  const paint = Object.hasOwn(PATTERNS, pattern) ? PATTERNS[pattern] : undefined;
  // The clip's id comes from the kind, so different garments in one picture don't cut each other's
  // patterns. Two of the same kind repeat the id, but with the same outline. Extras come after the
  // shading and therefore keep their own colours.
  return (
    (hangs ? HANGER : '') +
    `<path d="${outline}" transform="translate(7 9)" fill="#2B164D" opacity=".14"/>` +
    `<path d="${outline}" fill="${colour}" stroke="${colour}" stroke-width="5" stroke-linejoin="round"/>` +
    `<clipPath id="${kind}"><path d="${outline}"/></clipPath>` +
    `<g clip-path="url(#${kind})">${paint?.(pen) ?? ''}</g>` +
    `<path d="${seams}" fill="none" stroke="#000" stroke-opacity=".2" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>` +
    `<path d="${outline}" fill="url(#round)"/>` +
    extras
  );
}

/**
 * Painted before the garment, which covers the bar wherever the two overlap.
 */
const HANGER =
  '<path d="M0-150V-160Q14-164 12-176Q8-188-4-182" fill="none" stroke="#8C8791" stroke-width="5" stroke-linecap="round"/>' +
  '<path d="M-66-112L0-150L66-112" fill="none" stroke="#B58A5A" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>';

function lines(from: number, to: number, step: number, draw: (at: number) => string) {
  const all: string[] = [];
  // Both ends are included if the step meets them: -140 to 140 by 30 stops at 130. The step must
  // be above 0 for the loop to end.
  for (let at = from; at <= to; at += step) all.push(draw(at));
  return all.join('');
}

/**
 * Two thick crossing strokes with round ends look like four petals, reaching 10.5 from the middle.
 */
const flower = (x: number, y: number, colour: string) =>
  `<path d="M${x - 6} ${y}h12M${x} ${y - 6}v12" stroke="${colour}" stroke-width="9" stroke-linecap="round"/>` +
  ellipse(x, y, 3, 3, 'fill="#C9762B"');
