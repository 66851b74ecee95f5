/*
 * Turns a picture path into a complete SVG string, or undefined when the path is malformed or
 * shows something unknown. drawPicture splits the path into its use and short form, lets the
 * painter of that use make the content, and wraps it in the size of the use with the shared
 * gradients. Icons, logos and portraits come straight from drawing files; the other uses set
 * subjects into a scene. The folder is listed once at load and file contents are cached, so added
 * or changed drawings show only after a restart.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createPen, ellipse, place } from './pictures/pen';
import { drawStage, drawTable } from './pictures/scenes';
import { type Drawings, drawSubject } from './pictures/subjects';

const FOLDER = join(__dirname, 'pictures', 'drawings');
/**
 * The short form takes only word characters, "~" and "-", so it can't name another folder:
 * "story/a~b.svg" matches, "item/a/b.svg" doesn't. The uses must be the keys of SIZES, because
 * drawPicture casts to Use on the strength of this match.
 */
const PICTURE_PATH = /^(icon|logo|portrait|item|detail|hero|banner|slide|story)\/([\w~-]+)\.svg$/;

/** Width and height of each use. */
const SIZES = {
  icon: [128, 128],
  logo: [256, 256],
  portrait: [256, 256],
  item: [400, 400],
  detail: [800, 800],
  hero: [800, 600],
  banner: [800, 450],
  slide: [1200, 500],
  story: [720, 1280],
} as const;
type Use = keyof typeof SIZES;

/** Grounds of logos and portraits, from light to deep. */
const GROUNDS = [
  ['#8B7AC9', '#6252A3'],
  ['#FFD95A', '#F5A800'],
  ['#57B98A', '#1F8A58'],
  ['#F08A93', '#D4475F'],
  ['#6FB3EA', '#2F78BF'],
  ['#F2A06B', '#D9692F'],
] as const;

const known = new Set(readdirSync(FOLDER));
const read = new Map<string, string>();

/**
 * Draws the picture at a path such as "item/plate_kebab_rice.svg" or "icon/pizza.svg": its use, and
 * the short form of what it shows.
 */
export function drawPicture(path: string): string | undefined {
  const [, use, short] = PICTURE_PATH.exec(path) ?? [];
  if (!use || !short) return undefined;
  const content = PAINTERS[use as Use](short);
  if (!content) return undefined;
  const [width, height] = SIZES[use as Use];
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
    `${LIGHTS}${content}</svg>`
  );
}

/**
 * The arrow functions put off the use of `drawing`, a constant that is only set further down.
 */
const PAINTERS: Record<Use, (short: string) => string | undefined> = {
  icon: (name) => drawing(name, 64, 64, 116),
  logo: (name) =>
    withGround(
      name,
      drawing(name, 128, 126, 142),
      '<circle cx="128" cy="128" r="98" fill="#FFF"/>',
    ),
  // 200 high around 146, the drawing spans 46 to 246 of the 256.
  portrait: (name) => withGround(name, drawing(name, 128, 146, 200)),
  item: (short) => drawScene(short, 'item', 1),
  // The same picture as the item's, for a large place.
  detail: (short) => drawScene(short, 'detail', 2),
  hero: (short) => drawScene(short, 'hero', 1.42),
  banner: (short) => drawTogether(short, 'banner', 0.86),
  slide: (short) => drawTogether(short, 'slide', 1),
  story: drawStory,
};

const drawing: Drawings = (name, x, y, size) => {
  if (!known.has(`${name}.svg`)) return undefined;
  const svg = read.get(name) ?? readFileSync(join(FOLDER, `${name}.svg`), 'utf8');
  read.set(name, svg);
  const corner = `x="${x - size / 2}" y="${y - size / 2}" width="${size}" height="${size}"`;
  // Only the first tag, the root, gets a place and size. It must not carry these attributes
  // itself, as XML forbids duplicates.
  return svg.replace('<svg ', `<svg ${corner} `);
};

function drawScene(short: string, use: Use, size: number) {
  const subject = drawSubject(short, drawing);
  if (!subject) return undefined;
  const [width, height] = SIZES[use];
  // The scene is made smaller by `size` because place enlarges it again: a detail asks for 400 by
  // 400, like an item, and ends at 800 by 800.
  const scene = subject.drawScene(width / size, height / size, createPen(`${short} stands`));
  return place(scene + subject.content, width / 2, height / 2, 0, size);
}

/** Up to three subjects beside each other, parted by "~", such as the dishes of a restaurant. */
function drawTogether(short: string, use: Use, size: number) {
  const subjects = short.split('~').map((one) => drawSubject(one, drawing));
  const [first] = subjects;
  // One unknown subject refuses the whole picture.
  if (!first || subjects.includes(undefined)) return undefined;
  const [width, height] = SIZES[use];
  const drawGround = use === 'slide' ? drawStage : first.drawScene;
  const scene = drawGround(width, height, createPen(short));
  const gap = width / (subjects.length + (subjects.length > 1 ? 0.1 : 1));
  // A single subject is enlarged; otherwise the second one is the biggest. Three on a banner get
  // 0.74, 0.86 and 0.74, with their middles 800 / 3.1, about 258, apart.
  const sizeOf = (index: number) => size * (subjects.length === 1 ? 1.2 : index === 1 ? 1 : 0.86);
  const shown = subjects.map((subject, index) =>
    place(
      subject?.content ?? '',
      (index - (subjects.length - 1) / 2) * gap,
      first.drawScene === drawTable && index % 2 === 0 ? 34 : -6,
      0,
      sizeOf(index),
    ),
  );
  return place(scene + shown.join(''), width / 2, height / 2);
}

/** One or two subjects, one above the other, as high as a phone. */
function drawStory(short: string) {
  const subjects = short.split('~').map((one) => drawSubject(one, drawing));
  const [first] = subjects;
  if (!first || subjects.includes(undefined)) return undefined;
  const [width, height] = SIZES.story;
  const size = subjects.length > 1 ? 1.35 : 1.65;
  // Two subjects lie 265 above and below the middle, at 375 and 905 of 1280.
  const shown = subjects.map((subject, index) =>
    place(subject?.content ?? '', 0, (index - (subjects.length - 1) / 2) * 530, 0, size),
  );
  const scene = first.drawScene(width, height, createPen(short));
  return place(scene + shown.join(''), width / 2, height / 2);
}

/**
 * Passes undefined on, so an unknown drawing doesn't leave a bare ground. The path is fixed at 256
 * by 256, the size of both uses that call this.
 */
function withGround(name: string, content: string | undefined, behind = '') {
  if (!content) return undefined;
  const [light, deep] = createPen(name).pick(GROUNDS);
  return (
    `<linearGradient id="ground" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient>` +
    '<path fill="url(#ground)" d="M0 0h256v256H0z"/>' +
    behind +
    ellipse(128, 200, 58, 7, 'fill="#2B164D" opacity=".14"') +
    content
  );
}

/** How light falls on a table, and around what is round. */
const LIGHTS =
  '<defs><radialGradient id="light" cx=".3" cy=".2" r="1"><stop stop-color="#FFF" stop-opacity=".3"/>' +
  '<stop offset=".55" stop-color="#FFF" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity=".22"/></radialGradient>' +
  '<linearGradient id="round"><stop stop-color="#FFF" stop-opacity=".12"/><stop offset=".22" stop-color="#FFF" stop-opacity=".26"/>' +
  '<stop offset=".5" stop-color="#FFF" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity=".24"/></linearGradient></defs>';
