/** Walks one of the roads through the app; a fault ends it, with a picture of where. */
import { mkdirSync, writeFileSync } from 'node:fs';

import { startBackend } from './backend';
import { errors } from './device';
import { shownAlert } from './native/alerts';
import { missing } from './native/bridge';
import { takePicture } from './phone';

const [road] = process.argv.slice(2);
const say = console.log.bind(console);
await startBackend();
try {
  await import(`./roads/${road}.ts`);
  if (errors.length) throw new Error('The app was in trouble.');
  process.exit();
} catch (error) {
  say(error);
  say(`Alert: ${shownAlert() ?? 'none'}`);
  if (missing.size) say(`Without a double: ${[...missing].join(', ')}`);
  for (const trouble of new Set(errors)) say(`! ${trouble.slice(0, 500)}`);
  mkdirSync('shots/phone', { recursive: true });
  writeFileSync(`shots/phone/${road}.png`, await takePicture());
  say(`See shots/phone/${road}.png`);
  process.exit(1);
}
