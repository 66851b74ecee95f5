import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

import { test } from '@playwright/test';

import { SCREENS } from './screens';
import { LANGUAGES } from './screens/appScreen';

/** Each is a script in testing/phone/roads. */
const ROADS = {
  customerOrders: 'a customer puts the phone away while her order is on its way',
  ownerAnswers: 'an owner answers two orders that come at once',
  driverIsPaid: 'a driver begins a shift, delivers, and is paid',
  shopIsRegistered: 'a shop is registered with photos',
  messageOpensApp: 'a tapped message opens the app that had ended',
  backButton: 'the back button closes what is open first',
};
for (const [road, what] of Object.entries(ROADS)) test(what, () => run('walk.ts', road));
SCREENS.forEach(({ name, anew }, i) => {
  // One that has to be opened anew for each language is seen in one of them.
  const languages = anew ? LANGUAGES[i % LANGUAGES.length]! : LANGUAGES.join();
  test(`${name} fits`, () => run('screen.ts', name, languages));
});

/** The app can start once in a process. What the script prints says why it failed. */
async function run(script: string, ...values: string[]) {
  const node = ['--import', 'tsx', `testing/phone/${script}`, ...values];
  const options = { timeout: 150_000 };
  await promisify(execFile)(process.execPath, node, options).catch(({ stdout, stderr }) => {
    throw new Error(stdout + stderr);
  });
}
