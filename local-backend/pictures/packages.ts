/*
 * Builds the SVG text for a packaged product out of a table of shapes, looked up by kind.
 * isPackage has to say yes before drawPackage runs, which takes one entry and stacks its layers
 * from back to front, each string painting over those before it. What the label shows comes from
 * the caller's drawLabel; this code only decides where it goes and how large it is. The SVG
 * document that takes the text has to define a gradient with the id "round", which shades the
 * body.
 */
import { ellipse } from './pen';

/** A package in a box of 240 by 300 around the middle: its outline, and where its label goes. */
interface Package {
  /** What gets the package's colour. */
  body: string;
  /** What is drawn below the body, and above it. */
  below?: string;
  /**
   * Painted last, after the shading, so stripes and glints here keep their own brightness and can
   * cross the label or the brand.
   */
  above?: string;
  /** The middle and the size of the drawing on it, and the line on which the brand stands. */
  drawing: [x: number, y: number, size: number];
  /**
   * The letters are centred on x and roughly on y, since drawPackage puts their baseline a little
   * below y. The width only serves to work out the size of the letters: nothing clips a brand that
   * is wider.
   */
  brand: [x: number, y: number, width: number];
  /** Half the width of its shadow. */
  foot: number;
}

/**
 * Shared by the pale streaks on the jar, the bottle and the pump.
 */
const GLASS = 'fill="#FFF" opacity=".5"';

/**
 * The point 0, 0 is the middle of the box and y grows downwards, so a negative y lies in the upper
 * half. The shadow is drawn at y 138 for each kind, which is why the shapes end near that height.
 * A kind with a visible side moves its label along with its front: the front of the box runs from
 * -96 to 70, whose middle is -13, the x of both its drawing and its brand. A new entry is accepted
 * by isPackage at once.
 */
const packages: Record<string, Package> = {
  can: {
    body: 'M-84-112H84V120Q0 142-84 120Z',
    below:
      '<path d="M-88-124Q0-146 88-124V122Q0 150-88 122Z" fill="#AEB4BA"/>' +
      ellipse(0, -124, 88, 17, 'fill="#DDE1E5"') +
      ellipse(0, -124, 74, 12, 'fill="#C3C9CE"'),
    drawing: [0, 22, 112],
    brand: [0, -62, 140],
    foot: 96,
  },
  jar: {
    body: 'M-86-62Q-86-86-62-92H62Q86-86 86-62V112Q86 134 64 134H-64Q-86 134-86 112Z',
    below: '<rect x="-70" y="-138" width="140" height="46" rx="8" fill="#C79A3B"/>',
    above:
      '<path d="M-70-126H70M-70-114H70M-70-102H70" stroke="#9C7322" stroke-width="3"/>' +
      `<rect x="-74" y="-66" width="12" height="180" rx="6" ${GLASS}/>`,
    drawing: [0, 42, 104],
    brand: [0, -38, 130],
    foot: 90,
  },
  bottle: {
    body: 'M-22-112H22V-84Q62-62 62-22V118Q62 138 42 138H-42Q-62 138-62 118V-22Q-62-62-22-84Z',
    below: '<rect x="-25" y="-146" width="50" height="36" rx="7" fill="#F4F4F2"/>',
    above: `<rect x="-51" y="-26" width="11" height="140" rx="5" ${GLASS}/>`,
    drawing: [0, 56, 88],
    brand: [0, -10, 104],
    foot: 70,
  },
  carton: {
    body: 'M-74-86L-50-128H50L74-86V138H-74Z',
    below:
      '<path d="M-54-148H54V-126H-54Z" fill="#FFF"/><path d="M-54-140H54" stroke="#D5D9DE" stroke-width="3"/>',
    above: '<path d="M-74-86H74" stroke="#000" stroke-opacity=".14" stroke-width="3"/>',
    drawing: [0, 40, 118],
    brand: [0, -52, 124],
    foot: 84,
  },
  box: {
    body: 'M-96-118H70V138H-96Z',
    below:
      '<path d="M70-118L98-132V122L70 138Z" fill="#6B6470"/><path d="M-96-118L-66-132H98L70-118Z" fill="#EDEAF0"/>',
    drawing: [-13, 34, 126],
    brand: [-13, -76, 140],
    foot: 104,
  },
  bag: {
    body: 'M-90-128H90Q80 0 92 132H-92Q-80 0-90-128Z',
    above:
      '<path d="M-90-118H90M-90-110H90M-92 122H92M-92 114H92" stroke="#FFF" stroke-width="3" opacity=".45"/>' +
      '<path d="M-66-90Q-58 10-70 96" fill="none" stroke="#FFF" stroke-width="9" stroke-linecap="round" opacity=".4"/>',
    drawing: [0, 34, 124],
    brand: [0, -62, 138],
    foot: 94,
  },
  sack: {
    body: 'M-92-104Q-60-120-76-138H76Q60-120 92-104Q112 20 94 132Q0 146-94 132Q-112 20-92-104Z',
    above:
      '<path d="M-90-108Q0-90 90-108" fill="none" stroke="#FFF" stroke-width="4" stroke-dasharray="9 7" opacity=".8"/>',
    drawing: [0, 46, 128],
    brand: [0, -48, 150],
    foot: 104,
  },
  tub: {
    body: 'M-92-70H92L74 118Q72 134 56 134H-56Q-72 134-74 118Z',
    below: '<rect x="-102" y="-100" width="204" height="34" rx="12" fill="#F5F3EF"/>',
    above: '<path d="M-92-68H92" stroke="#000" stroke-opacity=".16" stroke-width="4"/>',
    drawing: [0, 52, 104],
    brand: [0, -26, 140],
    foot: 86,
  },
  tube: {
    body: 'M-66-128H66L46 96H-46Z',
    below: '<rect x="-34" y="92" width="68" height="46" rx="8" fill="#F5F3EF"/>',
    above: '<path d="M-66-120H66" stroke="#FFF" stroke-width="4" opacity=".6"/>',
    drawing: [0, 22, 78],
    brand: [0, -62, 100],
    foot: 50,
  },
  pump: {
    body: 'M-60-70Q-60-88-42-88H42Q60-88 60-70V118Q60 138 40 138H-40Q-60 138-60 118Z',
    below:
      '<path d="M-9-150H9V-86H-9Z" fill="#DAD7D2"/><path d="M-52-152H16V-132H-40Q-52-132-52-120Z" fill="#F5F3EF"/>' +
      '<rect x="-26" y="-106" width="52" height="20" rx="5" fill="#F5F3EF"/>',
    above: `<rect x="-50" y="-66" width="10" height="180" rx="5" ${GLASS}/>`,
    drawing: [0, 48, 88],
    brand: [0, -38, 100],
    foot: 70,
  },
  spray: {
    body: 'M-24-84H24Q30-50 56-34Q66-26 66-8V118Q66 138 46 138H-46Q-66 138-66 118V-8Q-66-26-56-34Q-30-50-24-84Z',
    below:
      '<path d="M-24-112H24V-82H-24Z" fill="#F5F3EF"/><path d="M-70-150H34L44-112H-30Q-34-132-70-134Z" fill="#3D4852"/>' +
      '<path d="M-24-112Q-38-96-34-78" fill="none" stroke="#3D4852" stroke-width="8" stroke-linecap="round"/>',
    drawing: [0, 62, 86],
    brand: [0, 0, 104],
    foot: 74,
  },
  flacon: {
    body: 'M-84-44Q-84-64-64-64H64Q84-64 84-44V116Q84 136 64 136H-64Q-84 136-84 116Z',
    below:
      '<rect x="-20" y="-92" width="40" height="30" fill="#D8B45A"/><rect x="-32" y="-140" width="64" height="50" rx="8" fill="#2F2A35"/>',
    above: `<rect x="-70" y="-48" width="140" height="170" rx="12" fill="none" stroke="#FFF" stroke-width="5" opacity=".55"/>`,
    drawing: [0, 62, 84],
    brand: [0, -14, 118],
    foot: 88,
  },
  bar: {
    body: 'M-64-132H64V134H-64Z',
    above:
      '<path d="M-64-122H64M-64-114H64M-64 124H64M-64 116H64" stroke="#FFF" stroke-width="3" opacity=".5"/>',
    drawing: [0, 48, 104],
    brand: [0, -58, 108],
    foot: 68,
  },
  roll: {
    body: 'M-104-70Q0-92 104-70V108Q0 130-104 108Z',
    above:
      '<path d="M-104-70Q-78 20-104 108M104-70Q78 20 104 108" fill="none" stroke="#FFF" stroke-width="6" opacity=".5"/>',
    drawing: [0, 42, 104],
    brand: [0, -34, 160],
    foot: 108,
  },
};

