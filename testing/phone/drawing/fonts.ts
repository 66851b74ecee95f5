/** The fonts of the app (app.config.ts) and of Android, and how high their lines are. */
import { existsSync, readFileSync } from 'node:fs';

import CanvasKitInit from 'canvaskit-wasm';

import type { Sides } from '../props';

interface Style {
  fontFamily?: string;
}

export const CK = await CanvasKitInit();
export const color = (argb: number) =>
  CK.Color((argb >> 16) & 255, (argb >> 8) & 255, argb & 255, (argb >>> 24) / 255);

export const provider = CK.TypefaceFontProvider.Make();
const faces = new Map<string, ReturnType<typeof readFace>>();

function readFace(bytes: Buffer) {
  const typeface = CK.Typeface.MakeTypefaceFromData(new Uint8Array(bytes).buffer)!;
  const { ascent, descent, bounds } = new CK.Font(typeface, 1).getMetrics();
  const [, top, , bottom] = (bounds ?? [0, ascent, 0, descent]) as Sides;
  return { typeface, ascent: -ascent, descent, top: -top, bottom };
}

function addFont(file: string, family = file.replace(/.*\/|\.ttf/g, '')) {
  const bytes = readFileSync(file);
  if (!faces.has(family)) faces.set(family, readFace(bytes));
  provider.registerFont(bytes, family);
}

for (const name of ['Regular', 'Bold', 'SemiBold', 'Light']) {
  addFont(`src/assets/fonts/YekanBakh-${name}.ttf`);
}
addFont('src/assets/fonts/RudawBold.ttf');
const GOOGLE = 'node_modules/@expo-google-fonts';
for (const name of ['300Light', '400Regular', '500Medium', '600SemiBold', '700Bold']) {
  addFont(`${GOOGLE}/poppins/${name}/Poppins_${name}.ttf`);
}
for (const name of ['400Regular', '500Medium', '700Bold']) {
  addFont(`${GOOGLE}/roboto/${name}/Roboto_${name}.ttf`, 'Roboto');
}
/** For what the app's own fonts lack. */
const SYSTEM = ['NotoNaskhArabic', 'NotoEmoji'];
for (const [i, folder] of ['noto-naskh-arabic', 'noto-emoji'].entries()) {
  addFont(`${GOOGLE}/${folder}/400Regular/${SYSTEM[i]}_400Regular.ttf`, SYSTEM[i]);
}
// Emoji in colours are for pictures alone: what fits must not depend on this machine's fonts.
const { SYSTEM_FONTS: folder } = process.env;
for (const name of ['NotoSansSymbols2-Regular', 'NotoSansSymbols-Regular', 'NotoColorEmoji']) {
  if (!folder || !existsSync(`${folder}/${name}.ttf`)) continue;
  addFont(`${folder}/${name}.ttf`);
  SYSTEM.unshift(name);
}

export const familiesOf = ({ fontFamily }: Style) =>
  [fontFamily ?? 'Roboto', 'Roboto', ...SYSTEM].filter((family) => faces.has(family));

/**
 * As Paint.getFontMetricsInt rounds them; a letter that the font hasn't brings in another one's.
 */
export function lineMetrics(text: string, style: Style, size: number) {
  const families = familiesOf(style);
  const used = new Set(families.slice(0, 1));
  for (const letter of new Set(text.replace(/[\s\p{Cf}\ufe0f]/gu, ''))) {
    const family = families.find((name) => faces.get(name)!.typeface.getGlyphIDs(letter)[0]);
    if (family) used.add(family);
  }
  const most = (side: 'ascent' | 'descent' | 'top' | 'bottom', round: (n: number) => number) =>
    Math.max(...[...used].map((name) => round(faces.get(name)![side] * size)));
  const [ascent, descent] = [most('ascent', Math.round), most('descent', Math.round)];
  return {
    line: ascent + descent,
    above: most('top', Math.ceil) - ascent,
    below: most('bottom', Math.ceil) - descent,
  };
}
