import { neighbourhoods } from '../data/neighbourhoods';
import { rivers } from '../data/rivers';
import { cities } from '../data/places';
import type { Texts } from '../records';
import {
  chanceAt,
  crossing,
  distance,
  type PlanPoint,
  type Position,
  tileWidth,
  toPlan,
} from './streets';

const SIZE = 256;
/** So far a street may stray from its number on the plan. */
const BEND = 2.8;
const TILE_PATH = /^\/(\d{1,2})\/(\d{1,7})\/(\d{1,7})\.png$/;

/** What a tile is drawn on: it turns places of the plan into pixels. */
interface Sheet {
  left: number;
  top: number;
  width: number;
  /** Pixels for one unit of the plan. */
  scale: number;
  at(point: PlanPoint): string;
}

/** Draws the map tile at a path such as "/13/5097/3208.png", sharp at every size. */
export function drawTile(path: string): string | undefined {
  const [, z, x, y] = TILE_PATH.exec(path) ?? [];
  const zoom = Number(z);
  if (z === undefined || zoom > 20 || Number(x) >= 2 ** zoom || Number(y) >= 2 ** zoom) {
    return undefined;
  }
  const sheet = createSheet(zoom, Number(x), Number(y));
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 ${SIZE} ${SIZE}">` +
    `<path fill="#F3F0EA" d="M0 0h${SIZE}v${SIZE}H0z"/>` +
    drawBlocks(sheet) +
    drawStreets(sheet, [LANE]) +
    drawRivers(sheet) +
    // Only these have bridges.
    (zoom > 10 ? drawStreets(sheet, [MAIN_ROAD, AVENUE]) : drawHighways(sheet)) +
    drawNames(sheet, zoom) +
    '</svg>'
  );
}

function createSheet(zoom: number, x: number, y: number): Sheet {
  const width = tileWidth(zoom);
  const [left, top, scale] = [x * width, y * width, SIZE / width];
  const pixels = (value: number) => Math.round(value * scale * 10) / 10;
  return {
    left,
    top,
    width,
    scale,
    at: (point) => `${pixels(point.x - left)} ${pixels(point.y - top)}`,
  };
}

/** Streets of a kind are drawn where they are far enough from each other, in pixels. */
const LANE = { every: 1, from: 14, colour: '#FFFFFF', edge: '#DDD6CB', width: 0.055, least: 1.2 };
const MAIN_ROAD = {
  every: 4,
  from: 20,
  colour: '#FFF3C4',
  edge: '#E2CC8B',
  width: 0.1,
  least: 1.8,
};
const AVENUE = { every: 16, from: 30, colour: '#FBD277', edge: '#D9A441', width: 0.14, least: 2.6 };

function drawStreets(sheet: Sheet, kinds: (typeof LANE)[]): string {
  const drawn = kinds
    .filter(({ every, from }) => every * sheet.scale >= from)
    .map((kind) => {
      const width = Math.max(kind.least, kind.width * sheet.scale);
      const line = `<path d="${streetLines(sheet, kind.every)}" fill="none" stroke-linejoin="round"`;
      return {
        edge: `${line} stroke="${kind.edge}" stroke-width="${(width + 1.6).toFixed(1)}"/>`,
        surface: `${line} stroke="${kind.colour}" stroke-width="${width.toFixed(1)}"/>`,
      };
    });
  // All edges lie below all surfaces, so that crossings are open.
  return drawn.map(({ edge }) => edge).join('') + drawn.map(({ surface }) => surface).join('');
}

function streetLines({ left, top, width, scale, at }: Sheet, every: number): string {
  // Far away, a street doesn't need each of its bends.
  const stride = Math.max(1, 2 ** Math.floor(Math.log2(14 / scale)));
  const across = numbers(left, width, every);
  const down = numbers(top, width, every);
  const line = (points: PlanPoint[]) => `M${points.map(at).join('L')}`;
  const columns = across.map((column) =>
    line(numbers(top, width, stride).map((row) => crossing(column, row))),
  );
  const rows = down.map((row) =>
    line(numbers(left, width, stride).map((column) => crossing(column, row))),
  );
  return columns.join('') + rows.join('');
}

/** From far away, only the roads from each city to the two nearest ones. */
function drawHighways({ at }: Sheet): string {
  const roads = cities.flatMap((city) =>
    cities
      .filter((other) => other !== city)
      .sort((one, other) => distance(city, one) - distance(city, other))
      .slice(0, 2)
      .map((other) => `M${at(toPlan(city))}L${at(toPlan(other))}`),
  );
  return `<path d="${roads.join('')}" fill="none" stroke="#E9B65C" stroke-width="2.5"/>`;
}

