import { spawn } from 'node:child_process';
import { once } from 'node:events';

import { CHANGES } from '../local-backend/routes';
import { expect, test } from './app';
import { handedOver, tried } from './triedChanges';

/** A browser gets no push messages, and doesn't go on in the background. */
const ON_PHONES = [
  'POST /user/push-token',
  'DELETE /user/push-token',
  'POST /driver/location/batch',
];

/** Whoever signs out has left before the server hears of it. */
const SIGN_OUT = 'POST /user/logout';

const others = (done: string[]) =>
  CHANGES.filter((change) => ![...done, ...ON_PHONES].includes(change));

test('every change was tried on a line that loses its answer', () => {
  expect(others(tried.read().map(({ change }) => change))).toEqual([]);
});

test('whoever signs in during a change neither makes it nor hears of it', async () => {
  test.setTimeout(600_000);
  const run = spawn('npx playwright test --project=next-user --reporter=null --workers=8', {
    shell: true,
  });
  await once(run, 'close');
  const notes = handedOver.read();
  expect(notes.filter(({ leaks }) => leaks.length)).toEqual([]);
  expect(others([SIGN_OUT, ...notes.map(({ change }) => change)])).toEqual([]);
});
