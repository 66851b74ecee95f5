/**
 * A street plan for the whole world: a bent grid, in which every fourth street is a main road and
 * every sixteenth an avenue. It follows from the place alone, so map tiles, addresses and drivers agree.
 */

export interface Position {
  lat: number;
  lon: number;
}

/** On the plan, one street is one unit from the next; in Iraq that is some 250 metres. */
export interface PlanPoint {
  x: number;
  y: number;
}

const UNITS = 2 ** 17;

export function toPlan({ lat, lon }: Position): PlanPoint {
  const sine = Math.sin((lat * Math.PI) / 180);
  return {
    x: ((lon + 180) / 360) * UNITS,
    y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * UNITS,
  };
}

function fromPlan({ x, y }: PlanPoint): Position {
  const height = Math.PI * (1 - (2 * y) / UNITS);
  return { lat: (Math.atan(Math.sinh(height)) * 180) / Math.PI, lon: (x / UNITS) * 360 - 180 };
}

/** How many units a map tile is wide. */
export const tileWidth = (zoom: number) => UNITS / 2 ** zoom;

/** Where two streets cross, given by their numbers. */
export function crossing(column: number, row: number): PlanPoint {
  const bend = bendAt(column, row);
  return {
    x: column + bend.x + (chanceAt(column, row, 1) - 0.5) * 0.36,
    y: row + bend.y + (chanceAt(column, row, 2) - 0.5) * 0.36,
  };
}

/** The crossing that is nearest to a place. */
function crossingNear({ x, y }: PlanPoint): [column: number, row: number] {
  const bend = bendAt(x, y);
  return [Math.round(x - bend.x), Math.round(y - bend.y)];
}

/** Long streets aren't straight. */
function bendAt(x: number, y: number): PlanPoint {
  return {
    x: 1.1 * Math.sin(y / 6) + 0.5 * Math.sin(x / 9 + y / 4),
    y: 1.1 * Math.sin(x / 7) + 0.5 * Math.sin(y / 8 - x / 5),
  };
}

/** A number from 0 to 1 that belongs to a place of the plan. */
export function chanceAt(x: number, y: number, kind: number): number {
  let mixed = Math.imul(x, 374761393) ^ Math.imul(y, 668265263) ^ Math.imul(kind, 2147483647);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1274126177);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 4294967296;
}

/** A way along the streets: first beside the start's row, then up or down the goal's column. */
export function findRoute(start: Position, goal: Position): Position[] {
  const [startColumn, startRow] = crossingNear(toPlan(start));
  const [goalColumn, goalRow] = crossingNear(toPlan(goal));
  const along = numbersBetween(startColumn, goalColumn).map((column) => crossing(column, startRow));
  const across = numbersBetween(startRow, goalRow).map((row) => crossing(goalColumn, row));
  return [start, ...[...along, ...across.slice(1)].map(fromPlan), goal];
}

/** The point after a share of the way, from 0 to 1. */
export function pointAlong(route: Position[], share: number): Position {
  const lengths = route.map((point, index) => distance(route[index - 1] ?? point, point));
  let left = lengths.reduce((total, length) => total + length, 0) * Math.min(1, Math.max(0, share));
  for (const [index, length] of lengths.entries()) {
    const [from, to] = [route[index - 1], route[index]];
    if (from && to && length > 0 && left <= length) {
      const part = left / length;
      return {
        lat: from.lat + (to.lat - from.lat) * part,
        lon: from.lon + (to.lon - from.lon) * part,
      };
    }
    left -= length;
  }
  return route.at(-1) ?? { lat: 0, lon: 0 };
}

/** In kilometres, as the crow flies. */
export function distance(one: Position, other: Position): number {
  const radians = Math.PI / 180;
  const height = (other.lat - one.lat) * radians;
  const width = (other.lon - one.lon) * radians * Math.cos(((one.lat + other.lat) / 2) * radians);
  return Math.hypot(height, width) * 6371;
}

function numbersBetween(from: number, to: number): number[] {
  const step = Math.sign(to - from) || 1;
  return Array.from({ length: Math.abs(to - from) + 1 }, (_, index) => from + index * step);
}
