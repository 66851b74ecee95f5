/**
 * Packages what a map page is made of, so that a map needs no network but for its tiles.
 * With --check it writes nothing and fails when the packaged page isn't up to date.
 */
import { readFileSync, writeFileSync } from 'node:fs';

import ts from 'typescript';

const LEAFLET = 'node_modules/leaflet/dist/leaflet';
const PACKAGED = 'src/platform/maps/packagedPage.ts';

const read = (file: string) => readFileSync(file, 'utf8');
const parts = {
  leafletStyle: read(`${LEAFLET}.css`)
    .replace(/\/\*[^]*?\*\//g, '')
    .replace(/\s+/g, ' '),
  leafletScript: read(`${LEAFLET}.js`).replace(/\n\/\/# sourceMappingURL.*/, ''),
  pageScript: ts.transpile(read('src/platform/maps/page.ts'), {
    target: ts.ScriptTarget.ES2018,
    module: ts.ModuleKind.ESNext,
    removeComments: true,
  }),
};
const lines = Object.entries(parts).map(
  ([name, text]) => `export const ${name} =\n  ${JSON.stringify(text)};`,
);
const text = `// Written by \`npm run maps\`.\n${lines.join('\n')}\n`;

if (!process.argv.includes('--check')) writeFileSync(PACKAGED, text);
else if (read(PACKAGED) !== text) {
  console.error('The packaged map page is out of date: run `npm run maps`.');
  process.exit(1);
}
