/**
 * `npm run bench` takes all measurements of scripts/bench, `npm run bench start` one of them. Run by
 * itself, a file there measures what was built last.
 */
import { readdirSync } from 'node:fs';
import { parse } from 'node:path';

import { run } from './run';

const wanted = process.argv.slice(2);
const all = readdirSync('scripts/bench').map((file) => parse(file).name);

run('npx tsx scripts/photos.ts');
run('npx tsx scripts/build.ts web');
for (const name of wanted.length ? wanted : all) {
  console.log(`\n> ${name}`);
  run(`npx tsx scripts/bench/${name}.mts`);
}
