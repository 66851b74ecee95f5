/**
 * Packages the icons that the app's code names, so that they are drawn without a network.
 * With --check it writes nothing and fails when the packaged icons aren't up to date.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { createIconService } from '../local-backend/icons';

const SOURCE = 'src';
const PACKAGED = 'src/kit/icons/packagedIcons.ts';

const findIcon = createIconService();
const icons = new Map<string, string>();
for (const file of readdirSync(SOURCE, { recursive: true, encoding: 'utf8' })) {
  const path = join(SOURCE, file);
  if (!/\.tsx?$/.test(file) || /\.test\.tsx?$/.test(file) || path === PACKAGED) continue;
  await packageNamed(readFileSync(path, 'utf8'));
}

const lines = [...icons].sort().map(([name, drawing]) => `  '${name}': '${drawing}',`);
const text = `// Written by \`npm run icons\`.
export const packagedIcons: Record<string, string | undefined> = {
${lines.join('\n')}
};
`;

if (process.argv.includes('--check')) {
  if (readFileSync(PACKAGED, 'utf8') !== text) {
    console.error('The packaged icons are out of date: run `npm run icons`.');
    process.exit(1);
  }
} else {
  writeFileSync(PACKAGED, text);
  console.log(`${lines.length} icons packaged`);
}

async function packageNamed(code: string) {
  for (const [, name] of code.matchAll(/['"]((?:solar|ic):[a-z0-9-]+)['"]/g)) await add(name!);
  for (const [, glyph] of code.matchAll(/<Ionicons\s+name="([a-z0-9-]+)"/g)) {
    await add(`ion:${glyph}`);
  }
  // Icons that are drawn with a glyph stand in a table; other tables look the same.
  for (const [, glyph] of code.matchAll(/:[a-z0-9-]+': '([a-z0-9-]+)',/g)) {
    if (await findIcon(`ion:${glyph}`, null)) await add(`ion:${glyph}`);
  }
}

async function add(name: string) {
  const drawing = await findIcon(name, null);
  if (!drawing) throw new Error(`There is no icon ${name}.`);
  const scalable = drawing.replace(/ width="\d+" height="\d+"/, ' width="100%" height="100%"');
  // Nobody sees a thousandth of a pixel, but everybody loads it.
  icons.set(name, scalable.replace(/(\.\d\d)\d+/g, '$1'));
}
