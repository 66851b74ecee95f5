/**
 * Packages what a map page is made of, so that a map needs no network but for its tiles.
 * With --check it writes nothing and fails when the packaged page isn't up to date.
 */
import { readFileSync, writeFileSync } from 'node:fs';

import { build } from 'esbuild';

const PACKAGED = 'src/platform/maps/packagedPage.ts';

const read = (file: string) => readFileSync(file, 'utf8');
const { outputFiles } = await build({
  entryPoints: ['src/platform/maps/page/page.ts'],
  alias: { leaflet: 'leaflet/dist/leaflet-src.esm.js' },
  bundle: true,
  minify: true,
  format: 'iife',
  target: 'es2018',
  write: false,
});
const parts = {
  leafletStyle: read('node_modules/leaflet/dist/leaflet.css')
    .replace(/\/\*[^]*?\*\//g, '')
    .replace(/\s+/g, ' '),
  // Nothing in it may end the element that it stands in.
  pageScript: outputFiles[0]!.text.replace(/<(?=\/script|!--)/g, '\\x3C'),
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
