/*
 * Turns the scripts in testing/phone into tests, each run in a Node process of its own. The list
 * is made while the module loads: one test for each road in the folder but "steps", one for each
 * entry of SCREENS, and three for a wide, low window.
 */
import { execFile } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { promisify } from 'node:util';

import { test } from '@playwright/test';

import { SCREENS } from './screens';
import { LANGUAGES } from './screens/appScreen';

for (const file of readdirSync('testing/phone/roads')) {
  const road = file.replace('.ts', '');
  // A road called addToCart would give the test "add to cart".
  const name = road.replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);
  if (road !== 'steps') test(name, () => run('walk.ts', [road]));
}
for (const { name } of SCREENS) {
  test(`${name} fits`, () => run('screen.ts', [name, LANGUAGES.join()]));
}
// A screen, and what covers one.
for (const name of ['first-tab', 'cart', 'address-form']) {
  test(`${name} fits beside the buttons of a phone held sideways`, () =>
    run('screen.ts', [name, 'en,ar'], { WIDTH: '892', HEIGHT: '412' }));
}

/** The app can start once in a process. What the script prints says why it failed. */
async function run(script: string, values: string[], phone = {}) {
  const node = ['--import', 'tsx', `testing/phone/${script}`, ...values];
  // A child that runs longer than two and a half minutes is killed, and the size in phone
  // overrides the environment it inherits.
  const options = { timeout: 150_000, env: { ...process.env, ...phone } };
  await promisify(execFile)(process.execPath, node, options).catch(({ stdout, stderr }) => {
    throw new Error(stdout + stderr);
  });
}
