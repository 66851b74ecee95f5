/**
 * Texts, measured and drawn by Skia's paragraphs, in the sizes that TextLayoutManager.kt makes of
 * them.
 */
import type { Canvas, Paragraph, ParagraphStyle } from 'canvaskit-wasm';

import { FONT_SCALE, SCALE } from '../device';
import type { Sides, TextStyle } from '../props';
import { isField, type Node } from '../tree';
import { CK, color, familiesOf, lineMetrics, provider } from './fonts';
import { runsOf, type Run } from './runs';

/** A text in lines, in pixels of the phone. */
interface Layout {
  paragraphs: { paragraph: Paragraph; y: number }[];
  width: number;
  height: number;
  isCut: boolean;
}
type Side = 'Left' | 'Right' | 'Center' | 'Justify';
const layouts = new Map<string, Layout>();

function pixels(points: number, style: TextStyle) {
  const { allowFontScaling = true, maxFontSizeMultiplier: most = Infinity } = style;
  return Math.ceil(points * SCALE * (allowFontScaling ? Math.min(FONT_SCALE, most) : 1));
}

function layOutText(runs: Run[], most = 0, isRtl: boolean, side: Side, width: number): Layout {
  const key = JSON.stringify([runs, most, isRtl, side, width]);
  const known = layouts.get(key);
  if (known) return known;

  const style = runs[0]?.style ?? {};
  const fontSize = pixels(style.fontSize ?? 14, style);
  const font = lineMetrics(textOf(runs), style, fontSize);
  // A line of its font's own height also has the room that the font asks for above and below.
  const { line, above, below } = style.lineHeight
    ? { line: pixels(style.lineHeight, style), above: 0, below: 0 }
    : font;
  const made: Layout = { paragraphs: [], width: 0, height: above, isCut: false };
  let left = most || Infinity;
  for (const part of splitLines(runs)) {
    made.isCut ||= left <= 0;
    if (left <= 0) break;
    const paragraph = buildParagraph(part, {
      textAlign: CK.TextAlign[side],
      // As its first letter runs, or else as its view (TextView.getTextDirectionHeuristic).
      textDirection: CK.TextDirection[(runsRtl(textOf(part)) ?? isRtl) ? 'RTL' : 'LTR'],
      ...(most && { maxLines: left, ellipsis: '…' }),
      ...linesOf(familiesOf(style), fontSize, line),
    });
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

/** Lines of one height, with the letters in their middle (CustomLineHeightSpan.kt). */
const linesOf = (fontFamilies: string[], fontSize: number, line: number) => ({
  textStyle: { fontSize, fontFamilies },
  strutStyle: {
    ...{ strutEnabled: true, forceStrutHeight: true, halfLeading: true, leading: 0 },
    ...{ fontFamilies, fontSize, heightMultiplier: line / fontSize },
  },
});

function buildParagraph(runs: Run[], look: ParagraphStyle) {
  const builder = CK.ParagraphBuilder.MakeFromFontProvider(new CK.ParagraphStyle(look), provider);
  for (const { text, style } of runs) {
    builder.pushStyle(new CK.TextStyle(skiaStyle(style)));
    builder.addText(text);
    builder.pop();
  }
  const paragraph = builder.build();
  builder.delete();
  return paragraph;
}

const textOf = (runs: Run[]) => runs.map(({ text }) => text).join('');

/** The first letter's direction; nothing for a text without letters. */
function runsRtl(text: string) {
  const first = /\p{L}|\u200e|\u200f/u.exec(text)?.[0];
  return first && /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc\u200f]/.test(first);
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

function skiaStyle(style: TextStyle) {
  const ink = color(style.color ?? 0xff000000);
  ink[3]! *= style.opacity ?? 1;
  const line = style.textDecorationLine ?? '';
  return {
    color: ink,
    fontFamilies: familiesOf(style),
    fontSize: pixels(style.fontSize ?? 14, style),
    fontStyle: {
      weight: { value: style.fontWeight === 'bold' ? 700 : Number(style.fontWeight) || 400 },
    },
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
  const runs = runsOf(node);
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
  const runs = runsOf(node);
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