/** Parks and ponds fill whole blocks; near by, houses stand in the others. */
function drawBlocks(sheet: Sheet): string {
  const { left, top, width, scale, at } = sheet;
  if (scale < 7) return '';
  const parks: string[] = [];
  const ponds: string[] = [];
  const houses: string[] = [];
  for (const column of numbers(left, width, 1)) {
    for (const row of numbers(top, width, 1)) {
      const corners: Corners = [
        crossing(column, row),
        crossing(column + 1, row),
        crossing(column + 1, row + 1),
        crossing(column, row + 1),
      ];
      const block = `M${corners.map(at).join('L')}Z`;
      // Some quarters are greener than others.
      const green = 0.03 + 0.16 * chanceAt(column >> 2, row >> 2, 3) ** 2;
      const chance = chanceAt(column, row, 4);
      if (chance < green) parks.push(block);
      else if (chance > 0.992) ponds.push(block);
      else if (scale >= 100) houses.push(...housesIn(column, row, corners, at));
    }
  }
  return (
    `<path fill="#CFE6BF" d="${parks.join('')}"/><path fill="#A9D3E8" d="${ponds.join('')}"/>` +
    `<path fill="#E4DCCF" stroke="#D5CABA" d="${houses.join('')}"/>`
  );
}

/** Up to nine houses, set between the corners of their block. */
function housesIn(column: number, row: number, corners: Corners, at: Sheet['at']): string[] {
  const plots = [0.2, 0.4, 0.6].flatMap((x) => [0.2, 0.4, 0.6].map((y) => ({ x, y })));
  return plots.flatMap(({ x, y }, index) => {
    const chance = chanceAt(column * 9 + index, row, 5);
    if (chance < 0.25) return [];
    const [right, bottom] = [x + 0.1 + 0.07 * chance, y + 0.17 - 0.07 * chance];
    const outline = [within(corners, x, y), within(corners, right, y)];
    outline.push(within(corners, right, bottom), within(corners, x, bottom));
    return `M${outline.map(at).join('L')}Z`;
  });
}

type Corners = [PlanPoint, PlanPoint, PlanPoint, PlanPoint];

/** A place in a block, by its shares of the way to the right and down. */
function within(
  [topLeft, topRight, bottomRight, bottomLeft]: Corners,
  right: number,
  down: number,
) {
  const mix = (axis: 'x' | 'y') =>
    (topLeft[axis] * (1 - right) + topRight[axis] * right) * (1 - down) +
    (bottomLeft[axis] * (1 - right) + bottomRight[axis] * right) * down;
  return { x: mix('x'), y: mix('y') };
}

const riverLines = rivers.map(({ width, course }) => ({
  width,
  course: course.map(([lat, lon]) => toPlan({ lat, lon })),
}));

function drawRivers({ scale, at }: Sheet): string {
  return riverLines
    .map(({ width, course }) => {
      const [first, ...rest] = course;
      if (!first) return '';
      const bends = rest.map((point, index) => {
        const next = rest[index + 1];
        const end = next ? { x: (point.x + next.x) / 2, y: (point.y + next.y) / 2 } : point;
        return `Q${at(point)} ${at(end)}`;
      });
      const shown = Math.max(1.5, width * scale).toFixed(1);
      return `<path d="M${at(first)}${bends.join('')}" fill="none" stroke="#A9D3E8" stroke-width="${shown}" stroke-linecap="round"/>`;
    })
    .join('');
}

function drawNames(sheet: Sheet, zoom: number): string {
  const towns = zoom >= 6 && zoom <= 12 ? cities.map((city) => nameAt(sheet, city, 14)) : [];
  const quarters =
    zoom >= 12 && zoom <= 17 ? neighbourhoods.map((one) => nameAt(sheet, one, 12)) : [];
  return [...towns, ...quarters].join('');
}

/** A name reaches over the edge of its tile, so each tile draws its part of it. */
function nameAt(
  { left, top, width, scale, at }: Sheet,
  place: Position & { name: Texts },
  size: number,
) {
  const point = toPlan(place);
  const reach = 90 / scale;
  const isNear =
    Math.abs(point.x - left - width / 2) < width / 2 + reach &&
    Math.abs(point.y - top - width / 2) < width / 2 + reach;
  if (!isNear) return '';
  const [x, y] = at(point).split(' ');
  return (
    `<text x="${x}" y="${y}" text-anchor="middle" font-family="Poppins, Verdana, sans-serif" font-size="${size}" font-weight="600"` +
    ` fill="#5B5366" stroke="#FFF" stroke-width="3" paint-order="stroke">${place.name.en}</text>`
  );
}

/** The numbers of the streets that may cross a stretch of the plan, given that they bend. */
function numbers(from: number, width: number, step: number): number[] {
  const first = Math.floor((from - BEND) / step);
  const last = Math.ceil((from + width + BEND) / step);
  return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step);
}
