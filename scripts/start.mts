/**
 * Starts the local backend and the app's development server; with "android", the app is also built
 * and opened on the emulator or phone that is connected.
 */
import { spawn } from 'node:child_process';

import { serveBackend } from './serveBackend';

const APP_PORT = 8081;

const isForAndroid = process.argv.includes('android');
const backend = await serveBackend();
const command = isForAndroid ? ['run:android'] : ['start', '--web'];
const app = spawn('npx', ['expo', ...command, '--port', String(APP_PORT)], {
  stdio: 'inherit',
  env: {
    ...process.env,
    EXPO_PUBLIC_LOCAL_PORT: String(backend.port),
    // Otherwise the server tries to open a browser, which not every machine has.
    BROWSER: 'none',
  },
});
if (!isForAndroid) console.log(`\nOpen Ziruzi at http://localhost:${APP_PORT}`);
console.log(`\nBackend: ${backend.url}\n`);

app.on('exit', async (code) => {
  await backend.close();
  process.exit(code ?? 0);
});
