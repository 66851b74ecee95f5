/**
 * Packages the icons that the app's code names, so that they are drawn without a network.
 * With --check it writes nothing and fails when the packaged icons aren't up to date.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

/**
 * An ES module has no require of its own; this one loads an icon set whose name is known only at
 * run time.
 */
const require = createRequire(import.meta.url);
const SOURCE = 'src';
const PACKAGED = 'src/kit/icons/packagedIcons.ts';

interface IconSet {
  icons: Record<string, { body: string; width?: number; height?: number }>;
  aliases?: Record<string, { parent: string }>;
  width?: number;
  height?: number;
}

/**
 * Has to stand before the next line, which already reaches loadSet through namedIcons and markup.
 */
const sets = new Map<string, IconSet>();
const lines = namedIcons().map((name) => `  '${name}': '${markup(name)}',`);
const text = `// Written by \`npm run icons\`.
export const packagedIcons: Record<string, string | undefined> = {
${lines.join('\n')}
};
`;

if (process.argv.includes('--check')) {
  // The whole text is compared, so a changed drawing fails the check just as a missing name does.
  if (readFileSync(PACKAGED, 'utf8') !== text) {
    console.error('The packaged icons are out of date: run `npm run icons`.');
    process.exit(1);
  }
} else {
  writeFileSync(PACKAGED, text);
  console.log(`${lines.length} icons packaged`);
}

function namedIcons() {
  const names = new Set<string>();
  for (const file of readdirSync(SOURCE, { recursive: true, encoding: 'utf8' })) {
    const path = join(SOURCE, file);
    // The packaged file is left out because it names its own icons: once packaged, an icon would
    // otherwise stay forever.
    if (!/\.tsx?$/.test(file) || /\.test\.tsx?$/.test(file) || path === PACKAGED) continue;
    const code = readFileSync(path, 'utf8');
    for (const [, name] of code.matchAll(/['"]((?:solar|ic):[a-z0-9-]+)['"]/g)) names.add(name!);
    for (const [, glyph] of code.matchAll(/<Ionicons\s+name="([a-z0-9-]+)"/g)) {
      names.add(`ion:${glyph}`);
    }
    // Finds Ionicons glyphs given as values in a map: 'solar:bell': 'notifications', yields
    // ion:notifications. Other maps can look the same, so only glyphs that the set has are taken.
    for (const [, glyph] of code.matchAll(/:[a-z0-9-]+': '([a-z0-9-]+)',/g)) {
      if (loadSet('ion').icons[glyph!]) names.add(`ion:${glyph}`);
    }
  }
  // Sorted, so that the order in which the folders are read doesn't change the text that --check
  // compares.
  return [...names].sort();
}

function markup(name: string) {
  const [prefix, icon] = name.split(':') as [string, string];
  const set = loadSet(prefix);
  // An alias has no drawing here, only the name of its parent, whose body and size are used.
  const drawing = set.icons[icon] ?? set.icons[set.aliases?.[icon]?.parent ?? ''];
  if (!drawing) throw new Error(`There is no icon ${name}.`);
  // The icon's own size goes before the set's, and 16 stands in for both. It only shapes the
  // viewBox, as the drawing fills whatever holds it.
  const width = drawing.width ?? set.width ?? 16;
  const height = drawing.height ?? set.height ?? 16;
  // Nobody sees a thousandth of a pixel, but everybody loads it.
  const body = drawing.body.replace(/(\.\d\d)\d+/g, '$1');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="100%" height="100%" viewBox="0 0 ${width} ${height}">${body}</svg>`;
}

function loadSet(prefix: string) {
  let set = sets.get(prefix);
  if (!set) {
    set = require(`@iconify-json/${prefix}/icons.json`) as IconSet;
    sets.set(prefix, set);
  }
  return set;
}
