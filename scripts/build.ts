/**
 * Exports the app's bundles: `npm run build` both, `npm run build web` one of them. `phone` is
 * Android's once more, in the JavaScript that its bytecode is made of; testing/phone runs it.
 */
import { rmSync } from 'node:fs';

import { run } from './run';

const wanted = process.argv.slice(2);
const platforms = wanted.length ? wanted : ['android', 'web'];

for (const name of platforms) {
  const folder = `dist/${name}`;
  const platform = name === 'phone' ? 'android --no-bytecode --no-minify' : name;
  rmSync(folder, { recursive: true, force: true });
  run(`npx expo export --platform ${platform} --output-dir ${folder}`);
}
