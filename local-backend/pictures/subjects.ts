import { drawCup, drawDish, drawPizza } from './dishes';
import { drawGarment, isGarment } from './garments';
import { drawPackage, isPackage } from './packages';
import { circle, createPen, ellipse, type Pen, place } from './pen';
import { drawRoom, drawTable, drawWardrobe } from './scenes';

/** What a picture shows, around the middle of a square of 400, and where it stands. */
export interface Subject {
  content: string;
  drawScene: (width: number, height: number, pen: Pen) => string;
}

/** Gives a drawing of the folder, fitted into a square around x and y; nothing if there is none. */
export type Drawings = (name: string, x: number, y: number, size: number) => string | undefined;

/**
 * Reads a subject from its short form, whose first word says what it is:
 * "plate_kebab_rice", "pizza_olives", "cup_latte", "can_tomato_c0392b_Zagros", "dress_1e3a8a_dots",
 * "heap_lemon", "board_hamburger_french-fries", or the name of a drawing.
 */
export function drawSubject(short: string, drawings: Drawings): Subject | undefined {
  const [kind = '', ...rest] = short.split('_');
  const pen = createPen(short);
  const fromAbove = (content?: string) =>
    content ? { content: place(content, 0, 0, 0, 1.2), drawScene: drawTable } : undefined;
  const [first = '', second = '', third = ''] = rest;

  if (kind === 'plate' || kind === 'bowl' || kind === 'tray') {
    return fromAbove(drawDish(kind, rest, pen));
  }
  if (kind === 'pizza') return fromAbove(drawPizza(rest, pen));
  if (kind === 'cup') return fromAbove(drawCup(first, pen));
  if (isGarment(kind)) {
    const content = place(drawGarment(kind, `#${first}`, second, pen), 0, 14);
    return { content, drawScene: drawWardrobe };
  }
  if (isPackage(kind)) {
    if (!drawings(first, 0, 0, 1)) return undefined;
    const label = (x: number, y: number, size: number) => drawings(first, x, y, size) ?? '';
    return { content: drawPackage(kind, `#${second}`, third, label), drawScene: drawRoom };
  }
  const content =
    kind === 'heap'
      ? drawHeap(first, drawings)
      : kind === 'board'
        ? drawBoard(rest, drawings)
        : drawAlone(kind, drawings);
  return content ? { content, drawScene: drawRoom } : undefined;
}

function drawHeap(name: string, drawings: Drawings) {
  const one = drawings(name, 0, 0, 120);
  if (!one) return undefined;
  const places = [
    [-92, 58, -12],
    [92, 60, 14],
    [0, 66, 4],
    [-48, -12, 10],
    [50, -10, -16],
    [2, -76, 6],
  ] as const;
  const again = places
    .slice(1)
    .map(([x, y, turn]) => place(`<use href="#heap-${name}"/>`, x, y, turn));
  const [x, y, turn] = places[0];
  return (
    ellipse(4, 116, 158, 17, 'fill="#2B164D" opacity=".18"') +
    place(`<g id="heap-${name}">${one}</g>`, x, y, turn) +
    again.join('')
  );
}

/** A main thing on a wooden board, with others smaller behind it. */
function drawBoard([main = '', ...sides]: string[], drawings: Drawings) {
  const front = drawings(main, sides.length ? -28 : 0, 10, 226);
  const behind = sides.map((name, index) =>
    drawings(name, index ? -108 : 96, index ? -50 : -2, 150),
  );
  if (!front || behind.includes(undefined)) return undefined;
  return (
    ellipse(4, 130, 176, 22, 'fill="#2B164D" opacity=".16"') +
    ellipse(0, 120, 170, 26, 'fill="#8A5A34"') +
    ellipse(0, 112, 170, 25, 'fill="#C48D58"') +
    ellipse(0, 110, 150, 19, 'fill="#D6A36E"') +
    behind.join('') +
    ellipse(sides.length ? -28 : 0, 112, 92, 11, 'fill="#5A3418" opacity=".35"') +
    front
  );
}

function drawAlone(name: string, drawings: Drawings) {
  const drawing = drawings(name, 0, 0, 244);
  return (
    drawing &&
    circle(0, 0, 148, 'fill="#FFF" opacity=".35"') +
      ellipse(4, 124, 106, 13, 'fill="#2B164D" opacity=".18"') +
      drawing
  );
}
