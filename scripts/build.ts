/** Exports the app's bundles: `npm run build` both, `npm run build web` one of them. */
import { rmSync } from 'node:fs';

import { run } from './run';

const wanted = process.argv.slice(2);
const platforms = wanted.length ? wanted : ['android', 'web'];

for (const platform of platforms) {
  const folder = `dist/${platform}`;
  rmSync(folder, { recursive: true, force: true });
  run(`npx expo export --platform ${platform} --output-dir ${folder}`);
}
