/** Serves the exported web app and the local backend from one port. */
import { existsSync } from 'node:fs';

import { run } from './run';
import { serveBackend } from './serveBackend';

if (!existsSync('dist/web/index.html')) run('npx tsx scripts/build.ts web');

const backend = await serveBackend({ webRoot: 'dist/web' });
console.log(`\nZiruzi runs at ${backend.url}\n`);
