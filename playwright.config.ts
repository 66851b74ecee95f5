import { defineConfig } from '@playwright/test';

import type { Line } from './e2e/app';
import { NOTES } from './e2e/triedChanges';
import { findBrowser } from './scripts/browser';

const OTHERS = ['phone.test.ts', 'everyChange.test.ts'];

/** They change nothing, and would only cost time. */
const READERS = [
  'accessibility',
  'chrome',
  'directory',
  'doubleTap',
  'explore',
  'firstTab',
  'itemSheet',
  'maps',
  'menu',
  'oddAnswers',
  'start',
  'wallet',
].map((name) => `${name}.test.ts`);

export default defineConfig<object, Line>({
  testDir: 'e2e',
  projects: [
    { name: 'browser', testIgnore: OTHERS },
    {
      // The same tests once more. What they see must not depend on the answer to a change.
      name: 'browser-lost-answers',
      testIgnore: [...OTHERS, ...READERS],
      outputDir: NOTES,
      use: { losesAnswers: true },
    },
    {
      name: 'browser-every-change',
      testMatch: 'everyChange.test.ts',
      dependencies: ['browser-lost-answers'],
    },
    {
      name: 'phone',
      testMatch: 'phone.test.ts',
      workers: 4,
      // Both can run side by side, and each begins by emptying its own.
      outputDir: 'node_modules/.cache/phone-tests',
    },
  ],
  fullyParallel: true,
  workers: 5,
  // Nobody waits this long on a quiet machine; a busy one is no fault of the app.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  // A fault fails twice. What passed only then is named at the end.
  retries: 1,
  reporter: 'list',
  outputDir: 'node_modules/.cache/browser-tests',
  use: {
    viewport: { width: 412, height: 892 },
    hasTouch: true,
    launchOptions: {
      executablePath: findBrowser(),
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        // A microphone that hums, and a user who allows it.
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    },
  },
});