/**
 * Asks for own keys only, because a plain object also inherits names such as "constructor", which
 * would pass an "in" check and then give drawPackage something without a body.
 */
export const isPackage = (kind: string) => Object.hasOwn(packages, kind);

/** `drawing` is what the label shows, fitted into a box at 0, 0 of the size 1. */
export function drawPackage(
  kind: string,
  colour: string,
  brand: string,
  drawLabel: (x: number, y: number, size: number) => string,
): string {
  // The exclamation mark relies on isPackage having accepted the kind; with an unknown one this
  // destructuring throws. The brand's place gets another name here because the parameter brand
  // already holds the text.
  const { body, below = '', above = '', drawing, brand: brandPlace, foot } = packages[kind]!;
  const [x, y, size] = drawing;
  const [brandX, brandY, width] = brandPlace;
  // Longer brands get smaller letters, with 34 as the upper limit. Six letters on the can give 140
  // / 6 * 1.5 = 35, cut to 34; on the tube they give 100 / 6 * 1.5 = 25. Counting at least three
  // letters keeps an empty brand from dividing by zero.
  const letters = Math.min(34, (width / Math.max(brand.length, 3)) * 1.5);
  // The order matters: the body is filled a second time with the gradient after the disc, the
  // label and the brand, so the shading falls on them too and they seem printed on the package.
  // The label is a square of 0.86 of the size, whose corners lie about 0.61 from its middle, so it
  // just about fills the disc of radius 0.6.
  return (
    ellipse(4, 138, foot * 1.12, 15, 'fill="#2B164D" opacity=".2"') +
    below +
    `<path d="${body}" fill="${colour}"/>` +
    `<circle cx="${x}" cy="${y}" r="${size * 0.6}" fill="#FFF" opacity=".92"/>` +
    drawLabel(x, y, size * 0.86) +
    `<text x="${brandX}" y="${brandY + letters * 0.35}" font-family="Poppins, Verdana, sans-serif" font-weight="700" font-size="${letters.toFixed(1)}" text-anchor="middle" fill="#FFF">${brand}</text>` +
    // Light from the left makes it round.
    `<path d="${body}" fill="url(#round)"/>` +
    above
  );
}
