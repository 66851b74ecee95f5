/**
 * Texts, measured and drawn by Skia's paragraphs, in the sizes that TextLayoutManager.kt makes of
 * them.
 */
import type { Canvas, Paragraph } from 'canvaskit-wasm';

import { FONT_SCALE, SCALE } from '../device';
import { isField, typedIn, type Node, type Sides } from '../tree';
import { CK, color, familiesOf, lineMetrics, provider } from './fonts';

// ---------- what is written, and how ----------
type Style = Record<string, any>;
interface Run {
  text: string;
  style: Style;
}

const pick = (props: Style, names: RegExp): Style =>
  Object.fromEntries(
    Object.entries(props).filter(([key, value]) => value != null && names.test(key)),
  );
const styleOf = (props: Style) =>
  pick(props, /^(font|line|letter|text(Transform|Decoration)|allowFontScaling|color$)/);

/** A text within a text also has a ground and an opacity; those of the outer one are its view's. */
function runsOf({ name, props, children }: Node, outer: Style = {}): Run[] {
  const ground = name === 'RCTVirtualText' ? pick(props, /^(backgroundColor|opacity)$/) : {};
  const style = { ...outer, ...styleOf(props), ...ground };
  return children.flatMap((child) => {
    if (child.name === 'RCTVirtualText') return runsOf(child, style);
    const text = String(child.props.text ?? '');
    if (style.textTransform === 'uppercase') return { text: text.toUpperCase(), style };
    if (style.textTransform !== 'capitalize') return { text, style };
    return { text: text.replace(/(^|\s)\S/g, (first) => first.toUpperCase()), style };
  });
}

/** What is typed in a field, or what it says while there is nothing. */
function fieldRuns(node: Node): Run[] {
  const { props } = node;
  const text = typedIn(node);
  const { placeholder = '', placeholderTextColor = 0x61000000, secureTextEntry } = props;
  const style = styleOf(props);
  if (!text) return [{ text: placeholder, style: { ...style, color: placeholderTextColor } }];
  return [{ text: secureTextEntry ? '•'.repeat(text.length) : text, style }];
}

/** The first letter's direction; nothing for a text without letters. */
function runsRtl(text: string) {
  const first = /\p{L}|\u200e|\u200f/u.exec(text)?.[0];
  return first && /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc\u200f]/.test(first);
}

// ---------- paragraphs, in pixels of the phone ----------
interface Layout {
  paragraphs: { paragraph: Paragraph; y: number }[];
  width: number;
  height: number;
  isCut: boolean;
}
type Side = 'Left' | 'Right' | 'Center' | 'Justify';
const layouts = new Map<string, Layout>();

const pixels = (points: number, { allowFontScaling = true }: Style) =>
  Math.ceil(points * SCALE * (allowFontScaling ? FONT_SCALE : 1));

function layOutText(runs: Run[], most: number, isRtl: boolean, side: Side, width: number): Layout {
  const key = JSON.stringify([runs, most, isRtl, side, width]);
  const known = layouts.get(key);
  if (known) return known;

  const style = runs[0]?.style ?? {};
  const fontSize = pixels(style.fontSize ?? 14, style);
  const font = lineMetrics(runs.map((run) => run.text).join(''), style, fontSize);
  // A line of its font's own height also has the room that the font asks for above and below.
  const { line, above, below } = style.lineHeight
    ? { line: pixels(style.lineHeight, style), above: 0, below: 0 }
    : font;
  const fontFamilies = familiesOf(style);
  const made: Layout = { paragraphs: [], width: 0, height: above, isCut: false };
  let left = most || Infinity;
  for (const part of splitLines(runs)) {
    made.isCut ||= left <= 0;
    if (left <= 0) break;
    // Each runs as its first letter does, or else as its view (TextView.getTextDirectionHeuristic).
    const isFromRight = runsRtl(part.map((run) => run.text).join('')) ?? isRtl;
    const look = new CK.ParagraphStyle({
      textAlign: CK.TextAlign[side],
      textDirection: CK.TextDirection[isFromRight ? 'RTL' : 'LTR'],
      ...(most && { maxLines: left, ellipsis: '…' }),
      textStyle: { fontSize, fontFamilies },
      strutStyle: {
        ...{ strutEnabled: true, forceStrutHeight: true, halfLeading: true, leading: 0 },
        ...{ fontFamilies, fontSize, heightMultiplier: line / fontSize },
      },
    });
    const builder = CK.ParagraphBuilder.MakeFromFontProvider(look, provider);
    for (const run of part) {
      builder.pushStyle(new CK.TextStyle(skiaStyle(run.style)));
      builder.addText(run.text);
      builder.pop();
    }
    const paragraph = builder.build();
    builder.delete();
    paragraph.layout(width);
    const lines = Math.max(1, paragraph.getNumberOfLines());
    made.paragraphs.push({ paragraph, y: made.height });
    made.width = Math.max(made.width, Math.ceil(paragraph.getLongestLine() - 0.001));
    made.height += lines * line;
    made.isCut ||= paragraph.didExceedMaxLines();
    left -= lines;
  }
  made.height += below;
  layouts.set(key, made);
  return made;
}

