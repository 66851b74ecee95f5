/**
 * Starts the local backend and the app's development server; with "android", the app is also built
 * and opened on the emulator or phone that is connected.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';

import { serveBackend } from './serveBackend';

const isForAndroid = process.argv.includes('android');
const backend = await serveBackend();
const port = await findFreePort(8081);
const command = isForAndroid ? ['run:android'] : ['start', '--web'];
const app = spawn('npx', ['expo', ...command, '--port', String(port)], {
  stdio: 'inherit',
  env: {
    ...process.env,
    EXPO_PUBLIC_LOCAL_PORT: String(backend.port),
    // Otherwise the server tries to open a browser, which not every machine has.
    BROWSER: 'none',
  },
});
if (!isForAndroid) console.log(`\nOpen Ziruzi at http://localhost:${port}`);
console.log(`\nBackend: ${backend.url}\n`);

app.on('exit', async (code) => {
  await backend.close();
  process.exit(code ?? 0);
});

/** This port, or the next one that nobody listens to: at a taken one, another app would open. */
async function findFreePort(port: number): Promise<number> {
  const server = createServer().listen(port);
  try {
    await once(server, 'listening');
  } catch {
    return findFreePort(port + 1);
  }
  server.close();
  return port;
}
