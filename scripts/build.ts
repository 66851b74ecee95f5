/** Exports the app's bundles: `npm run build` both, `npm run build web` one of them. */
import { rmSync } from 'node:fs';

import { run } from './run';

const wanted = process.argv.slice(2);
const platforms = wanted.length ? wanted : ['android', 'web'];

for (const platform of platforms) {
  const folder = `dist/${platform}`;
  rmSync(folder, { recursive: true, force: true });
  // The settings are written into the code, so code kept from an earlier build may hold old ones.
  run(`npx expo export --clear --platform ${platform} --output-dir ${folder}`);
}