function splitLines(runs: Run[]) {
  const lines: Run[][] = [[]];
  for (const { text, style } of runs) {
    text.split('\n').forEach((part, i) => {
      if (i) lines.push([]);
      lines.at(-1)!.push({ text: part, style });
    });
  }
  return lines;
}

function skiaStyle(style: Style) {
  const ink = color(style.color ?? 0xff000000);
  ink[3]! *= style.opacity ?? 1;
  const line = style.textDecorationLine ?? '';
  return {
    color: ink,
    fontFamilies: familiesOf(style),
    fontSize: pixels(style.fontSize ?? 14, style),
    fontStyle: { weight: { value: style.fontWeight === 'bold' ? 700 : +style.fontWeight || 400 } },
    letterSpacing: (style.letterSpacing ?? 0) * SCALE,
    decoration: (line.includes('underline') ? 1 : 0) | (line.includes('line-through') ? 4 : 0),
    decorationColor: ink,
    fontFeatures: style.fontVariant?.includes('tabular-nums') ? [{ name: 'tnum', value: 1 }] : [],
    ...(style.backgroundColor != null && { backgroundColor: color(style.backgroundColor) }),
  };
}

/** For Yoga. */
export function measureText(node: Node, width: number, isExact: boolean) {
  const { props, s } = node;
  const isInput = isField(node);
  const runs = isInput ? fieldRuns(node) : runsOf(node);
  const free = layOutText(runs, props.numberOfLines, s.isRtl, 'Left', 1e6);
  const given = isInput && !props.multiline ? Infinity : width * SCALE;
  const room = isExact ? Math.ceil(given) : Math.min(free.width, Math.floor(given));
  const fits = room >= free.width;
  const { height } = fits ? free : layOutText(runs, props.numberOfLines, s.isRtl, 'Left', room);
  return { width: isExact ? width : Math.min(width, room / SCALE), height: height / SCALE };
}

/**
 * In a text, "right" is the end of its view (TextLayoutManager.getTextAlignment); not so in a
 * field.
 */
function sideOf({ name, props: { textAlign }, s: { isRtl } }: Node): Side {
  if (textAlign === 'center') return 'Center';
  if (textAlign === 'justify') return 'Justify';
  if (name === 'AndroidTextInput' && textAlign) return textAlign === 'left' ? 'Left' : 'Right';
  return (textAlign === 'right') === isRtl ? 'Left' : 'Right';
}

/** Where a text stands in its view, and how. */
function placeText(node: Node) {
  const { s, props } = node;
  const isInput = isField(node);
  const [left, top, right, bottom] = s.border.map((width, i) => width + s.padding[i]!) as Sides;
  const room = Math.ceil(Math.max(0, s.width - left - right) * SCALE);
  const most = isInput && !props.multiline ? 1 : props.numberOfLines;
  const runs = isInput ? fieldRuns(node) : runsOf(node);
  const layout = layOutText(runs, most, s.isRtl, sideOf(node), room);
  const rest = s.height - top - bottom - layout.height / SCALE;
  return { layout, left, top: top + (isInput && !props.multiline ? rest / 2 : 0) };
}

/** Whether it lacks the lines for all its words. */
export const isCut = (node: Node) => placeText(node).layout.isCut;

export function drawText(canvas: Canvas, node: Node) {
  const { layout, left, top } = placeText(node);
  canvas.save();
  canvas.translate(left, top);
  canvas.scale(1 / SCALE, 1 / SCALE);
  for (const { paragraph, y } of layout.paragraphs) canvas.drawParagraph(paragraph, 0, y);
  canvas.restore();
}
