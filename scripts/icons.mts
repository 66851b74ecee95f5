/**
 * Packages the icons that the app's code names, so that they are drawn without a network. With
 * --check it writes nothing, and fails when the packaged icons aren't up to date.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, sep } from 'node:path';

import collections from '@iconify/collections/collections.json' with { type: 'json' };

import { createIconService } from '../local-backend/icons';
import { glyphs } from '../src/kit/icons/glyphs';

const SOURCE = 'src';
const FOLDER = 'src/kit/icons';

/** Their icons are there when the app starts. All others load with the first one that is drawn. */
const START = ['shell', 'core', 'kit', 'first-tab'];

const findIcon = createIconService();
const atStart = new Set<string>();
const named = new Set<string>();
for (const file of readdirSync(SOURCE, { recursive: true, encoding: 'utf8' })) {
  const path = join(SOURCE, file);
  if (!/\.tsx?$/.test(file) || /\.test\.tsx?$/.test(file) || /Icons\.ts$/.test(file)) continue;
  for (const name of iconsNamedIn(readFileSync(path, 'utf8'), path)) {
    named.add(name);
    if (START.includes(file.split(sep)[0]!)) atStart.add(name);
  }
}

await write('packagedIcons', [...atStart]);
await write(
  'furtherIcons',
  [...named].filter((name) => !atStart.has(name)),
);

/** Every text of the form "set:icon", whatever it is written for. */
function iconsNamedIn(code: string, path: string) {
  const names: string[] = [];
  for (const [text, set, rest] of code.matchAll(/['"`]([a-z][a-z0-9-]*):([^'"`\s]+)['"`]/g)) {
    if (!Object.hasOwn(collections, set!)) continue;
    if (rest!.includes('${')) throw new Error(`${path}: write the icon names of ${text} in full.`);
    const name = `${set}:${rest}`;
    names.push(glyphs[name] ?? name);
  }
  for (const [, value] of code.matchAll(/<Ionicons\s+name=("[^"]+"|\{[^}]+\})/g)) {
    for (const [, glyph] of value!.matchAll(/['"]([a-z0-9-]+)['"]/g)) names.push(`ion:${glyph}`);
  }
  return names;
}

async function write(name: string, icons: string[]) {
  const lines = await Promise.all(
    icons.sort().map(async (icon) => `  '${icon}': '${await drawingOf(icon)}',`),
  );
  const text = `// Written by \`npm run icons\`.
export const ${name}: Record<string, string | undefined> = {
${lines.join('\n')}
};
`;
  const path = `${FOLDER}/${name}.ts`;
  if (!process.argv.includes('--check')) {
    writeFileSync(path, text);
    console.log(`${path}: ${lines.length} icons`);
  } else if (readFileSync(path, 'utf8') !== text) {
    console.error('The packaged icons are out of date: run `npm run icons`.');
    process.exit(1);
  }
}

async function drawingOf(icon: string) {
  const drawing = await findIcon(icon, null);
  if (!drawing) {
    const [set] = icon.split(':');
    throw new Error(`There is no icon ${icon}, or @iconify-json/${set} isn't installed.`);
  }
  const scalable = drawing.replace(/ width="\d+" height="\d+"/, ' width="100%" height="100%"');
  // Nobody sees a thousandth of a pixel, but everybody loads it.
  return scalable.replace(/(\.\d\d)\d+/g, '$1');
}
