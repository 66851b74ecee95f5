import { createChance } from '../random';

/** What the painters draw with. */
export type Pen = ReturnType<typeof createPen>;

export function createPen(seed: string) {
  const chance = createChance(seed);
  return {
    ...chance,
    /** Points spread evenly over a disc, as a sunflower has its seeds, each a little off its place. */
    scatter: (count: number, radius: number) =>
      Array.from({ length: count }, (_, index) => {
        const distance = radius * Math.sqrt((index + 0.5) / count);
        const angle = index * 2.399963 + chance.between(-0.3, 0.3);
        return { x: round(Math.cos(angle) * distance), y: round(Math.sin(angle) * distance) };
      }),
  };
}

export const round = (value: number) => Math.round(value * 10) / 10;

export const circle = (x: number, y: number, r: number, more: string) =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" ${more}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, more: string) =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" ${more}/>`;

export function place(content: string, x: number, y: number, turn = 0, size = 1) {
  const moves = [`translate(${round(x)} ${round(y)})`];
  if (turn) moves.push(`rotate(${round(turn)})`);
  if (size !== 1) moves.push(`scale(${Math.round(size * 100) / 100})`);
  return `<g transform="${moves.join(' ')}">${content}</g>`;
}

/** Many short strokes as one path, which a phone draws faster than many shapes. */
export function strokes(
  pen: Pen,
  points: { x: number; y: number }[],
  length: number,
  colour: string,
  width: number,
) {
  const lines = points.map(({ x, y }) => {
    const angle = pen.between(0, Math.PI);
    return `M${x} ${y}l${round(Math.cos(angle) * length)} ${round(Math.sin(angle) * length)}`;
  });
  return `<path d="${lines.join('')}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;
}

/** A round shape with an uneven edge, such as a heap of rice or a leaf of bread. */
export function blob(pen: Pen, radius: number, unevenness: number, more: string, corners = 12) {
  const points = Array.from({ length: corners }, (_, index) => {
    const angle = (index / corners) * 2 * Math.PI;
    const distance = radius * pen.between(1 - unevenness, 1 + unevenness);
    return [Math.cos(angle) * distance, Math.sin(angle) * distance] as const;
  });
  const middle = (index: number) => {
    const [x = 0, y = 0] = points[index % corners] ?? [];
    const [nextX = 0, nextY = 0] = points[(index + 1) % corners] ?? [];
    return `${round((x + nextX) / 2)} ${round((y + nextY) / 2)}`;
  };
  const curves = points.map((_, index) => {
    const [x = 0, y = 0] = points[(index + 1) % corners] ?? [];
    return `Q${round(x)} ${round(y)} ${middle(index + 1)}`;
  });
  return `<path d="M${middle(0)}${curves.join('')}Z" ${more}/>`;
}
