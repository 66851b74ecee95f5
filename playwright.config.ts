import { defineConfig } from '@playwright/test';

import { findBrowser } from './scripts/browser';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  outputDir: 'node_modules/.cache/browser-tests',
  use: {
    viewport: { width: 412, height: 892 },
    hasTouch: true,
    launchOptions: {
      executablePath: findBrowser(),
      args: ['--disable-quic', '--disable-background-networking', '--disable-component-update'],
    },
  },
});
