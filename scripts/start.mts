/** Starts the local backend and the app's development server. */
import { spawn } from 'node:child_process';

import { startBackend } from '../local-backend/server';

const APP_PORT = 8081;

const backend = await startBackend({ port: 4000, log: console.log });
const app = spawn('npx', ['expo', 'start', '--web', '--port', String(APP_PORT)], {
  stdio: 'inherit',
  // Otherwise the server tries to open a browser, which not every machine has.
  env: { ...process.env, BROWSER: 'none' },
});
console.log(`\nOpen Ziruzi at http://localhost:${APP_PORT}\nBackend: ${backend.url}\n`);

app.on('exit', async (code) => {
  await backend.close();
  process.exit(code ?? 0);
});
