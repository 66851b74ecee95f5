/**
 * Turns the name of a body shape into an SVG path for its silhouette. A table gives the width of
 * the body at five levels; the path sets each level at its height, centres its width on the canvas
 * and joins the points with curves. Nothing is kept between calls, so the same name gives the same
 * outline.
 */
interface Silhouette {
  shoulder: number;
  bust: number;
  waist: number;
  hip: number;
  bottom: number;
  /** Above 1 for a tall body, below 1 for a short one. */
  height: number;
}

const body = (
  shoulder: number,
  bust: number,
  waist: number,
  hip: number,
  bottom: number,
  height = 1,
): Silhouette => ({ shoulder, bust, waist, hip, bottom, height });

/** How wide a body is at each level, on a canvas of 80 by 96. */
export const BODY_SHAPE_SILHOUETTES: Record<string, Silhouette> = {
  Hourglass: body(40, 44, 20, 46, 30),
  Pear: body(30, 34, 24, 50, 34),
  Apple: body(40, 42, 43, 36, 30),
  Rectangle: body(35, 35, 33, 35, 30),
  'Inverted Triangle': body(52, 46, 28, 29, 25),
  Regular: body(40, 38, 32, 34, 30),
  Athletic: body(54, 46, 26, 30, 26),
  Broad: body(54, 50, 39, 40, 34),
  Slim: body(30, 28, 23, 26, 24),
  Tall: body(29, 27, 23, 26, 23, 1.18),
  Chubby: body(35, 37, 40, 39, 34, 0.92),
};

/** The outline of a body, from the neck down its left side and up its right one. */
export function getBodyShapePath(shape = '') {
  // A name that is not in the table is drawn as a rectangle, so a shape without an entry still
  // gets an outline.
  const widths = BODY_SHAPE_SILHOUETTES[shape] ?? BODY_SHAPE_SILHOUETTES.Rectangle!;
  const top = widths.height > 1 ? 20 : 24;
  // What counts is whether `height` is above, below or equal to 1, not by how much. A tall body
  // runs from 20 to 91, a usual one from 24 to 88, and a short one from 24 to 82.
  const levels = {
    shoulder: top + 4,
    bust: top + 19,
    waist: top + 36,
    hip: top + 53,
    bottom: widths.height > 1 ? 91 : widths.height < 1 ? 82 : 88,
  };
  type Level = keyof typeof levels;
  // Half the width to either side of the middle at 40: a shoulder of 35 gives 22.5 here and 57.5
  // on the right. `up` lifts a point above its level, for the control points of the curves.
  const left = (level: Level, up = 0) => `${40 - widths[level] / 2} ${levels[level] - up}`;
  const right = (level: Level, up = 0) => `${40 + widths[level] / 2} ${levels[level] - up}`;
  return [
    `M40 ${top}`,
    `C34 ${top + 1} ${left('shoulder', 3)} ${left('shoulder')}`,
    `C${left('bust', 8)} ${left('bust', 3)} ${left('bust')}`,
    `C${left('waist', 5)} ${left('waist', 1)} ${left('waist')}`,
    `C${left('hip', 5)} ${left('hip', 1)} ${left('hip')}`,
    `C${left('bottom', 5)} ${left('bottom', 1)} ${left('bottom')}`,
    `L${right('bottom')}`,
    `C${right('bottom', 1)} ${right('hip', 5)} ${right('hip')}`,
    `C${right('hip', 1)} ${right('waist', 5)} ${right('waist')}`,
    `C${right('waist', 1)} ${right('bust', 5)} ${right('bust')}`,
    `C${right('bust', 3)} ${right('shoulder', 8)} ${right('shoulder')}`,
    `C${right('shoulder', 3)} 46 ${top + 1} 40 ${top}`,
    'Z',
  ].join('');
}
