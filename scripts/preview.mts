/** Serves the exported web app and the local backend from one port. */
import { existsSync } from 'node:fs';

import { startBackend } from '../local-backend/server';
import { run } from './run';

if (!existsSync('dist/web/index.html')) run('npx tsx scripts/build.ts web');

const port = Number(process.env.PORT) || 4000;
const backend = await startBackend({ port, webRoot: 'dist/web', log: console.log });
console.log(`\nZiruzi runs at ${backend.url}\n`);
