/** What lies below a view's content (BackgroundStyleApplicator.kt): shadow, colours, border. */
import type { Canvas, Shader } from 'canvaskit-wasm';

import type { Gradient, Length, Props, Sides } from '../props';
import type { View } from '../tree';
import { CK, color } from './fonts';

/** The outline of a view, the one within its border, and the radii of its corners. */
export interface Outline {
  radii: number[];
  outer: Float32Array;
  inner: Float32Array;
}

export function outlineOf(props: Props, view: View): Outline {
  const { width, height, border } = view;
  const radii = corners(props, view);
  const [left, top, right, bottom] = border;
  const within = radii.map((radius) => Math.max(0, radius - (left || top)));
  return {
    radii,
    outer: rounded([0, 0, width, height], radii),
    inner: rounded([left, top, width - right, height - bottom], within),
  };
}

export function paint(ink: number | Shader) {
  const made = new CK.Paint();
  made.setAntiAlias(true);
  if (typeof ink === 'number') made.setColor(color(ink));
  else made.setShader(ink);
  return made;
}

/** A length, or a part of the whole as "50%". */
export const lengthOf = (value: Length, whole: number) =>
  typeof value === 'string' && value.endsWith('%') ? (parseFloat(value) / 100) * whole : +value;

export function drawGround(canvas: Canvas, props: Props, view: View, { radii, outer }: Outline) {
  const { width, height } = view;
  drawShadows(canvas, props, view, radii);
  if (props.backgroundColor != null) canvas.drawRRect(outer, paint(props.backgroundColor));
  for (const image of [...(props.experimental_backgroundImage ?? [])].reverse()) {
    canvas.drawRRect(outer, paint(shaderOf(image, width, height)));
  }
  const { colors, locations, startPoint, endPoint, borderRadii } = props;
  if (!colors || !startPoint || !endPoint) return;
  // expo-linear-gradient has corners of its own (LinearGradientView.java).
  const own = borderRadii?.filter((_, i) => i % 2) ?? radii;
  const [[x1, y1], [x2, y2]] = [startPoint, endPoint];
  const line: Sides = [x1 * width, y1 * height, x2 * width, y2 * height];
  const shader = lineShader(line, colors, locations ?? null);
  canvas.drawRRect(rounded([0, 0, width, height], own), paint(shader));
}

/** In one colour: that of the first side that has a border. */
export function drawBorder(canvas: Canvas, props: Props, { border, isRtl }: View, edge: Outline) {
  const side = border.findIndex(Boolean);
  if (side < 0) return;
  const logical = side === (isRtl ? 2 : 0) ? 'Start' : 'End';
  const name = ['Left', 'Top', 'Right', 'Bottom'][side];
  const own = props[`border${name}Color`] ?? (side % 2 ? null : props[`border${logical}Color`]);
  const line = paint((own as number | null) ?? props.borderColor ?? 0xff000000);
  if (!/dashed|dotted/.test(props.borderStyle ?? '')) {
    return canvas.drawDRRect(edge.outer, edge.inner, line);
  }
  const size = border[side]!;
  line.setStyle(CK.PaintStyle.Stroke);
  line.setStrokeWidth(size);
  line.setPathEffect(CK.PathEffect.MakeDash([size * 3, size * 3], 0));
  canvas.drawRRect(edge.inner, line);
}

/** The radii from the top left, clockwise (BorderRadiusStyle.kt). */
function corners(props: Props, { width, height, isRtl }: View) {
  const radii = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'].map((corner) => {
    const logical = corner.replace(isRtl ? 'Right' : 'Left', 'Start').replace(/Left|Right/, 'End');
    const own = props[`border${logical}Radius`] ?? props[`border${corner}Radius`];
    return lengthOf((own as Length | null) ?? props.borderRadius ?? 0, Math.min(width, height));
  });
  const [a, b, c, d] = radii as Sides;
  const across = Math.min(width / (a + b || 1), width / (c + d || 1));
  const fits = Math.min(1, across, height / (a + d || 1), height / (b + c || 1));
  return radii.map((radius) => radius * fits);
}

const rounded = (rect: number[], radii: number[]) =>
  new Float32Array([...rect, ...radii.flatMap((radius) => [radius, radius])]);

function drawShadows(canvas: Canvas, props: Props, { width, height }: View, radii: number[]) {
  for (const shadow of props.boxShadow ?? []) {
    const { offsetX: x, offsetY: y, blurRadius = 0, spreadDistance: more = 0 } = shadow;
    if (shadow.inset) continue;
    const shade = paint(shadow.color ?? 0xff000000);
    const blur = CK.MaskFilter.MakeBlur(CK.BlurStyle.Normal, blurRadius / 2, true);
    if (blurRadius) shade.setMaskFilter(blur);
    canvas.save();
    canvas.clipRRect(rounded([0, 0, width, height], radii), CK.ClipOp.Difference, true);
    const place = [x - more, y - more, width + x + more, height + y + more];
    canvas.drawRRect(rounded(place, radii), shade);
    canvas.restore();
  }
}

const lineShader = ([x1, y1, x2, y2]: Sides, colors: number[], places: number[] | null) =>
  CK.Shader.MakeLinearGradient([x1, y1], [x2, y2], colors.map(color), places, CK.TileMode.Clamp);

/** One of CSS, as React Native has read it; a round one reaches to the farthest corner. */
function shaderOf(
  { type, direction, position, colorStops }: Gradient,
  width: number,
  height: number,
) {
  const colors = colorStops.map((stop) => stop.color);
  const placesOn = (whole: number) =>
    colorStops.map(({ position: place }, i) =>
      place == null ? i / (colorStops.length - 1) : lengthOf(place, whole) / whole,
    );
  if (type === 'radial-gradient') {
    const x = lengthOf(position?.left ?? '50%', width);
    const y = lengthOf(position?.top ?? '50%', height);
    const radius = Math.hypot(Math.max(x, width - x), Math.max(y, height - y));
    const inks = colors.map(color);
    const { Shader, TileMode } = CK;
    return Shader.MakeRadialGradient([x, y], radius, inks, placesOn(radius), TileMode.Clamp);
  }
  const angle = ((direction?.type === 'angle' ? direction.value : 180) * Math.PI) / 180;
  const [x, y] = [Math.sin(angle), -Math.cos(angle)];
  const half = (Math.abs(width * x) + Math.abs(height * y)) / 2;
  const [cx, cy] = [width / 2, height / 2];
  const line: Sides = [cx - x * half, cy - y * half, cx + x * half, cy + y * half];
  return lineShader(line, colors, placesOn(2 * half));
}
